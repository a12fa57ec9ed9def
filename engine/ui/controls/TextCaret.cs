using System.Numerics;

namespace Runa;

/// <summary>Shows the caret and the selection of a text field, over the label that shows its text.</summary>
internal sealed class TextCaret(TextField field, Label label) : Graphic
{
    private const float BlinkTime = 0.53f;

    private static readonly Color SelectionColor = new(0.2f, 0.55f, 1, 0.4f);

    private double movedAt;

    /// <summary>The caret shows at once where it is now, and blinks from then on.</summary>
    public void ShowNow() => movedAt = Application.Time.UnscaledNow;

    protected internal override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
        if (!field.IsEditing)
        {
            return;
        }

        var (start, end) = (field.GetCaretArea(field.Editor.SelectionStart), field.GetCaretArea(field.Editor.SelectionEnd));
        if (end.X > start.X)
        {
            list.Quad(null, start with { Width = end.X - start.X }, toPixels, SelectionColor * tint);
        }

        var caret = field.CaretArea;
        var stroke = Math.Max(2, label.FontSize / 16);
        if (caret.X > end.X)
        {
            // An unfinished word is underlined, as in any program.
            list.Quad(null, new(end.X, end.Y, caret.X - end.X, stroke), toPixels, label.Style.Color * tint);
        }

        if ((int)((Application.Time.UnscaledNow - movedAt) / BlinkTime) % 2 == 0)
        {
            list.Quad(null, caret with { X = caret.X - 1, Width = stroke }, toPixels, label.Style.Color * tint);
        }
    }
}
