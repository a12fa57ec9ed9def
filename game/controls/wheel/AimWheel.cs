namespace Rackmoor;

/// <summary>How the aim wheel is composed. It is seen from the front: its ridges come up at one end and go under at the other.</summary>
public static class AimWheel
{
    public const float Width = 72;
    public const float Length = 200;

    private const float Rim = 7;

    public static SceneNode Create(Cue cue)
    {
        var group = new CanvasGroup();
        var roll = new SceneNode("Roll", Place.Centre(0, 0));
        var frame = new SceneNode("Wheel", Place.Fill(Rim, Rim, Rim, Rim))
        {
            new RectMask(),
            roll,
            WheelRidges.Create(roll.Rect, Length / 2 - Rim),
            new SceneNode("Shade", Place.Fill()) { new Image { Picture = new WheelShade(), IsHitTarget = false } },
        };
        return new("Aim wheel", Place.Centre(Width, Length))
        {
            new InGameAimWheelController
            {
                canvasGroup = group,
                aimWheelScrollableRectTransform = roll.Rect,
                parentAimWheelScrollableRectTransform = frame.Rect,
                inGameCue = cue,

                // For a mouse, which moves more finely than a finger.
                anglePerPixel = 0.1f,
                wheelMovementSpeed = 120,
            },
            group,
            ControlReach.Create(),
            new UIMark(UITag.AimWheelController),
            new SceneNode("Frame", Place.Fill()) { new Image { Picture = new WheelFrame(), IsHitTarget = false } },
            frame,
        };
    }
}
