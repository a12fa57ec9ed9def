namespace Rackmoor;

/// <summary>Ends the aim boost with the shot that it was for.</summary>
public sealed class AimBoostSystem : SceneComponent
{
    protected override void OnWake()
    {
        End();
        this.FollowChanges(TurnVariables.Instance.ongoingShot, OnOngoingShot);
        this.Follow(UndoVariables.Instance.onRedoWillLoadPreviousMemento, End);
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
