using System.Numerics;

namespace Rackmoor;

/// <summary>Plays a pull to the player, until he pulls himself.</summary>
public abstract class FirstPullStep : FirstShotStep
{
    private const float PressStart = 0.5f;
    private const float PressEnd = 2.4f;

    /// <summary>Force over seconds, again and again.</summary>
    private static readonly AnimationCurve Pull = AnimationCurve.Smooth((0, 0), (0.7f, 0), (1.8f, 0.7f), (PressEnd, 0.7f), (PressEnd + 0.15f, 0), (3.3f, 0));

    public required GuidingHand hand;

    private float time;

    /// <summary>The control is in its place, and nobody holds it.</summary>
    protected abstract bool IsReady { get; }

    public override void ShowStep(FTUEPopup popup)
    {
        time = 0;
        base.ShowStep(popup);
    }

    protected override int? FindNext() =>
        IsShotUnderWay ? FTUETutorialPopup.WaitStep
        : Controls.isDraggingCueFrame.Value ? FTUETutorialPopup.ReleaseStep
        : Controls.isAimingAtLegalBall.Value || Controls.isMovingCue.Value ? null
        : FTUETutorialPopup.AimStep;

    protected override void Demonstrate()
    {
        if (!IsReady)
        {
            return;
        }

        time = (time + Application.Time.DeltaTime) % Pull.LastTime;
        Show(Pull.Evaluate(time));
        hand.IsPressing = time is > PressStart and < PressEnd;
        hand.Place = Controls.pulledCue.Value?.Position.AsVector2();
    }

    /// <summary>The player begins where the control rests.</summary>
    protected override void OnEnable() => this.Follow(Controls.startedMovingPowerBar, () => Show(0));

    protected override void OnDisable()
    {
        hand.Place = null;
        if (IsReady && !Controls.isDraggingCueFrame.Value && !IsShotUnderWay)
        {
            Show(0);
        }
    }

    protected abstract void Show(float force);
}
