using System.Numerics;
using static Korvelin.Rackmoor.InGame.ControlsAnchorManager;

namespace Rackmoor;

/// <summary>
/// How the new controls are composed, with their places at the edges of the screen: beside the table, below the small cue
/// ball of the spin, and opposite to the boosters.
/// </summary>
public static class EdgeControls
{
    /// <summary>The middle of the free space beside the table.</summary>
    private const float Edge = 83;
    private const float Away = 200;

    /// <summary>Only a narrow strip is free below the table.</summary>
    private const float BottomScale = 0.64f;

    /// <param name="cue">What they turn and draw back.</param>
    /// <param name="powerBar">The classic one, which they replace.</param>
    public static SceneNode Create(Cue cue, SceneNode powerBar)
    {
        var (sliderPlaces, wheelPlaces) = (CreatePlaces("Slider places", UITag.CuePowerLocations), CreatePlaces("Wheel places", UITag.AimWheelLocations));
        SceneNode slider = PowerSlider.Create(cue), wheel = AimWheel.Create(cue);
        var (power, aim) = (slider.GetComponent<InGameCuePowerController>()!, wheel.GetComponent<InGameAimWheelController>()!);
        ((NewGuidelineUI)cue.guideline.newGuidelineUI!).currentForce = () => power.CurrentForce;

        var manager = new ControlsAnchorManager
        {
            objectsToLocation =
            [
                new(power,
                [
                    AddPlace(sliderPlaces, Location.Left, Orientation.Vertical, new(0, 0.5f), new(Edge, -165), new(-Away, 0)),
                    AddPlace(sliderPlaces, Location.Right, Orientation.Vertical, new(1, 0.5f), new(-Edge, -165), new(Away, 0)),
                    AddPlace(sliderPlaces, Location.Left, Orientation.Horizontal, new(0.3f, 0), new(0, 25), new(Away, 0), -90, BottomScale),
                    AddPlace(sliderPlaces, Location.Right, Orientation.Horizontal, new(0.7f, 0), new(0, 25), new(-Away, 0), 90, BottomScale),
                ]),
                new(aim,
                [
                    AddPlace(wheelPlaces, Location.Left, Orientation.Vertical, new(1, 0.5f), new(-Edge, 222), new(Away, 0)),
                    AddPlace(wheelPlaces, Location.Right, Orientation.Vertical, new(1, 0.5f), new(-Edge, 202), new(Away, 0)),
                    AddPlace(wheelPlaces, Location.Left, Orientation.Horizontal, new(0, 0.5f), new(Edge, -20), new(-Away, 0)),
                    AddPlace(wheelPlaces, Location.Right, Orientation.Horizontal, new(0, 0.5f), new(Edge, -20), new(-Away, 0)),
                ]),
            ],
        };
        return new("Edge controls", Place.Fill())
        {
            new UIMark(UITag.NewControlCanvas),
            sliderPlaces,
            wheelPlaces,
            slider,
            wheel,
            new SceneNode("Switch") { manager, CreateSelector(cue, powerBar, power, aim, manager) },
        };
    }

    private static InGameControllerSelector CreateSelector(
        Cue cue, SceneNode powerBar, InGameCuePowerController power, InGameAimWheelController aim, ControlsAnchorManager manager)
    {
        var classic = powerBar.GetComponent<CueFrame>()!;
        return new()
        {
            cue = cue,
            classicCuePowerBar = classic,
            newCuePowerBar = power,
            inGameAimWheelController = aim,
            controlsAnchorManager = manager,
            classicCueRegisterTransform = AddRegister(classic.cueVisuals),
            newCueRegisterTransform = AddRegister(power.cueHolderRectTransform),
        };
    }

    private static RegisterTransformVariable AddRegister(RectTransform pulled)
    {
        var register = new RegisterTransformVariable { componentVariable = ControlVariables.Instance.pulledCue, registerOnAwake = false };
        pulled.Node.Add(register);
        return register;
    }

    private static SceneNode CreatePlaces(string name, UITag tag) => new(name, Place.Fill()) { new UIMark(tag) };

    /// <param name="places">Takes it.</param>
    /// <param name="location">The side that the player has chosen.</param>
    /// <param name="orientation">How the player wants the slider to lie.</param>
    /// <param name="anchor">The point of the screen that holds it.</param>
    /// <param name="position">From there.</param>
    /// <param name="hidden">Where the control goes to hide, in the place's own, turned space.</param>
    /// <param name="angle">In degrees.</param>
    /// <param name="scale">Of the control.</param>
    private static LocationData AddPlace(
        SceneNode places, Location location, Orientation orientation, Vector2 anchor, Vector2 position, Vector2 hidden, float angle = 0, float scale = 1)
    {
        var place = Place.Centre(0, 0, position.X, position.Y);
        place.AnchorMin = place.AnchorMax = anchor;
        place.LocalAngle = angle;
        place.LocalScale = new(scale, scale, 1);
        var mark = new SceneNode("Hidden", Place.Centre(0, 0, hidden.X, hidden.Y));
        places.Add(new SceneNode($"{location} {orientation}", place) { mark });
        return new(location, orientation, place, mark.Rect);
    }
}
