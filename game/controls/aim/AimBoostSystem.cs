namespace Rackmoor;

/// <summary>Ends the aim boost with the shot that it was for.</summary>
public sealed class AimBoostSystem : SceneComponent
{
    private readonly MatchVariables match = MatchVariables.Instance;

    protected override void OnWake()
    {
        End();
        match.ongoingShot.OnValueChanged += OnOngoingShot;
        match.onRedoWillLoadPreviousMemento.OnTriggered += End;
    }

    protected override void OnDestroy()
    {
        match.ongoingShot.OnValueChanged -= OnOngoingShot;
        match.onRedoWillLoadPreviousMemento.OnTriggered -= End;
    }

    private void OnOngoingShot(bool isOngoing)
    {
        if (isOngoing)
        {
            End();
        }
    }

    private void End() => match.currentAimBoost.Value = 0;
}
