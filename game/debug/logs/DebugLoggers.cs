namespace Rackmoor;

/// <summary>Reports how well the player has potted in all his matches, whenever it is asked to.</summary>
public sealed class AccuracyDebugLogger(ScriptableEvent trigger) : BootstrapDataAsset
{
    public override void Initialize() => trigger.OnTriggered += LogScoringSystemConfigurations;

    private static void LogScoringSystemConfigurations()
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        DebugMenu.Instance?.Log($"Accuracy variables:\nAccuracy: {profile.TotalAccuracy}\nTotal Shots: {profile.TotalShots}\nTotal Balls Potted: {profile.TotalBallPottedForAccuracy}\n");
    }
}

/// <summary>The same for what each kind of shot scores.</summary>
public sealed class ConfigurationsDebugLogger(ScriptableEvent trigger) : BootstrapDataAsset
{
    public override void Initialize() => trigger.OnTriggered += LogScoringSystemConfigurations;

    private static void LogScoringSystemConfigurations()
    {
        var awards = ScoringSystem.Instance!.scoringConfiguration.Entity;
        DebugMenu.Instance?.Log(
            $"Shot Award Configuration:\nTarget: {awards.TargetAward}\nConsecutive: {awards.ConsecutiveShotAward}\nCombination: {awards.CombinationShotAward}\n"
            + $"Multi: {awards.MultiShotAward}\nCushion: {awards.CushionShotAward}\nRemaining: {awards.RemainingShotAward}\nRemaining Extra: {awards.RemainingExtraShotAward}\n");
    }
}

public sealed class ScriptableEventTriggerCommand : Command
{
    public required ScriptableEvent trigger;

    public override void Execute() => trigger.Trigger();
}

/// <summary>Takes away what the last action had to say.</summary>
public sealed class ClearDebugTextCommand : Command
{
    public override void Execute() => DebugMenu.Instance?.Log("");
}
