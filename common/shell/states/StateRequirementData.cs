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
    public SceneReference? sceneReference;

    /// <summary>It must be the active one too.</summary>
    public bool sceneNeedToBeActive;

    public ParentStatesRequirements parentStatesCheck;

    public StateIdentifier[] parentStates = [];

    /// <summary>The state on top may be busy: this one is part of what happens there.</summary>
    public bool evenWhileBusy;

    /// <summary>What happens to the scene object that the state gets.</summary>
    public SceneNodeHandling sceneNodeHandling;

    /// <summary>It asks for anything at all.</summary>
    public bool IsValid => requireSpecificScene || requireParentState || sceneNodeHandling != SceneNodeHandling.DoNothing;

    public bool requireSpecificScene => sceneReference is { IsValid: true };

    public bool requireParentState => parentStates.Length > 0;

    public bool MeetRequirements(StateMachine stateMachine) => MeetParentStatesRequirements(stateMachine) && MeetSceneRequirements();

    public bool MeetParentStatesRequirements(StateMachine stateMachine) => !requireParentState || parentStatesCheck switch
    {
        ParentStatesRequirements.IsLastOpenStateEqualsToAny => stateMachine.OpenStates is [.., var last] && parentStates.Contains(last) && (evenWhileBusy || !stateMachine.IsBusy(last)),
        ParentStatesRequirements.IsAllOfRequiredStatesOpen => parentStates.All(stateMachine.IsOpen),
        ParentStatesRequirements.NoneOfTheStatesAreOpen => !parentStates.Any(stateMachine.IsOpen),
        _ => false,
    };

    /// <summary>Puts a state's scene object where it belongs.</summary>
    internal void Settle(SceneNode node)
    {
        switch (sceneNodeHandling)
        {
            case SceneNodeHandling.KeepAcrossLoads:
                node.KeepAcrossLoads();
                break;
            case SceneNodeHandling.MoveToSpecificScene when sceneReference?.Scene is { IsLoaded: true } scene:
                Application.Scenes.MoveRoot(node, scene);
                break;
        }
    }

    private bool MeetSceneRequirements() => !requireSpecificScene
        || sceneReference!.Scene is { IsLoaded: true } scene && (!sceneNeedToBeActive || scene == Application.Scenes.Active);
}
