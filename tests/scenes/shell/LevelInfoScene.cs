/*
 * Opens the level card twice, first for the player's own level and then for one built by
 * CreateLevel, and starts the second from its button. The shared LevelVariables carry the data:
 * intendedLevel picks the level for the card, and setting currentLevel reports the number that was
 * entered. IsReady recognises a card by the exact text of one of its rules.
 */
using Korvelin.Localization;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The card that tells of a level before it is played, for two levels with different rules.</summary>
public sealed class LevelInfoScene : TestScene
{
    protected override void Build()
    {
        var entered = 0;
        var info = StateIdentifier.InfoPopupState;
        LevelVariables.Instance.currentLevel.OnValueSet += level => entered = level!.LevelNumber;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        Add(GameButton.Create("LEVEL", ButtonColor.Orange, info.Enter, Place.At(1, 0, 200, 84, -42, 32)));
        StateIdentifier.SagaMapState.Enter();

        LoadGame();
        Do("open the player's own level", info.Enter);
        // The expected text goes through the same localization key as the card, so the step holds
        // in whichever language is active.
        Until("it is there", () => IsReady(LocalizationKeys.RULE_NODE_POT_X_BALL_SINGULAR.FormatLocalized(1)));
        Do("close it with Esc", () => Player.Tap(KeyCode.Escape));
        Until("it is gone", () => !info.IsOpen());
        Do("open another level, with two stars", () =>
        {
            var (player, level) = (PlayerDataService.Instance.PlayerData, CreateLevel());
            // The stars are stored under the current tour and this level's number before the card
            // opens, so that it finds them.
            player.MetaGame.ToursData.SetStars(player.Sagamap.CurrentTourIdentifier, level.LevelNumber, 2, true);
            LevelVariables.Instance.intendedLevel.Value = level;
            info.Enter();
        });
        Until("it tells of its rules", () => IsReady(LocalizationKeys.RULE_NODE_POT_X_TARGET_BALLS_PLURAL.FormatLocalized(2)));
        // Counts a star when its node is active and its scale is exactly 1, which means that its
        // entrance is over.
        Until("its stars are there", () => Popup.GetInstance<LevelInfoPopup>(info)!.stars.Node.Children.Count(form => form.FindChild("Star") is { IsActive: true, Transform.LocalScale.X: 1 }) == 2);
        Do("click play", () => Player.Click(Popup.GetInstance<LevelInfoPopup>(info)!.Node.GetComponentsInChildren<Button>()[0].Node));
        // The 9 is the LevelNumber given in CreateLevel.
        Check("the level is entered", () => entered == 9);

        bool IsReady(string rule) => Popup.IsOpen(info) && Popup.GetInstance<LevelInfoPopup>(info)!.rulesPanel.GetComponentsInChildren<Label>().Exists(label => label.Text == rule);
    }

    private static LevelSettings CreateLevel()
    {
        var rules = new RulesetIndexer();
        rules.Setup(RulesDatabase.TurnDurationRuleId.Fixed, RulesDatabase.BallSpawnRuleId.OnTurnX, RulesDatabase.TargetBallsRuleId.On, RulesDatabase.BallSequenceRuleId.Off, RulesDatabase.PocketRuleId.NewPerTurn);
        // Two of the three balls, 10 and 4, are targets, which gives the 2 in the rule text
        // awaited above.
        LevelBall[] balls = [new() { Number = 10, At = new(60, 0), IsTarget = true }, new() { Number = 3, At = new(30, 0) }, new() { Number = 4, At = new(0, 30), IsTarget = true }];
        return new() { RulesetIndexer = rules, LevelNumber = 9, Layout = new() { Table = "standard", CueBall = new(-60, 0), Balls = balls } };
    }
}
