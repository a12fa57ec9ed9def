using System.Numerics;

namespace Rackmoor;

/// <summary>The cue behind the ball.</summary>
public sealed class CueStick(PracticeShot shot) : SceneComponent
{
    private const float Radius = BallMotions.Radius;
    private const float Gap = 1.8f * Radius;
    private const float FullPull = 30;

    private static readonly Vector2 Size = new Vector2(640, 18) / 19 * Radius;

    private readonly SceneNode cue = new("Cue") { new SpriteRenderer { Picture = new CuePicture(CueColors.Classic), Size = Size, SortingOrder = TableOrder.Cue + 1 } };
    private readonly SceneNode shadow = new("Cue shadow") { new SpriteRenderer { Picture = new CueShadow(Size.Y), Size = Size, SortingOrder = TableOrder.Cue } };

    public static SceneNode Create(PracticeShot shot)
    {
        var stick = new CueStick(shot);
        return new("Cue stick") { stick, stick.shadow, stick.cue };
    }

    protected override void OnLateUpdate()
    {
        cue.IsActive = shadow.IsActive = shot.Match.IsReadyToPlay && shot.CueBall.Exists();
        if (cue.IsActive)
        {
            var tip = shot.CueBall!.Position - shot.Direction * (Gap + (FullPull + Radius - Gap) * shot.Pull);
            Place(cue, tip);
            Place(shadow, tip + CueShadow.Offset * Radius);
        }
    }

    private void Place(SceneNode part, Vector2 tip)
    {
        part.Transform.Position = new(tip - shot.Direction * (Size.X / 2), 0);
        part.Transform.LocalAngle = float.RadiansToDegrees(MathF.Atan2(shot.Direction.Y, shot.Direction.X));
    }
}
