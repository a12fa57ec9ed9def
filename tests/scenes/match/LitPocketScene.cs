/*
 * Plays a level of three balls under the NewPerTurn pocket rule and waits until a pocket is
 * highlighted. The buttons call methods of the target pocket system by hand, and the script calls
 * one of them itself before its last check.
 */
namespace Rackmoor.Scenes;

/// <summary>A pocket that has to be used. The buttons show how it was chosen.</summary>
public sealed class LitPocketScene : TestScene
{
    private static TargetPocketSystem TargetPocket => GameplayService.Instance.TargetPocket;

    protected override void Build()
    {
        var level = new LevelLayout
        {
            Table = "standard",
            CueBall = new(-60, 0),
            Balls = [new() { Number = 1, At = new(60, 40) }, new() { Number = 2, At = new(60, -40) }, new() { Number = 3, At = new(0, 30) }],
        };
        var table = PracticeTable.Compose(level);
        // Compose has to come first, as the current level is read here, and the rule is set before
        // the table enters.
        LevelVariables.Instance.currentLevel.Value!.RulesetIndexer!.PocketRule = RulesDatabase.PocketRuleId.NewPerTurn;
        var match = table.Enter().GetComponentInChildren<Match>()!;
        AddButton(0, "Show path", TargetPocket.ShowSelectedTargetPocketDebugPath);
        AddButton(1, "Remove lines", TargetPocket.RemoveDebugLines);
        AddButton(2, "Force default", TargetPocket.ForceDefaultResolver);
        AddButton(3, "Reset", TargetPocket.ResetResolvers);
        AddButton(4, "Copy log", TargetPocket.CopyResolversSelectionLog);

        // Both are asked for, since a match that is ready does not by itself show an active
        // highlight.
        Until("a pocket is lit", () => match.IsReadyToPlay && TargetPocket.HighlightInstance.Node.IsActiveInScene);
        Do("show how it was chosen", TargetPocket.ShowSelectedTargetPocketDebugPath);
        Check("an easy shot leads there", () => TargetPocket.HasConvenientPocket);
    }

    private void AddButton(int place, string text, Action action) =>
        Add(GameButton.Create(text, ButtonColor.Blue, action, Place.At(0, 1, 240, 60, 20 + place * 254, -12)));
}
