/*
 * Matches the player's power bar options with the places listed for each control, and hands the
 * fitting parent and hidden mark to the control's OnAnchorChange. It does so once on waking and
 * again whenever the options report a change.
 */
namespace Korvelin.Rackmoor.InGame;

/// <summary>Hangs the controls where the player wants them.</summary>
public sealed class ControlsAnchorManager : SceneComponent
{
    public required ObjectToLocations[] objectsToLocation;

    private OptionsData options = null!;

    public enum Location
    {
        Left = 0,
        Right = 1,
    }

    public enum Orientation
    {
        Horizontal = 0,
        Vertical = 1,
    }

    public void UpdateLocation()
    {
        options = PlayerDataService.Instance.PlayerData.Options;
        // Only 1 means right and, below, only 0 means horizontal; other numbers fall back to left
        // and vertical.
        var location = options.PowerBarLocation == 1 ? Location.Right : Location.Left;
        var orientation = options.PowerBarOrientation == 0 ? Orientation.Horizontal : Orientation.Vertical;
        foreach (var (controller, locations) in objectsToLocation)
        {
            // A control with no fitting place stays where it hangs; with several, the last one
            // wins.
            foreach (var place in locations.Where(place => place.Location == location && place.Orientation == orientation))
            {
                DispatchAnchorChange(controller, place);
            }
        }
    }

    public void DispatchAnchorChange(AnchorableController controller, LocationData place) => controller.OnAnchorChange(place.Parent, place.HidePosition);

    protected override void OnWake()
    {
        // Has to come first, as it fetches the options whose event is subscribed to next.
        UpdateLocation();
        options.OnPowerBarPositionUpdatedEvent += UpdateLocation;
        AtEnd(() => options.OnPowerBarPositionUpdatedEvent -= UpdateLocation);
    }

    /// <param name="Parent">The control hangs in its middle.</param>
    /// <param name="HidePosition">A mark in the parent, beyond the edge of the screen.</param>
    public sealed record LocationData(Location Location, Orientation Orientation, RectTransform Parent, RectTransform HidePosition);

    public sealed record ObjectToLocations(AnchorableController AnchorableController, LocationData[] Locations);
}
