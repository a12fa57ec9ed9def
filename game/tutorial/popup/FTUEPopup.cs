/*
 * Leads through an array of steps and reports each one to the tracker. ShowStep decides what a
 * request means, and Show carries it out, at once for the first step and otherwise after the
 * current one has hidden itself. While that lasts isChanging turns further requests down, and
 * hasEnded does so for good. CloseAndComplete marks the lesson complete and closes it; Skip hands
 * over the gift first.
 */
namespace Rackmoor;

/// <summary>Gives a lesson, step by step.</summary>
public class FTUEPopup : Popup
{
    public required FTUETracker tracker;
    public FTUEPopupStep[] steps = [];

    private bool isChanging;
    private bool hasEnded;

    /// <summary>-1 before the first.</summary>
    public int CurrentStepIndex { get; private set; } = -1;

    public override bool UseCustomExit => false;

    public override void ShowPopup()
    {
        // Otherwise steps could be seen while the popup fades in, before the callback shows the
        // first.
        Array.ForEach(steps, step => step.Node.IsActive = false);
        ShowPopup(() => ShowStep(0), FadeDuration, shouldEnable: false);
    }

    public void NextStep() => ShowStep(CurrentStepIndex + 1);

    public void PreviousStep() => ShowStep(CurrentStepIndex - 1);

    /// <summary>One change at a time: a double click is one click.</summary>
    public virtual void ShowStep(int index)
    {
        if (isChanging || hasEnded)
        {
            return;
        }

        if (steps.Length == 0)
        {
            // A lesson without steps just closes and isn't marked complete.
            base.ClosePopup();
        }
        else if (index >= steps.Length)
        {
            // The tracker also hears of the index behind the last: with three steps it gets 0, 1,
            // 2 and then 3.
            tracker.OnStep(index);
            CloseAndComplete();
        }
        else if (CurrentStepIndex < 0)
        {
            Show(index);
        }
        else if (Math.Max(0, index) != CurrentStepIndex)
        {
            isChanging = true;
            steps[CurrentStepIndex].HideStep(() => Show(index));
        }
    }

    public virtual void CloseAndComplete()
    {
        if (!hasEnded)
        {
            // Set first, so that the lesson is completed once, and a step change still waiting for
            // its callback shows nothing more.
            hasEnded = true;
            tracker.MarkComplete();
            base.ClosePopup();
        }
    }

    /// <summary>The player knows it already. What the lesson gives he gets all the same.</summary>
    public virtual void Skip()
    {
        (tracker as FTUEPopupTracker)?.Gift?.Give();
        CloseAndComplete();
    }

    /// <summary>Goes on with other steps.</summary>
    protected void Replace(SceneNode[] nodes, int first)
    {
        foreach (var step in steps)
        {
            step.Node.IsActive = false;
            step.Node.Destroy();
        }

        // Each node must carry an FTUEPopupStep, and first must be an index into these new steps.
        steps = [.. nodes.Select(node => node.GetComponent<FTUEPopupStep>()!)];
        foreach (var node in nodes)
        {
            node.IsActive = false;
            node.Enter(Node);
        }

        Show(first);
    }

    private void Show(int index)
    {
        isChanging = false;
        if (!hasEnded)
        {
            // Set before the step is shown, so a step that asks for the next one right away counts
            // from itself.
            CurrentStepIndex = Math.Max(0, index);
            steps[CurrentStepIndex].ShowStep(this);
            tracker.OnStep(CurrentStepIndex);
        }
    }
}
