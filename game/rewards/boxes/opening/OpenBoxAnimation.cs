namespace Rackmoor;

/// <summary>Shows a box: the player opens it, sees what lies in it, and takes it. A click anywhere, Esc, Enter and Space lead on.</summary>
public sealed class OpenBoxAnimation : Popup
{
    /// <summary>Whoever skips the opening wants to see what he got: so long the next click waits.</summary>
    private const float SkipShowPrizeAnimationDelay = 2;

    /// <summary>A second click that comes so soon belongs to the one that opened the box.</summary>
    private const float DoubleClick = 0.3f;

    private static readonly PerGame<OpenBoxAnimationSettings> settings = new(() => new());

    public required Animator animator;
    public required NonDrawingButton fullscreenButton;
    public Ribbon? ribbon;

    /// <summary>Says that a click goes on. Who clicks by himself never sees it.</summary>
    internal readonly CanvasGroup hint = new() { Alpha = 0 };

    private const float HintDelay = 2;

    private double tapsWaitUntil = double.NegativeInfinity;
    private double openedAt;

    /// <summary>The cards lie before the player.</summary>
    public event Action? OnShowingPrizes;

    public enum States
    {
        WaitingStart,
        Starting,
        WaitingOnIdle,
        OpeningBox,
        ShowingPrizes,
        Finishing,
        Finished,
    }

    /// <summary>What the next opening shows, and the one that runs.</summary>
    public static OpenBoxAnimationSettings Settings => settings.Value;

    public States State { get; private set; }

    /// <summary>The chest has sounds of its own.</summary>
    protected override bool IsSilent => true;

    public static void SetSettings(OpenBoxAnimationSettings shown) => settings.Value = shown;

    public static SceneNode Compose() => OpenBoxLook.Compose(Settings);

    public void PlayAnimation()
    {
        fullscreenButton.SetEnabled(true);
        animator.SetBool(OpenBoxMoves.WaitPlayerInputOnIdle, true);
        animator.SetBool(OpenBoxMoves.FadeOutOnComplete, Settings.fadeoutOnComplete);
        animator.SetTrigger(OpenBoxMoves.Start);
        State = States.Starting;
    }

    /// <summary>The player wants to go on.</summary>
    public void Tap()
    {
        var now = Application.Time.Now;
        if (now <= tapsWaitUntil)
        {
            return;
        }

        tapsWaitUntil = now;
        switch (State)
        {
            case States.WaitingOnIdle:
                Settings.callbackOnUserStartCollect?.Invoke();
                ribbon?.PlayLeaveAnimation();
                animator.SetBool(OpenBoxMoves.WaitPlayerInputOnIdle, false);
                State = States.OpeningBox;
                openedAt = now;
                break;
            case States.OpeningBox when now - openedAt > DoubleClick && !animator.IsInState(OpenBoxMoves.Cards):
                animator.SetTrigger(OpenBoxMoves.Skip);
                OnAnimationReachedShowingPrizesState();
                tapsWaitUntil = now + SkipShowPrizeAnimationDelay;
                break;
            case States.ShowingPrizes:
                Settings.callbackOnUserFinishCollect?.Invoke();
                animator.SetTrigger(OpenBoxMoves.FinishAnimation);
                State = States.Finishing;
                hint.KillTweens();
                hint.FadeTo(0, FadeDuration);
                break;
        }
    }

    protected override void OnStart()
    {
        animator.On(OpenBoxMoves.IsWaiting, OnAnimationReachedIdleState);
        animator.On(OpenBoxMoves.ShowsPrizes, OnAnimationReachedShowingPrizesState);
        animator.On(OpenBoxMoves.HasEnded, OnAnimationEnded);
        fullscreenButton.onClicked += _ => Tap();
        PlayAnimation();
    }

    protected override void OnUpdate()
    {
        if (StateIdentifier.IsFocused() && (Application.Input.WentDown(KeyCode.Return) || Application.Input.WentDown(KeyCode.Space)))
        {
            Tap();
        }
    }

    private void OnAnimationReachedIdleState() => State = States.WaitingOnIdle;

    private void OnAnimationReachedShowingPrizesState()
    {
        if (State == States.OpeningBox)
        {
            State = States.ShowingPrizes;
            OnShowingPrizes?.Invoke();
            hint.FadeTo(1, 2 * FadeDuration).WithDelay(HintDelay);
        }
    }

    private void OnAnimationEnded()
    {
        State = States.Finished;
        fullscreenButton.SetEnabled(false);
        StateIdentifier.Exit(ignoreCustomExitCallback: true);
    }
}
