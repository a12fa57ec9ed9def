/*
 * Opens a match for trying out boosters, tells whose moment it is, and clicks the booster buttons.
 * Press and Ask look a button up by its type and feed input at its place in the window, so Enter
 * must have built the level before.
 */
namespace Rackmoor.Scenes;

/// <summary>A whole match on which the boosters can be tried out.</summary>
internal static class BoosterTable
{
    public static MatchVariables Match => MatchVariables.Instance;

    public static MatchState State => GameplayService.Instance.CurrentMatchState;

    /// <summary>
    /// A prepared turn is not enough: a shot or a turn being taken back also has to be over.
    /// </summary>
    public static bool IsPlayersTurn => TurnVariables.Instance.turnPrepared.Value && !TurnVariables.Instance.ongoingShot.Value && !UndoVariables.Instance.isRedoTurnActive.Value;

    public static void Enter(int turns) => WholeLevel.Open(new LevelSettings
    {
        name = "1",
        TurnConstraints = turns,
        RulesetIndexer = new(),
        ScoreProgression = [500, 1500, 2500],
        Layout = AimedTable.Layout,
    });

    public static void Press<T>() where T : ConsumableCommandButton => Player.Click(Find<T>());

    /// <summary>Clicks with the right button.</summary>
    public static void Ask<T>() where T : ConsumableCommandButton
    {
        var place = Player.CentreOf(Find<T>());
        Player.Move(place);
        // Fed directly, because Player.Press doesn't take a button. The move before it brings the
        // pointer there first.
        Application.Input.Feed(new(InputKind.PointerDown, place, InputEvent.RightButton));
        Application.Input.Feed(new(InputKind.PointerUp, place, InputEvent.RightButton));
    }

    private static SceneNode Find<T>() where T : ConsumableCommandButton => Application.Scenes.FindNode("Boosters")!.GetComponentInChildren<T>()!.Node;
}
