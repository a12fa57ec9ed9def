/*
 * Builds the scene tree for the controls of a match around a single cue, which the power bar, the
 * edge controls and the aiming input share. Aiming lies on a canvas below the balls, the buttons
 * on their own, and a blocker above them can keep the pointer off both.
 */
namespace Rackmoor;

/// <summary>All that the player plays a shot with.</summary>
public static class MatchControls
{
    /// <param name="camera">Shows the table.</param>
    public static SceneNode Compose(Camera camera)
    {
        var stick = CueTemplate.Compose();
        // The cue has to exist first, as the controls below are built around it.
        var cue = stick.GetComponentInChildren<Cue>()!;
        var (powerBar, powerBarPlace) = PowerBar.Create(cue);
        // Needs the finished power bar, and holds the aim wheel that the input receiver looks up
        // further down.
        var edgeControls = EdgeControls.Create(cue, powerBar);
        return new("Controls")
        {
            stick,
            new SceneNode("Systems") { new AimBoostSystem(), new BallHighlightSystem(), new RearrangeBallsSystem { caster = camera.GetComponent<PointerCaster>()! } },
            HandSigns.Compose(camera),
            new SceneNode("Aiming", Place.Fill())
            {
                // Below the balls: those that can be moved by hand come first.
                new Canvas { Mode = CanvasMode.Camera, Camera = camera, SortingOrder = TableOrder.Shadows },
                new NonDrawingGraphic(),
                new CueInputReceiver { cue = cue, aimWheel = edgeControls.GetComponentInChildren<InGameAimWheelController>()! },
            },
            new SceneNode("Buttons", Place.Fill())
            {
                new Canvas(),
                new KVCanvasScaler(),
                new SceneNode("Safe area", Place.Fill()) { new SafeArea(), powerBarPlace, powerBar, edgeControls, SpinPicker.Create() },
            },
            new SceneNode("Block", Place.Fill()) { new Canvas { SortingOrder = InputBlocker.Order }, new NonDrawingGraphic(), new InputBlocker() },
        };
    }
}
