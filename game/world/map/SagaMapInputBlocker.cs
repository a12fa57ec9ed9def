namespace Rackmoor;

/// <summary>Lies over all buttons and swallows clicks while the map moves by itself. What waits for the map waits until then.</summary>
public sealed class SagaMapInputBlocker : SceneComponent
{
    public bool IsActive
    {
        get => Node.IsActive;
        set
        {
            Node.IsActive = value;
            StateMachine.Instance.SetBusy(StateIdentifier.SagaMapState, this, value);
        }
    }
}
