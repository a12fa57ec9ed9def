namespace Rackmoor;

/// <summary>Ends the aim boost with the shot that it was for.</summary>
public sealed class AimBoostSystem : SceneComponent
{
    protected override void OnWake()
    {
        End();
        TurnVariables.Instance.ongoingShot.OnValueChanged += OnOngoingShot;
        UndoVariables.Instance.onRedoWillLoadPreviousMemento.OnTriggered += End;
    }

    protected override void OnDestroy()
    {
        TurnVariables.Instance.ongoingShot.OnValueChanged -= OnOngoingShot;
        UndoVariables.Instance.onRedoWillLoadPreviousMemento.OnTriggered -= End;
    }

    private void OnOngoingShot(bool isOngoing)
    {
        if (isOngoing)
        {
            End();
        }
    }

    private void End() => CueVariables.Instance.currentAimBoost.Value = 0;
}
