namespace Rackmoor;

public enum ParentStatesRequirements
{
    IsLastOpenStateEqualsToAny = 0,
    IsAllOfRequiredStatesOpen = 1,
    NoneOfTheStatesAreOpen = 2,
}

public enum SceneNodeHandling
{
    DoNothing = 0,
    KeepAcrossLoads = 1,
    MoveToSpecificScene = 2,
}

/// <summary>What must hold before a state enters; until then it waits in the queue.</summary>
public sealed record StateRequirementData
{
    /// <summary>This scene must be loaded.</summary>
    public SceneReference? SceneReference { get; init; }

    /// <summary>It must be the active one too.</summary>
    public bool SceneNeedToBeActive { get; init; }

    public ParentStatesRequirements ParentStatesCheck { get; init; }

    public StateIdentifier[] ParentStates { get; init; } = [];

    /// <summary>What happens to the scene object that the state gets.</summary>
    public SceneNodeHandling SceneNodeHandling { get; init; }

    /// <summary>It asks for anything at all.</summary>
    public bool IsValid => requireSpecificScene || requireParentState || SceneNodeHandling != SceneNodeHandling.DoNothing;

    public bool requireSpecificScene => SceneReference is { IsValid: true };

    public bool requireParentState => ParentStates.Length > 0;

    public bool MeetRequirements(StateMachine stateMachine) => MeetParentStatesRequirements(stateMachine) && MeetSceneRequirements();

    public bool MeetParentStatesRequirements(StateMachine stateMachine) => !requireParentState || ParentStatesCheck switch
    {
        ParentStatesRequirements.IsLastOpenStateEqualsToAny => stateMachine.OpenStates is [.., var last] && ParentStates.Contains(last),
        ParentStatesRequirements.IsAllOfRequiredStatesOpen => ParentStates.All(stateMachine.IsOpen),
        ParentStatesRequirements.NoneOfTheStatesAreOpen => !ParentStates.Any(stateMachine.IsOpen),
        _ => false,
    };

    /// <summary>Puts a state's scene object where it belongs.</summary>
    internal void Settle(SceneNode node)
    {
        switch (SceneNodeHandling)
        {
            case SceneNodeHandling.KeepAcrossLoads:
                node.KeepAcrossLoads();
                break;
            case SceneNodeHandling.MoveToSpecificScene when SceneReference?.Scene is { IsLoaded: true } scene:
                Application.Scenes.MoveRoot(node, scene);
                break;
        }
    }

    private bool MeetSceneRequirements() => !requireSpecificScene
        || SceneReference!.Scene is { IsLoaded: true } scene && (!SceneNeedToBeActive || scene == Application.Scenes.Active);
}
