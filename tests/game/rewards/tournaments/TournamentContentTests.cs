/*
 * Checks the tournament tables and texts against each other and turns each fault into a sentence
 * that names the table or text at fault. The content tests collect such sentences and expect none.
 * FindPrizeFaults also serves a test that spoils one row on purpose and expects exactly one
 * sentence. The tables are read after TournamentRun has loaded the game.
 */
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
        var types = TournamentData.Values.Items;
        // A missing row gives null, and null > 0 is false, so it counts like a target of 0. The
        // second list looks the other way, for rows without a type. A text is missing when
        // Localize hands back the key itself.
        Faults.ExpectNone(
        [
            .. types.Where(type => !(rows.GetValueOrDefault(type.name)?.BotTargetValue > 0)).Select(type => $"table_tournamentsBotSettings.json: {type.name} has no target for its robots."),
            .. rows.Keys.Except(types.Select(type => type.name)).Select(key => $"table_tournamentsBotSettings.json, row {key}: there is no such tournament."),
            .. types.SelectMany(type => type.rulesLocalizedKeys.Concat([type.nameLocalizedKey, type.tipLocalizedKey])).Where(key => key.Key == key.Localize()).Select(key => $"texts/en_text.json lacks {key.Key}."),
        ]);
    }

    /// <summary>The leaderboard shows what lies in a box before it is drawn: nothing in it may be left to chance.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EveryPlaceThatBringsAPrizeHasItsBoxInEachLeague() => Faults.ExpectNone(FindPrizeFaults());

    [Theory]
    [InlineData("box_{1}_1", "table_tournamentRewards.json, row 1: \"rewardName\" is box_{1}_1, and only {0} stands for the league.")]
    [InlineData("box_lost", "table_mysteryBoxesAvailable.json: there is no box_lost, which table_tournamentRewards.json names.")]
    public void APrizeWithoutABoxIsNamed(string reward, string fault)
    {
        // "box_{1}_1" asks for an argument that isn't supplied and fails to format; "box_lost"
        // formats well but matches no box. It is the same name in each league, and Distinct keeps
        // that to one sentence.
        ConfigurationService.Get<TournamentRewards>()[1] = new() { Position = 1, RewardName = reward };
        Assert.Equal([fault], FindPrizeFaults());
    }

    [Trait("Checks", "Content")]
    [Fact]
    public void ThereAreEnoughRobotsAndEachHasAName()
    {
        var robots = run.Service.Settings.TotalFakeParticipants;
        var names = ConfigurationService.Get<BotNames>().Count;
        var league = ConfigurationService.Get<LeagueSettings>()["settings"];
        // The player joins the robots, so promotions and demotions that add up to the number of
        // robots still leave one place between them.
        Faults.ExpectNone(
        [
            .. robots >= 20 ? [] : new[] { $"table_tournamentsSettings.json, row settings: \"totalFakeParticipants\" is {robots}, and there are prizes for 20." },
            .. robots <= names ? [] : new[] { $"table_tournamentsSettings.json, row settings: \"totalFakeParticipants\" is {robots}, but table_botNames.json has only {names} names." },
            .. league.TopPositionsForPromotion + league.BottomPositionsForDemotion <= robots ? [] : new[] { "table_leagueSettings.json, row settings: nobody stays in his league." },
        ]);
        foreach (var curve in ProgressionCurve.Values.Items)
        {
            // Samples the curve at 0.00, 0.01 and so on to 1.00. It must run from 0 to 1, and
            // being equal to its sorted self means that it may rest but not fall.
            var shares = Enumerable.Range(0, 101).Select(time => curve.curve.Evaluate(time / 100f)).ToArray();
            Assert.Equal((0, 1), (shares[0], shares[^1]));
            Assert.Equal(shares.Order(), shares);
        }
    }

    [Fact]
    public void WithoutAnyNamesTheRobotsPlayAllTheSame()
    {
        // Emptied before the new tournament is scheduled, since its robots get their names then.
        ConfigurationService.Get<BotNames>().Clear();
        run.Service.ScheduleNewTournament(null);
        Assert.Equal([""], run.Current.Bots.Select(bot => bot.Name).Distinct());
    }

    private IEnumerable<string> FindPrizeFaults()
    {
        // A box has a row for each thing it holds. A lookup gives an empty sequence for an unknown
        // id, so the checks below need no test for a missing key.
        var boxes = ConfigurationService.Get<MysteryBoxesAvailable>().Values.ToLookup(row => row.BoxID);
        var places = ConfigurationService.Get<TournamentRewards>().Keys.Order().ToArray();
        // One league is enough to find a name that can't be formatted. These places are left out
        // of the next query, where the same exception would end the whole search instead of giving
        // a sentence.
        var nameless = places.Where(place => Record.Exception(() => run.Service.GetTournamentRewardID(place, LeagueData.Values.Items[0])) is FormatException).ToArray();
        var named = LeagueData.Values.Items.SelectMany(league => places.Except(nameless).Select(place => run.Service.GetTournamentRewardID(place, league))).Distinct().ToArray();
        return
        [
            .. nameless.Select(place => $"table_tournamentRewards.json, row {place}: \"rewardName\" is {ConfigurationService.Get<TournamentRewards>()[place].RewardName}, and only {{0}} stands for the league."),
            .. places.SequenceEqual(Enumerable.Range(1, 20)) ? [] : new[] { "table_tournamentRewards.json: it needs a row for each place from 1 to 20, and no other." },
            .. named.Where(id => !boxes[id].Any()).Select(id => $"table_mysteryBoxesAvailable.json: there is no {id}, which table_tournamentRewards.json names."),
            .. named.Where(id => boxes[id].Any(row => row.RewardType != "required")).Select(id => $"table_mysteryBoxesAvailable.json: {id} is a tournament's prize, and all that it holds must be \"required\"."),
        ];
    }
}
