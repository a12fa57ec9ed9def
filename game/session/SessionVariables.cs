namespace Rackmoor;

/// <summary>What the player's account tells the rest of the game.</summary>
public sealed class SessionVariables
{
    private static readonly PerGame<SessionVariables> instance = new(() => Application.Assets.LoadAll(new SessionVariables()));

    public static SessionVariables Instance => instance.Value;

    /// <summary>The game begins anew since it has taken the online copy.</summary>
    public readonly BoolVariable shouldTriggerRemoteCloudSync = new();

    /// <summary>It has begun with that copy.</summary>
    public readonly ScriptableEvent finishedRemoteCloudSync = new();
}
