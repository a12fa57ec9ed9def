namespace Rackmoor;

/// <summary>Lets testers choose how something goes on that lies over the game. Players never see it: it is there only while the debug tools are.</summary>
internal sealed class TesterRow(SceneNode row) : SceneComponent
{
    /// <summary>What a choice's margins take, in letters.</summary>
    private const int Margin = 8;

    /// <param name="place">Where the row lies.</param>
    /// <param name="choices">The last word of each says whether it can be chosen.</param>
    public static SceneNode Create(RectTransform place, params IReadOnlyList<(string Text, Action Choose, bool IsOpen)> choices)
    {
        var row = new SceneNode("Row", Place.Fill()) { new RawImage { Color = DebugLook.Sheet } };
        var letters = choices.Sum(choice => choice.Text.Length + Margin);
        var start = 0f;
        foreach (var (text, choose, isOpen) in choices)
        {
            var end = start + (float)(text.Length + Margin) / letters;
            row.Add(CreateChoice(text, choose, isOpen, new() { AnchorMin = new(start, 0), AnchorMax = new(end, 1), SizeDelta = new(0) }));
            start = end;
        }

        return new("Testers", place) { new TesterRow(row), row };
    }

    protected override void OnWake() => OnUpdate();

    protected override void OnUpdate() => row.IsActive = DebugMenu.Instance is { IsActiveAndEnabled: true };

    private static SceneNode CreateChoice(string text, Action choose, bool isOpen, RectTransform place)
    {
        var button = new Button { Interactable = isOpen };
        button.Clicked += choose;
        var style = DebugLook.Text with { Color = isOpen ? DebugLook.Page : DebugLook.Hint };
        return new(text, place)
        {
            new RawImage(),
            button,
            new DebugRowLook(),
            new SceneNode("Text", Place.Fill(10, 0, 10, 0)) { new Label { Text = text, Style = style, MinSize = 14 } },
        };
    }
}
