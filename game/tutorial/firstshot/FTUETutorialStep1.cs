using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>With the classic controls a hand on the table leads the cue, until the player does.</summary>
public sealed class FTUETutorialStep1 : FirstTurnStep
{
    /// <summary>On the table, from its middle.</summary>
    private const float HandPlace = 15;

    /// <summary>At its highest the ball would drop.</summary>
    protected override AnimationCurve Swing { get; } = AnimationCurve.Smooth((0, 0), (2, 16.2f), (4, 16.2f), (6, -5), (6.6f, -5), (7.4f, 0));

    protected override CoachWords Words { get; } = new(LocalizationKeys.FTUE_TUTORIAL_STEP1_LABEL, CoachPose.Tip);

    protected override void Point(float angle)
    {
        if (TableVariables.Instance.cueBall.Value is { } ball && GameplayService.Instance.GameplayCamera.Value is { } camera)
        {
            var distance = HandPlace - ball.Position.X;
            var place = new Vector2(HandPlace, ball.Position.Y + distance * MathF.Tan(float.DegreesToRadians(angle)));
            hand.IsPressing = true;
            hand.Place = camera.WorldToScreen(new(place, 0)).AsVector2();
        }
    }
}
