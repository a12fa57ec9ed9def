using System.Numerics;

namespace Rackmoor;

/// <summary>Stands at an end of a tour's map, and takes the player to the tour beside it.</summary>
public sealed class TourLauncher : SceneComponent
{
    /// <summary>Where the player's pin stands on the map when it waits over the launcher.</summary>
    public Vector2 PlayerPinPlaceholder { get; private set; }
}
