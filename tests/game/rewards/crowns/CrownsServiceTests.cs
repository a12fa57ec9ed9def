using Korvelin.Configuration;
using Rackmoor;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Rewards;

public sealed class CrownsServiceTests : IDisposable
{
    private readonly PlayedLevel level = new(Level(new(-20, 0), 3, [new() { Number = 1, At = new(60, 20) }]));
    private readonly List<int> won = [];

    public CrownsServiceTests() => Crowns.OnCrownEarnedEvent += won.Add;

    private static CrownsService Crowns => CrownsService.Instance;

    private static (bool HasCrown, bool IsAtStake, bool IsShown) State(int number) => (Crowns.HasCrown(number), GameplayService.Instance.IsCrownAtStake(), Crowns.WillTriggerCrownRewardAnimation);

    public void Dispose() => level.Dispose();

    [Fact]
    public void TheFirstShotIsTheOneTry()
    {
        PlayFromStart(8);
        PlayFromStart(8);
        Assert.Equal((false, true, false), State(8));

        Win();
        Assert.Equal((true, true), (Crowns.HasCrown(8), Crowns.WillTriggerCrownRewardAnimation));
        MapVariables.Instance.onEnterMapAnimationsEnd.Trigger();
        Assert.False(Crowns.EarnedCrown);

        PlayFromStart(9);
        level.Strike(new(0, 60), 0.1f);
        PlayFromStart(9);
        Assert.Equal((false, false, false), State(9));
        Win();
        Assert.Equal((false, false, false), State(9));
        Assert.Equal([8], won);
    }

    [Fact]
    public void OnTheFirstLevelsAnyWinBringsTheCrownQuietly()
    {
        PlayFromStart(7);
        level.Strike(new(0, 60), 0.1f);
        PlayFromStart(7);
        Assert.False(GameplayService.Instance.IsCrownAtStake());
        Win();
        Assert.Equal((true, false, false), State(7));
        Assert.Equal([7], won);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 3)]
    [InlineData(30, 8)]
    public void WhoHasPassedTheFirstLevelsIsGivenTheirCrowns(int newestLevel, int crowns)
    {
        level.Player.Profile.SetMaximumUnlockedLevel(newestLevel);
        Crowns.ForceFirstLevelsCrowns();
        Crowns.ForceFirstLevelsCrowns();
        Assert.Equal((crowns, 0), (Crowns.TotalEarnedCrowns, won.Count));
    }

    /// <summary>Without its row every level would ask for the first try.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void TheTableNamesTheFirstLevels() => Assert.True(ConfigurationService.Get<CrownsSettings>().ContainsKey(CrownsSettings.MinimumLevel), $"table_crownsSettings.json has no row \"{CrownsSettings.MinimumLevel}\", which the game needs.");

    private void PlayFromStart(int number)
    {
        level.Player.Profile.SetCurrentLevelNumber(number);
        level.Replay();
    }

    private void Win()
    {
        level.Pot(level.Ball(1), TopRight);
        level.Game.StepUntil(() => level.State == MatchState.Won);
    }
}
