using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>As if the player had lost more matches lately, or fewer. The more he loses, the more the game helps.</summary>
public sealed class SetFailsCounterCommand : Command
{
    public int increaseAmount;

    public override string Description => $"Change the count of lost matches by {increaseAmount:+0;-0}";

    public override void Execute()
    {
        var (profile, limits) = (PlayerDataService.Instance.PlayerData.Profile, ConfigurationService.Get<FailsCounterSettings>()["default"]);
        profile.SetFailsCounter(Math.Clamp(profile.FailsCounter + increaseAmount, limits.Min, limits.Max));
        DebugMenu.Instance?.Log($"Fails Counter is at: {profile.FailsCounter}");
    }
}
