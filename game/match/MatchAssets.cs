namespace Rackmoor;

/// <summary>
/// The assets that the parts of a match share: how balls behave, and what is on the table at present.
/// </summary>
public sealed class MatchAssets
{
    private static readonly PerGame<MatchAssets> instance = new(() => Application.Assets.LoadAll(new MatchAssets()));

    private MatchAssets() => currentCueData.initialValue = beginnerCue;

    public static MatchAssets Instance => instance.Value;

    public readonly BallSettings ballSettings = new();
    public readonly PhysicsSettings physicsSettings = new();

    public readonly BallState ballStateInPlay = new() { onTable = true };
    public readonly BallState ballStateInPocket = new() { onTable = true };
    public readonly BallState ballStatePocketed = new();
    public readonly BallState ballStateAwaitingToSpawn = new();

    public readonly TableVariable currentTable = new();
    public readonly BallVariable cueBall = new();
    public readonly BallVariables currentBalls = new();
    public readonly BallVariables pottedBalls = new();
    public readonly PocketVariables currentPockets = new();
    public readonly CueData beginnerCue = new();
    public readonly CueDataVariable currentCueData = new();
}
