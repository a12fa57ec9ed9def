using System.Numerics;

namespace Rackmoor;

/// <summary>Goes along with an aeroplane, past the map's end and back. Else it leaves the camera where it is.</summary>
public sealed class FlightView : SceneComponent
{
    public required SagaMapScrollRect scrollRect;
    public required Camera camera;

    /// <summary>The aeroplane under way.</summary>
    public TourLauncherAnimator? Followed { get; set; }

    /// <summary>What the player sees, in the map's coordinates.</summary>
    public Rect Area
    {
        get
        {
            var (size, place) = (camera.View.Size, camera.Transform.Position);
            return new(new Vector2(scrollRect.Centre + place.X, place.Y) - size / 2, size);
        }
    }

    /// <summary>After the map has moved, and before what lies on it.</summary>
    protected override void OnLateUpdate()
    {
        var aside = Followed is { } flight && flight.Exists() ? flight.Share * (flight.Ground - scrollRect.Centre) : 0;
        camera.Transform.Position = camera.Transform.Position with { X = aside };
    }
}
