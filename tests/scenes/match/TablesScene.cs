namespace Rackmoor.Scenes;

/// <summary>Every table that ships, with a level's balls: choose one and play.</summary>
public sealed class TablesScene : TestScene
{
    private const int PerRow = 13;

    /// <summary>Lies over the table only while one chooses.</summary>
    private readonly SceneNode choice = new("Choice", Place.Fill());
    private SceneNode? table;

    protected override void Build()
    {
        var levels = Application.Content.List("levels", "*Layout.json").Select(Application.Content.ReadJson<LevelLayout>).DistinctBy(level => level.Table).ToArray();
        Add(GameButton.Create("Tables", ButtonColor.Green, () => choice.IsActive = !choice.IsActive, Place.At(0, 1, 150, 50, 20, -12)));
        Add(choice);
        for (var i = 0; i < levels.Length; i++)
        {
            var level = levels[i];
            choice.Add(GameButton.Create(level.Table, ButtonColor.Blue, () => Open(level), Place.At(0, 1, 114, 46, 20 + i % PerRow * 120, -74 - i / PerRow * 52)));
            Do($"open the table {level.Table}", () => Open(level));
            Until("its balls lie between its cushions", AllBallsLieOnTheCloth);
        }
    }

    private void Open(LevelLayout level)
    {
        choice.IsActive = false;
        table?.DestroyNow();
        table = PracticeTable.Compose(level).Enter();
    }

    private static bool AllBallsLieOnTheCloth()
    {
        var (table, balls) = (TableVariables.Instance.currentTable.Value!, TableVariables.Instance.currentBalls.Values);
        return balls.Length > 0 && balls.All(ball => !ball.IsInPlay() || table.IsLegalSpot(ball, ball.Position));
    }
}
