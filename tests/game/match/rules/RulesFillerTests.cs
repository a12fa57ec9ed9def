/*
 * Checks that the list made by RulesFiller names each special rule of the current match in the
 * chosen language. A level with three such rules is opened and start-up loading is finished before
 * the list is created, and Tell then switches language and reads the labels.
 */
using Korvelin.Localization;
using Rackmoor;
using static Rackmoor.RulesDatabase;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Match;

public sealed class RulesFillerTests
{
    [Fact]
    public void TheRulesOfTheMatchAreToldInThePlayersLanguage()
    {
        var rules = new RulesetIndexer { TargetBallsRule = TargetBallsRuleId.On, PocketRule = PocketRuleId.NewPerTurn, SpawnerRule = BallSpawnRuleId.OnTurnX };
        using var level = new PlayedLevel(Level(new(-60, 0), 5, [new() { Number = 1, At = new(60, 20), IsTarget = true }, new() { Number = 2, At = new(60, -20) }], rules));
        var loading = StartUp.Instance.Load();
        level.Game.StepUntil(() => loading.IsCompleted);
        // The list is created once and read for both languages, so the labels already on screen
        // have to change with the language.
        var list = new SceneNode("List", Place.Fill()) { new Canvas(), RulesFiller.Create(Place.Centre(400, 300)) }.Enter();

        Assert.Equal(["Pot the marked ball", "Only the lit pocket counts", "More balls will join in"], Tell("en"));
        Assert.Equal(["Versenke die markierte Kugel", "Nur die leuchtende Tasche zählt", "Später kommen Kugeln dazu"], Tell("de"));

        IEnumerable<string> Tell(string language)
        {
            var change = LocalizationService.ChangeLanguageAsync(language);
            // The change completes while the game is stepped, so reading the labels earlier could
            // return the old texts.
            level.Game.StepUntil(() => change.IsCompleted);
            return list.GetComponentsInChildren<Label>().Select(label => label.Text);
        }
    }
}
