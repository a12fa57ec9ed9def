using System.Collections;

namespace Rackmoor;

/// <summary>Ends the step beside it after a while.</summary>
public sealed class FTUETimedStep : SceneComponent
{
    /// <summary>In seconds.</summary>
    public float duration = 2;

    private Routine? waitRoutine;

    protected override void OnEnable() => ResumableSurrogate.StopAndStart(ref waitRoutine, Wait(), this);

    protected override void OnDisable() => ResumableSurrogate.StopAndClear(ref waitRoutine);

    private IEnumerator Wait()
    {
        yield return new WaitForSeconds(duration);
        GetComponent<FTUEPopupStep>()!.NextStep();
    }
}
