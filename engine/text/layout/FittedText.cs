namespace Runa;

/// <summary>Keeps a text's layout until its letters or its room change.</summary>
internal sealed class FittedText
{
    private ShapedText? shaped;
    private TextRoom room;
    private TextLayout? layout;

    public TextLayout Get(ShapedText nowShaped, TextStyle style, in TextRoom nowRoom)
    {
        if (layout is null || shaped != nowShaped || room != nowRoom)
        {
            (shaped, room) = (nowShaped, nowRoom);
            var next = TextFitter.Fit(nowShaped, style, nowRoom);

            // It often looks as before: then what was painted for it stays in use.
            layout = next.Equals(layout) ? layout : next;
        }

        return layout;
    }
}
