using Korvelin.Configuration;
using Rackmoor;

namespace Tests;

public sealed class TableTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public TableTests() => game.Open(new LevelService());

    public void Dispose() => game.Dispose();

    /// <summary>A slip in a table would else only show when a match reads it.</summary>
    [Fact]
    public void EveryTableOfTheContentCanBeRead()
    {
        var files = new ITable[]
        {
            ConfigurationService.Get<AimBoost>(),
            ConfigurationService.Get<ClassicTablesABTest>(),
            ConfigurationService.Get<DifficultySegmentationSettings>(),
            ConfigurationService.Get<FailsCounterSettings>(),
            ConfigurationService.Get<GameplayControlsABTest>(),
            ConfigurationService.Get<GameplayControlsConfigs>(),
            ConfigurationService.Get<Languages>(),
            ConfigurationService.Get<LevelDifficultySettings>(),
            ConfigurationService.Get<LevelUnlockables>(),
            ConfigurationService.Get<PocketRewards>(),
            ConfigurationService.Get<PocketRewardsWeights>(),
            ConfigurationService.Get<ShotAwardConfiguration>(),
        };

        Assert.Equal(Application.Content.List("configurations").Count, files.Length);
        Assert.All(ConfigurationService.Get<GameplayControlsABTest>().Values, test => Assert.Contains(test.GameplayControls, ConfigurationService.Get<GameplayControlsConfigs>().Keys));
        Assert.Equal(500, new ShotAwardConfigurationEntityObserver { entityKey = "default" }.Entity.TargetAward);
        Assert.Throws<KeyNotFoundException>(() => new ShotAwardConfigurationEntityObserver { entityKey = "none" }.Entity);
    }

    [Fact]
    public void ALevelIsAsHardAsItsRowSays()
    {
        var rows = ConfigurationService.Get<LevelDifficultySettings>();
        rows[5] = new() { LevelNumber = 5, LevelDifficulty = "Very Hard" };
        rows[6] = new() { LevelNumber = 6, LevelDifficulty = "very hard" };

        Assert.Equal(
            [LevelDifficulty.Normal, LevelDifficulty.VeryHard, LevelDifficulty.Normal, LevelDifficulty.Hard],
            new[] { 3, 4, 5, 9 }.Select(LevelService.Instance.GetLevelDifficulty));
    }
}
