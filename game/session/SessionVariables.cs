namespace Rackmoor;

/// <summary>What the player's account tells the rest of the game.</summary>
public sealed class SessionVariables
{
    private static readonly PerGame<SessionVariables> instance = new(() => Application.Assets.LoadAll(new SessionVariables()));

    public static SessionVariables Instance => instance.Value;

    /// <summary>This isn't the player's own game: he only tries a level, or a developer looks at a scene.</summary>
    [WrittenByOthers]
    public readonly BoolVariable isTrial = new();

    /// <summary>
    /// Once in each run, on the first map: what he has done on another computer is here by now, or can't be had. Only now may
    /// a gift be paid or a tournament end. Never comes in a trial.
    /// </summary>
    public readonly ScriptableEvent onProgressSettled = new();

    /// <summary>The game begins anew since it has taken the online copy.</summary>
    public readonly BoolVariable shouldTriggerRemoteCloudSync = new();

    /// <summary>It has begun with that copy.</summary>
    public readonly ScriptableEvent finishedRemoteCloudSync = new();
}
