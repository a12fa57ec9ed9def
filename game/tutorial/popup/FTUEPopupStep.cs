using System.Collections;

namespace Rackmoor;

/// <summary>One step of a lesson. A click anywhere leads on, unless the step waits for something else.</summary>
public class FTUEPopupStep : SceneComponent
{
    /// <summary>A click this soon was meant for something else.</summary>
    public float blockedInputSeconds = 0.5f;
    public float fadeTime = 0.15f;

    /// <summary>Appear when a click counts.</summary>
    public CanvasGroup[] buttonsCanvasGroup = [];
    public NonDrawingButton? fullScreenButton;

    private bool isInputBlocked;

    protected FTUEPopup? Popup { get; private set; }

    private CanvasGroup CanvasGroup => this.GetOrAddComponent<CanvasGroup>();

    public virtual void ShowStep(FTUEPopup popup)
    {
        Popup = popup;
        Node.IsActive = true;
        Array.ForEach(buttonsCanvasGroup, button => button.Alpha = 0);
        DisableInputForTime();
        FadeIn(CanvasGroup);
    }

    /// <param name="onEnd">Runs when it has faded out.</param>
    public virtual void HideStep(Action? onEnd)
    {
        CanvasGroup.KillTweens();
        CanvasGroup.FadeTo(0, fadeTime).Then(() =>
        {
            Node.IsActive = false;
            onEnd?.Invoke();
        });
    }

    public virtual void NextStep() => Popup?.NextStep();

    public virtual void PreviousStep() => Popup?.PreviousStep();

    public void GoToStep(int index) => Popup?.ShowStep(index);

    protected virtual void OnFullScreenButtonClicked(PointerEvent pointer)
    {
        if (!isInputBlocked && pointer.Button == InputEvent.LeftButton)
        {
            AudioEvents.Button.Trigger();
            NextStep();
        }
    }

    protected override void OnWake() => fullScreenButton?.onClicked += OnFullScreenButtonClicked;

    protected override void OnDestroy() => fullScreenButton?.onClicked -= OnFullScreenButtonClicked;

    private void DisableInputForTime()
    {
        isInputBlocked = true;
        Popup!.SetInteractive(false);
        StartRoutine(BlockInputForSecondsRoutine(Math.Max(0, blockedInputSeconds - fadeTime)));
    }

    private IEnumerator BlockInputForSecondsRoutine(float seconds)
    {
        yield return new WaitForSeconds(seconds);
        Array.ForEach(buttonsCanvasGroup, FadeIn);
        isInputBlocked = false;
        Popup!.SetInteractive(true);
    }

    private void FadeIn(CanvasGroup group)
    {
        group.KillTweens();
        group.Alpha = 0;
        group.FadeTo(1, fadeTime);
    }
}
