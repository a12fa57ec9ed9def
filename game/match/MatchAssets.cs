namespace Rackmoor;

/// <summary>What is the same in every match: how balls behave, and with what they are played.</summary>
public sealed class MatchAssets
{
    private static readonly PerGame<MatchAssets> instance = new(() => Application.Assets.LoadAll(new MatchAssets()));

    public static MatchAssets Instance => instance.Value;

    public readonly BallSettings ballSettings = new();
    public readonly PhysicsSettings physicsSettings = new();

    public readonly BallState ballStateInPlay = new() { onTable = true };
    public readonly BallState ballStateInPocket = new() { onTable = true };
    public readonly BallState ballStatePocketed = new();
    public readonly BallState ballStateAwaitingToSpawn = new();
}
