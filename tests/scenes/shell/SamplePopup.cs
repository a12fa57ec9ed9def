namespace Rackmoor.Scenes;

/// <summary>A plain popup, to try out how popups behave.</summary>
internal static class SamplePopup
{
    public static PopupBlueprint<Popup> CreateBlueprint(string title, string text, Action? next = null, StateRequirementData? requirements = null, RectTransform? place = null) =>
        new(new() { name = title, exitOnEscape = true, requirements = requirements }, () =>
        {
            var popup = new Popup();
            return PopupScreen.Create(popup, Panel.Create(title, popup.ClosePopup, place ?? Place.Centre(620, 420),
                new SceneNode("Text", Place.Fill(40, 120, 40, 50)) { new Label { Text = text, Style = TextStyles.Body, Wraps = true } },
                GameButton.Create(next is null ? "OK" : "NEXT", ButtonColor.Green, next ?? popup.ClosePopup, Place.At(0.5f, 0, 220, 92, y: 30))));
        });

    public static SceneNode FindCross(PopupBlueprint<Popup> template) => FindPanel(template).Children[^1];

    public static SceneNode FindButton(PopupBlueprint<Popup> template) => FindPanel(template).FindChild("Paper")!.Children[^1];

    public static bool IsClosed(PopupBlueprint<Popup> template) => !template.StateIdentifier.IsOpen();

    /// <summary>It has faded in, and takes clicks.</summary>
    public static bool IsReady(PopupBlueprint<Popup> template) =>
        Popup.IsOpen(template) && FindCross(template).GetComponent<Button>()!.IsOperable;

    private static SceneNode FindPanel(PopupBlueprint<Popup> template) => Popup.GetInstance(template)!.content!.Node.Children[0];
}
