/*
 * Collects a prize by a labelled button or by a click on its picture; both end in CollectPrize,
 * which passes prizeId to the StarRoadSystem. Compose has to run before Button or SetIsCollectable
 * is used, since it creates the button's node.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Fetches a prize. A click on its picture does the same.</summary>
public sealed class StarRoadCollectButton : SceneComponent
{
    public int prizeId;

    private SceneNode button = null!;

    public Button Button => button.GetComponent<Button>()!;

    /// <param name="place">The button's own.</param>
    /// <param name="picture">Lies over the prize.</param>
    public SceneNode Compose(RectTransform place, SceneNode picture)
    {
        var onPicture = new Button();
        onPicture.Clicked += CollectPrize;
        picture.Add(new NonDrawingGraphic());
        picture.Add(onPicture);
        button = GameButton.Create(LocalizationKeys.STAR_ROAD_COLLECT_BUTTON_LABEL, ButtonColor.Green, CollectPrize, place);
        var whole = new SceneNode("Mark", Place.Centre(250, 410, 0, 6)) { new UIMark(UITag.StarRoadCollectButton) };
        return new("Collect", Place.Centre(0, 0)) { this, picture, button, whole };
    }

    public void CollectPrize() => StarRoadSystem.Instance!.CollectPrize(prizeId);

    public void SetIsCollectable(bool isCollectable)
    {
        // Hides the whole node, so the click area over the picture goes together with the labelled
        // button.
        Node.IsActive = isCollectable;
        Button.Interactable = isCollectable;
    }
}
