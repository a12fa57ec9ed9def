/*
 * Drives the match menu through Esc and its buttons, over a table whose rules and balls are made
 * up by SetRules. Esc reaches the menu by a subscription on the gameplay state, while the restart
 * button ends in a counting command. Find and IsReady look into the live popup, so they belong
 * inside steps that run once it is open.
 */
namespace Rackmoor.Scenes;

/// <summary>The menu of a match: Esc opens and closes it.</summary>
public sealed class GameMenuScene : TestScene
{
    protected override void Build()
    {
        var restarts = 0;
        var (settings, menu) = (StateIdentifier.SettingsState, StateIdentifier.InGameMenuState);
        // Replaces the restart command, so that a click on restart raises a counter instead of
        // loading a level.
        LevelCommands.Instance.again = new TestCommand(() => restarts++);
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Navy } });
        Add(IconButton.Create(Glyphs.Pause, ButtonColor.Blue, menu.Enter, Place.At(1, 0, 84, 84, -42, 32)));
        SetRules();
        StateIdentifier.GameplayState.Enter();
        // Opens the menu when Esc is pressed in the gameplay state; closing it again is left to
        // the menu itself.
        StateMachine.SubscribeToStateEvent(StateIdentifier.GameplayState, StateEventType.OnUserPressedEscape, _ => menu.Enter());

        LoadGame();
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        Until("the menu has slid in", IsReady);
        Do("press Esc again", () => Player.Tap(KeyCode.Escape));
        Until("it is gone", () => !menu.IsOpen());
        Do("press Esc once more", () => Player.Tap(KeyCode.Escape));
        Until("it is there again", IsReady);
        Do("click restart", () => Player.Click(Find("ingame_menu_restart")));
        Until("it is gone again", () => !menu.IsOpen());
        Check("the level was restarted once", () => restarts == 1);
        Do("open it with Esc", () => Player.Tap(KeyCode.Escape));
        Until("it is ready", IsReady);
        Do("click settings", () => Player.Click(Find("ingame_menu_options")));
        Until("they have taken the menu's place", () => Popup.IsOpen(settings) && !menu.IsOpen());
        Do("close them with Esc", () => Player.Tap(KeyCode.Escape));
        // The next Esc is meant for the gameplay state's subscription, so that state must have the
        // focus first.
        Until("the table is free", () => StateIdentifier.GameplayState.IsFocused());
        Do("open the menu with Esc", () => Player.Tap(KeyCode.Escape));
        Until("it stands still", IsReady);

        SceneNode Find(string button) =>
            Popup.GetInstance<InGameMenuPopup>(menu)!.Node.GetComponentsInChildren<Button>().First(found => found.Node.name == button).Node;

        // The open test comes first because Find needs a popup instance. The button must then lie
        // within one unit of the screen's middle, which ends the wait for the slide, and must
        // accept clicks.
        bool IsReady() => Popup.IsOpen(menu) && Find("ingame_menu_restart") is var button
            && MathF.Abs(Player.CentreOf(button).X - Application.Screen.Width / 2) < 1 && button.GetComponent<Button>()!.IsOperable;
    }

    /// <summary>The menu tells the rules of the match.</summary>
    private void SetRules()
    {
        // The second argument is a count: this makes balls 1 to 5. ToArray keeps them as single
        // instances, so the nodes below and the table's list hold the same balls.
        var balls = Enumerable.Range(1, 5).Select(number => new Ball { ballIndirectReference = new(BallIdentifiers.NameOf(number)) }).ToArray();
        Add(new SceneNode("Balls") { balls.Select(ball => new SceneNode("Ball") { ball }) });
        var rules = new RulesetIndexer { SpawnerRule = RulesDatabase.BallSpawnRuleId.OnTurnX };
        LevelVariables.Instance.currentLevel.Value = new() { RulesetIndexer = rules };
        TableVariables.Instance.currentBalls.SetValues(balls);
        MatchVariables.Instance.currentRuleset.Value = new(rules, RulesDatabase.Instance);
    }
}
