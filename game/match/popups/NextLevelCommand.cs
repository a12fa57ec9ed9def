namespace Rackmoor;

/// <summary>Leads on to the next level. After the last one comes the first.</summary>
public sealed class NextLevelCommand : LoadSceneCommand
{
    protected override void OnLeave()
    {
        var (profile, world) = (PlayerDataService.Instance.PlayerData.Profile, WorldLayoutService.Instance);
        var next = profile.CurrentLevelNumberIndex + 1;
        if (!world.TryGetLevelSettingsByLevelNumber(next, out var level))
        {
            next = 0;
            world.TryGetLevelSettingsByLevelNumber(next, out level);
        }

        profile.SetCurrentLevelNumber(next);
        MatchVariables.Instance.currentLevel.Value = level;
    }
}
