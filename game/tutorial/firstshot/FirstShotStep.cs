namespace Rackmoor;

/// <summary>A step of the first shot. It sees by itself what the player does, and which step that leads to.</summary>
public abstract class FirstShotStep : FTUEPopupStep
{
    private bool isOver;
    private float untilWords;

    protected static ControlVariables Controls => ControlVariables.Instance;

    protected static bool HasNewControls => GameplayService.Instance.GameplayControls.NewControlsEnabled;

    protected static bool IsShotUnderWay => TurnVariables.Instance.ongoingShot.Value;

    /// <summary>Null while the coach is silent.</summary>
    protected abstract CoachWords? Words { get; }

    /// <summary>In seconds. Whoever does it at once needs no words.</summary>
    protected virtual float Patience => 0;

    /// <summary>Leaves light on what he speaks of.</summary>
    protected virtual float Darkness => 0;

    /// <summary>What he has spoken of.</summary>
    protected abstract ControlKinds Taught { get; }

    public override void ShowStep(FTUEPopup popup)
    {
        isOver = false;
        base.ShowStep(popup);
        TaughtControls.Allow(Taught);
        untilWords = Patience;
        if (untilWords <= 0)
        {
            Speak();
        }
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
        // Behind the menu nothing goes on.
        if (isOver || !FTUETracker.FtueTutorialTracker.popupState.IsFocused())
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
            if (untilWords > 0 && (untilWords -= Application.Time.DeltaTime) <= 0)
            {
                Speak();
            }
        }
    }

    private void Speak()
    {
        Popup!.Node.GetComponentInChildren<LessonSheet>()!.Show(Darkness, Words?.Subject);
        var coach = Popup.Node.GetComponentInChildren<Coach>()!;
        if (Words is { } words)
        {
            coach.Say(words.Speech, words.Pose, words.Subject);
        }
        else
        {
            coach.Leave();
        }
    }
}
