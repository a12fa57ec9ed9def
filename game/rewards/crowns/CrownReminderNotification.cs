/*
 * Slides the crown banner in once the first turn is ready, and removes it again. OnWake hides the
 * plate and waits for that event; Remind checks whether to show it, sits out the delays and calls
 * Open, which starts the timer and the listening for a click. Either of these leads to Close,
 * which slides the plate out and destroys the node. A timer that is set also means that the
 * listening is on.
 */
using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>Tells the player, at the start of a match, that he plays for the level's crown. A click anywhere sends it away.</summary>
public sealed class CrownReminderNotification : SceneComponent
{
    public required RectTransform containerRectTransform;
    public required Label levelNumberText;

    /// <summary>These are seconds.</summary>
    public float notificationDuration = 3;
    public float motionDuration = 0.2f;
    public float initialDelay = 0.5f;

    /// <summary>It has slid in.</summary>
    public readonly ScriptableEvent onCrownNotificationOpened = new();

    private bool isClosing;
    private RunningRoutine? timer;

    private Vector2 OffScreen => new(0, containerRectTransform.Rect.Height + CrownReminderLook.Margin);

    /// <summary>It slides in, and stays for a while.</summary>
    public void Open()
    {
        containerRectTransform.Node.IsActive = true;
        // The timer runs from here, so the 3 seconds include the 0.2 of sliding in.
        timer = StartRoutine(CloseLater());
        SkipInput.StartListening(tap: false);
        SkipInput.SubscribeToSkip(Close, chainedSkip: false);
        containerRectTransform.AnchoredMoveTo(Vector2.Zero, motionDuration).WithEase(Ease.OutQuad).Then(onCrownNotificationOpened.Trigger);
    }

    public void Close()
    {
        StopDurationTimer();
        if (!isClosing)
        {
            isClosing = true;
            // Closing may come during the slide in, whose tween would pull the other way.
            containerRectTransform.KillTweens();
            containerRectTransform.AnchoredMoveTo(OffScreen, motionDuration).WithEase(Ease.InQuad).Then(Node.Destroy);
        }
    }

    /// <summary>Whoever has opened it says when it goes.</summary>
    public void StopDurationTimer()
    {
        // Close and then OnDisable may both call this; the second finds no timer and leaves the
        // input alone. After a call from outside, neither time nor click closes the banner, so the
        // caller has to call Close.
        if (timer is not null)
        {
            StopRoutine(timer);
            timer = null;
            SkipInput.UnsubscribeToSkip(Close);
            SkipInput.StopListening();
        }
    }

    protected override void OnWake()
    {
        containerRectTransform.AnchoredPosition = OffScreen;
        containerRectTransform.Node.IsActive = false;
        this.Follow(MatchVariables.Instance.onFirstTurnReady, () => StartRoutine(Remind()));
    }

    protected override void OnDisable() => StopDurationTimer();

    private IEnumerator Remind()
    {
        if (!CrownsService.Instance.CanRemind || DevelopmentSettings.NeverShowCrownAnimation)
        {
            Node.Destroy();
            yield break;
        }

        levelNumberText.Text = $"{PlayerDataService.Instance.PlayerData.Profile.DisplayCurrentLevelNumber}";
        yield return new WaitForSeconds(initialDelay);
        yield return new WaitUntil(() => !MatchVariables.Instance.isShowingFTUEVariable.Value);
        // Close may have been called during the waits; opening now would bring back a banner that
        // is already on its way out.
        if (!isClosing)
        {
            Open();
        }
    }

    private IEnumerator CloseLater()
    {
        yield return new WaitForSeconds(notificationDuration);
        Close();
    }
}
