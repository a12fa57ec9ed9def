/*
 * Shows the chosen pocket to the player by moving one highlight to it and playing its entrance.
 * The instance is created from the blueprint when first needed and again if it no longer exists;
 * hiding only makes it inactive, so it can be used again.
 */
namespace Rackmoor;

/// <summary>Lights the chosen pocket up.</summary>
public sealed partial class TargetPocketSystem
{
    public Blueprint<TargetPocketHighlight> highlightBlueprint = new("Pocket highlight", TargetPocketHighlight.Compose);

    private TargetPocketHighlight? highlightInstance;

    /// <summary>There is one, which moves from pocket to pocket. It goes with its scene.</summary>
    public TargetPocketHighlight HighlightInstance => highlightInstance.Exists() ? highlightInstance : highlightInstance = highlightBlueprint.Create();

    /// <summary>The player sees which pocket was chosen.</summary>
    public bool IsHighlighted => highlightInstance.Exists() && highlightInstance.Node.IsActive;

    public void ShowHighlightFx()
    {
        // This doesn't choose a pocket: without a cached one nothing happens.
        if (HasTargetPocket)
        {
            PlaceHighlight(HighlightInstance, cachedSelectedVisualPocket!);
        }
    }

    public void HideHighlightFx()
    {
        // Asks the field and not HighlightInstance, which would create a highlight only to hide
        // it.
        if (highlightInstance.Exists())
        {
            highlightInstance.Node.IsActive = false;
        }
    }

    private static void PlaceHighlight(TargetPocketHighlight highlight, VisualPocket pocket)
    {
        // Without a placeholder the highlight keeps its present place.
        if (pocket.HighlightPlaceholder is { } place)
        {
            highlight.Transform.Position = place.Position;
            highlight.Transform.Rotation = place.Rotation;
            highlight.Transform.LocalScale = place.LocalScale;
        }

        highlight.Node.IsActive = true;
        highlight.PlayEnterAnimation(isCorner: pocket.Type == PocketType.CornerPocket);
    }
}
