using System.Collections;

namespace Rackmoor;

/// <summary>The cue turns by itself, until the player turns it.</summary>
public abstract class FirstTurnStep : FirstShotStep
{
    /// <summary>In degrees. If the cue has turned by more, the player did it.</summary>
    private const float Nearest = 0.01f;

    /// <summary>From where it points to the beginning of its swing.</summary>
    private const float ComingTime = 0.6f;

    public required GuidingHand hand;

    private float time;
    private float startAngle;
    private float shownAngle;

    protected sealed override ControlKinds Taught => ControlKinds.Aim;

    /// <summary>Degrees over seconds, again and again.</summary>
    protected abstract AnimationCurve Swing { get; }

    private static Cue Cue => GameplayService.Instance.CurrentCue!;

    private static float Angle => MathF.IEEERemainder(Cue.CurrentCueAngle, 360);

    public override void ShowStep(FTUEPopup popup)
    {
        base.ShowStep(popup);
        time = 0;
        startAngle = shownAngle = Angle;
        StartRoutine(BlockMatch());
    }

    protected override int? FindNext() => Controls.isMovingCue.Value || MathF.Abs(Angle - shownAngle) > Nearest ? FTUETutorialPopup.AimStep : null;

    protected override void Demonstrate()
    {
        if (!IsReady())
        {
            return;
        }

        time += Application.Time.DeltaTime;
        var angle = Swing.Evaluate(time % Swing.LastTime);
        Cue.SetRotation(float.Lerp(startAngle, angle, Math.Min(1, time / ComingTime)), 0);
        shownAngle = Angle;
        Point(angle);
    }

    protected override void OnDisable()
    {
        hand.Place = null;
        MatchVariables.Instance.blockGameplayInput.Set(this, false);
    }

    protected virtual bool IsReady() => true;

    /// <summary>Lets the hand lead the cue.</summary>
    protected abstract void Point(float angle);

    /// <summary>The second half of a double click must not aim.</summary>
    private IEnumerator BlockMatch()
    {
        MatchVariables.Instance.blockGameplayInput.Set(this, true);
        yield return new WaitForSeconds(blockedInputSeconds);
        MatchVariables.Instance.blockGameplayInput.Set(this, false);
    }
}
