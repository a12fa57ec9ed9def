using System.Numerics;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The lit pocket holds an extra shot: a ball wins it, and it flies into the display.</summary>
public sealed class WonExtraShotScene : TestScene
{
    private static TurnVariables Turns => TurnVariables.Instance;

    protected override void Build()
    {
        var variables = MatchVariables.Instance;
        LoadGame();
        Do("open a level", OpenLevel);
        Until("a pocket is lit", () => Turns.turnPrepared.Value);
        Do("put an extra shot there", () => ((PocketRewardsRuleOn)RulesDatabase.Instance.pocketRewardsRules[0].Rule).DebugSelectAward(PocketRewardIds.ExtraShot));
        Do("pot the ball", Shoot);
        Until("it drops", () => TableVariables.Instance.pottedBalls.Values.Length > 0);
        Until("the shot leaves the pocket", () => PocketRewardVariables.Instance.pocketRewardGivingExtraShot.Value);
        Check("it begins over it", () => Vector2.Distance(
            Application.Scenes.FindNode("Flying extra shot")!.FindChild("Pocket")!.Rect.Position.AsVector2(), Player.PixelOf(PocketRewardVariables.Instance.currentPocketRewardPosition.Value)) < 1);
        Until("the next turn counts it", () => Turns.turnPrepared.Value);
        Check("it is there", () => Turns.extraShots.Value == 1 && variables.currentRuleset.Value!.TurnRule.RemainingTurns() == 5);
    }

    private static void OpenLevel()
    {
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(10);
        WholeLevel.Open(new LevelSettings
        {
            TurnConstraints = 5,
            RulesetIndexer = new() { PocketRule = RulesDatabase.PocketRuleId.NewPerTurn },
            ScoreProgression = [500, 2000, 4000],
            Layout = new()
            {
                Table = "standard",
                CueBall = new(60, 26),
                Balls = [new() { Number = 3, At = new(90, 41.6f) }, new() { Number = 2, At = new(60, -40) }, new() { Number = 12, At = new(-60, 10) }],
            },
        });
    }

    private static void Shoot()
    {
        var match = GameplayService.Instance.CurrentMatch!;
        match.OnBeforeTakeShot();
        match.TakeShot(new(30, 15.6f), new Vector2(0, -1), 0.4f);
    }
}
