using Korvelin.Configuration;
using Rackmoor;

namespace Tests.Game.Rewards;

public sealed class TournamentContentTests : IDisposable
{
    private readonly TournamentRun run = new();

    public void Dispose() => run.Dispose();

    [Trait("Checks", "Content")]
    [Fact]
    public void EveryTypeHasItsRowAndItsTexts()
    {
        var rows = ConfigurationService.Get<TournamentsBotSettings>();
        foreach (var type in TournamentData.Values.Items)
        {
            Assert.True(rows.GetValueOrDefault(type.name)?.BotTargetValue > 0, $"{type.name} has no target for its robots.");
            Assert.All([type.nameLocalizedKey, type.tipLocalizedKey, .. type.rulesLocalizedKeys], key => Assert.NotEqual(key.Key, key.Localize()));
        }
    }

    /// <summary>The leaderboard shows what lies in a box before it is drawn: nothing in it may be left to chance.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EveryPlaceThatBringsAPrizeHasItsBoxInEachLeague()
    {
        var boxes = ConfigurationService.Get<MysteryBoxesAvailable>().Values.ToLookup(row => row.BoxID);
        var places = ConfigurationService.Get<TournamentRewards>().Keys.Order().ToArray();
        Assert.Equal(Enumerable.Range(1, 20), places);
        foreach (var id in LeagueData.Values.Items.SelectMany(league => places.Select(place => run.Service.GetTournamentRewardID(place, league))).Distinct())
        {
            Assert.True(boxes[id].Any() && boxes[id].All(row => row.RewardType == "required"), $"{id} is missing, or holds something that is drawn.");
        }
    }

    [Trait("Checks", "Content")]
    [Fact]
    public void ThereAreEnoughRobotsAndEachHasAName()
    {
        var robots = run.Service.Settings.TotalFakeParticipants;
        Assert.InRange(robots, 20, ConfigurationService.Get<BotNames>().Count);
        var league = ConfigurationService.Get<LeagueSettings>()["settings"];
        Assert.True(league.TopPositionsForPromotion + league.BottomPositionsForDemotion <= robots, "table_leagueSettings.json, row settings: nobody stays in his league.");
        foreach (var curve in ProgressionCurve.Values.Items)
        {
            var shares = Enumerable.Range(0, 101).Select(time => curve.curve.Evaluate(time / 100f)).ToArray();
            Assert.Equal((0, 1), (shares[0], shares[^1]));
            Assert.Equal(shares.Order(), shares);
        }
    }

    [Fact]
    public void WithoutAnyNamesTheRobotsPlayAllTheSame()
    {
        ConfigurationService.Get<BotNames>().Clear();
        run.Service.ScheduleNewTournament(null);
        Assert.Equal([""], run.Current.Bots.Select(bot => bot.Name).Distinct());
    }
}
