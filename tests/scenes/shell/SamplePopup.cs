/*
 * Builds a simple popup state for other scenes and finds its parts by their position in the node
 * tree. The finders rely on the order in which Create hands over the panel's content, so both must
 * change together.
 */
namespace Rackmoor.Scenes;

/// <summary>A plain popup, to try out how popups behave.</summary>
internal static class SamplePopup
{
    /// <returns>The state by which it opens.</returns>
    public static StateIdentifier Create(string title, string text, Action? next = null, StateRequirementData? requirements = null, RectTransform? place = null) => new()
    {
        name = title,
        exitOnEscape = true,
        requirements = requirements,
        PopupBlueprint = new(() =>
        {
            var popup = new Popup();
            // Without a next action the button reads OK and closes the popup. With one it reads
            // NEXT and runs that action alone, so this popup stays open beneath.
            return PopupScreen.Create(popup, Panel.Create(title, popup.ClosePopup, place ?? Place.Centre(620, 420),
                new SceneNode("Text", Place.Fill(40, 120, 40, 50)) { new Label { Text = text, Style = TextStyles.Body, Wraps = true } },
                GameButton.Create(next is null ? "OK" : "NEXT", ButtonColor.Green, next ?? popup.ClosePopup, Place.At(0.5f, 0, 220, 92, y: 30))));
        }),
    };

    public static SceneNode FindCross(StateIdentifier popup) => FindPanel(popup).Children[^1];

    /// <summary>
    /// The button is the last content given to the panel, hence the last child of its paper.
    /// </summary>
    public static SceneNode FindButton(StateIdentifier popup) => FindPanel(popup).FindChild("Paper")!.Children[^1];

    public static bool IsClosed(StateIdentifier popup) => !popup.IsOpen();

    /// <summary>It has faded in, and takes clicks.</summary>
    public static bool IsReady(StateIdentifier popup) =>
        Popup.IsOpen(popup) && FindCross(popup).GetComponent<Button>()!.IsOperable;

    /// <summary>
    /// Needs a live instance, which is why IsReady tests IsOpen first.
    /// </summary>
    private static SceneNode FindPanel(StateIdentifier popup) => Popup.GetInstance<Popup>(popup)!.content!.Node.Children[0];
}
