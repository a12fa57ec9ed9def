using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A step of the first shot. It sees by itself what the player does, and which step that leads to.</summary>
public abstract class FirstShotStep : FTUEPopupStep
{
    private bool isOver;

    protected static ControlVariables Controls => ControlVariables.Instance;

    protected static bool HasNewControls => GameplayService.Instance.GameplayControls.NewControlsEnabled;

    protected static bool IsShotUnderWay => TurnVariables.Instance.ongoingShot.Value;

    /// <summary>What the coach has spoken of.</summary>
    protected abstract ControlKinds Taught { get; }

    public override void ShowStep(FTUEPopup popup)
    {
        isOver = false;
        base.ShowStep(popup);
        popup.GetComponent<TaughtControls>()!.Allow(Taught);
    }

    public override void HideStep(Action? onEnd)
    {
        isOver = true;
        base.HideStep(onEnd);
    }

    /// <summary>Null while this one lasts.</summary>
    protected abstract int? FindNext();

    /// <summary>Shows how it is done.</summary>
    protected virtual void Demonstrate()
    {
    }

    protected override void OnUpdate()
    {
        if (isOver)
        {
            return;
        }

        if (FindNext() is { } next)
        {
            GoToStep(next);
        }
        else
        {
            Demonstrate();
        }
    }

    /// <param name="step">The step itself.</param>
    /// <param name="speech">What the coach says.</param>
    /// <param name="pose">How he stands there.</param>
    /// <param name="subject">What he speaks of.</param>
    protected static SceneNode Create(FirstShotStep step, LocalizedKey speech, CoachPose pose, UITag? subject = null) =>
        new("Step", Place.Fill()) { step, new CanvasGroup(), Coach.Create(speech, pose, subject) };
}
