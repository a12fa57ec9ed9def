using System.Collections;

namespace Rackmoor;

/// <summary>A lesson that a popup gives.</summary>
public abstract class FTUEPopupTracker : FTUETracker
{
    /// <summary>The popup's own.</summary>
    public required StateIdentifier popupState;

    private bool isShowing;

    /// <summary>Comes with the lesson, so that the player can try what it teaches.</summary>
    public LessonGift? Gift { get; protected init; }

    protected FTUEPopup? CurrentPopupInstance { get; private set; }

    public override void MarkComplete()
    {
        StopWatching();
        base.MarkComplete();
    }

    protected override void ShowFTUE()
    {
        isShowing = true;
        Application.Scenes.Unloaded += OnSceneLeft;
        OpenPopup();
    }

    protected virtual void OpenPopup() => ResumableSurrogate.StartResumable(OpenPopupEnumerator());

    private IEnumerator OpenPopupEnumerator()
    {
        if (MatchVariables.Instance.isMatchRunning.Value)
        {
            // It may just have been set up: this frame takes long enough.
            yield return null;
        }

        if (isShowing)
        {
            yield return Popup.OpenEnumerator<FTUEPopup>(popupState, OnPopupInstanceCreated);
            if (isShowing && !popupState.IsOpen())
            {
                // It can't be shown: nobody may wait for it.
                MarkComplete();
            }
        }
    }

    /// <summary>The lesson is over, however it ended.</summary>
    protected virtual void OnEnded()
    {
    }

    private void OnPopupInstanceCreated(FTUEPopup createdPopup)
    {
        CurrentPopupInstance = createdPopup;
        createdPopup.OnPopupClosedEvent += _ => GiveUp();
    }

    /// <summary>Also when it still waits for its turn: in the next scene it would speak of things that aren't there.</summary>
    private void OnSceneLeft(Scene left)
    {
        popupState.Dequeue();
        GiveUp();
    }

    private void GiveUp()
    {
        if (isShowing)
        {
            StopWatching();
            MakeWay();
        }
    }

    private void StopWatching()
    {
        if (isShowing)
        {
            isShowing = false;
            Application.Scenes.Unloaded -= OnSceneLeft;
            OnEnded();
        }
    }
}
