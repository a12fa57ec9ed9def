namespace Rackmoor;

/// <summary>Counts how much a player struggles: up with each match, down with each win.</summary>
public abstract class IFailsCounterRule : RuleBase
{
    public abstract void OnMatchStart();

    public abstract void OnMatchWon();
}

public sealed class FailsCounterRule : IFailsCounterRule
{
    public FailsCounterSettingsEntityObserver failsCounterSettingsEntityObserver = new() { entityKey = "default" };

    private FailsCounterSetting Settings => failsCounterSettingsEntityObserver.Entity;

    public override void OnMatchStart() => Change(Settings.Increment);

    /// <summary>A win takes its own beginning back as well.</summary>
    public override void OnMatchWon() => Change(-(Settings.Decrement + Settings.Increment));

    private void Change(int amount)
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        profile.SetFailsCounter(Math.Clamp(profile.FailsCounter + amount, Settings.Min, Settings.Max));
    }
}
