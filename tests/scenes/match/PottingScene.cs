namespace Rackmoor.Scenes;

/// <summary>One ball on the edge of a pocket, and one that is struck into another.</summary>
public sealed class PottingScene : TestScene
{
    protected override void Build()
    {
        var level = new LevelLayout
        {
            Table = "standard",
            CueBall = new(60, 0),
            Balls = [new() { Number = 3, At = new(107, 46) }, new() { Number = 9, At = new(0, -58.2f) }],
        };
        var match = PracticeTable.Compose(level).Enter().GetComponentInChildren<Match>()!;
        var potted = TableVariables.Instance.pottedBalls;
        Until("the balls lie there", () => match.IsReadyToPlay);
        Do("pot the red ball", () => CueHand.Strike(new(103.9f, 43.2f), 0.3f));
        Until("it is caught", () => potted.Values.Length == 1);
        Until("it has sunk", () => Application.Scenes.FindNode("Sinking ball") is null);
        Until("all lie still", () => match.IsReadyToPlay);
        Check("the striped ball stays", () => potted.Values.Length == 1);
    }
}
