using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The aeroplane at an end of a tour. It takes the player to the tour beside it.</summary>
public sealed class TourLauncher : SceneComponent
{
    /// <summary>Where the pin stands in it.</summary>
    public required RectTransform playerPinPlaceholder;

    public event Action? OnClicked;

    /// <summary>The pin's place on the map when it waits over the aeroplane.</summary>
    public Vector2 PlayerPinPlaceholder => Node.Rect.AnchoredPosition + playerPinPlaceholder.AnchoredPosition;

    public TourLauncherAnimator TourLauncherAnimator => GetComponent<TourLauncherAnimator>()!;

    /// <param name="direction">1 for the one that leads to the next tour, -1 for the one before.</param>
    /// <param name="place">On the map.</param>
    /// <param name="view">Goes along.</param>
    public static TourLauncher Create(int direction, Vector2 place, FlightView view)
    {
        var pin = new SceneNode("Pin", Place.Centre(0, 0, direction * 14, 92));
        var (launcher, plane, button) = (new TourLauncher { playerPinPlaceholder = pin.Rect }, Aeroplane.Create(direction), new Button());
        button.Clicked += launcher.OnClick;
        var text = direction < 0 ? LocalizationKeys.SAGAMAP_PREVIOUS_LEVELS : LocalizationKeys.SAGAMAP_NEXT_LEVELS;
        _ = new SceneNode(direction < 0 ? "To the previous tour" : "To the next tour", Place.At(0, 0.5f, 0, 0, place.X, place.Y))
        {
            launcher,
            new SceneNode("Shadow", Place.Centre(230, 60)) { new Image { Picture = new SoftShadow(), IsHitTarget = false } },
            new SceneNode(TourLauncherAnimator.Sign, Place.Centre(214, 54, 0, -112))
            {
                new Image { Picture = new CityPlate() },
                new SceneNode("Text", Place.Fill(14, 6, 14)) { new Label { Style = CityPlate.Lettering with { Size = 25 }, MinSize = 14, IsHitTarget = false }, new GTX_LocalizedKey(text) },
            },
            new SceneNode("Button", Place.Centre(Aeroplane.Size, 0.8f * Aeroplane.Size)) { new NonDrawingGraphic(), button, new ButtonBase() },
            plane,
            pin,
            new TourLauncherAnimator { plane = plane.GetComponent<Aeroplane>()!, view = view, direction = direction },
            TourLauncherAnimator.CreateAnimator(),
        };
        return launcher;
    }

    public void OnClick() => OnClicked?.Invoke();
}
