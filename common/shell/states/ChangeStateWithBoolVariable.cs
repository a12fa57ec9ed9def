namespace Rackmoor;

/// <summary>Opens states when a shared value becomes true, and closes them when it becomes false.</summary>
public class ChangeStateWithBoolVariable(BoolVariable variable, params StateIdentifier[] statesToEnter) : SceneComponent
{
    public bool invert;

    protected override void OnWake() => this.FollowChanges(variable, Change);

    private void Change(bool value)
    {
        foreach (var state in statesToEnter)
        {
            if (value != invert)
            {
                state.Enter();
            }
            else
            {
                state.Exit();
            }
        }
    }
}
