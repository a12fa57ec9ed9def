namespace Rackmoor;

/// <summary>Opens the levels up to the player's own, and so many more. Those behind are closed.</summary>
public sealed class ChangeMaximumLockedLevel : Command
{
    public int offsetToCurrentLevel;

    public override void Execute()
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        var last = WorldLayoutService.Instance.WorldLayoutData!.LastLevelIndex;
        profile.SetMaximumUnlockedLevel(Math.Clamp(profile.CurrentLevelNumberIndex + offsetToCurrentLevel, 0, last));
    }
}
