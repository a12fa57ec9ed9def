namespace Rackmoor.Levels;

/// <summary>What a player sees when he has to choose a shot.</summary>
public sealed class TableView
{
    private static TableVariables Table => TableVariables.Instance;

    public Ball CueBall { get; } = Table.cueBall.Value!;

    /// <summary>The balls that count in this turn.</summary>
    public Ball[] Targets { get; } = Table.currentTargetBalls.Values;

    /// <summary>Those that take them.</summary>
    public Pocket[] Pockets { get; } =
        [.. Table.currentPockets.Values.Select(pocket => pocket.PocketRepresentation).Where(MatchVariables.Instance.currentRuleset.Value!.PocketRule.IsTargetPocket)];

    /// <summary>None when every pot is blocked or too thin.</summary>
    public Pot[] FindPots() => [.. Targets.SelectMany(ball => Pockets.Select(pocket => Pot.Find(CueBall, ball, pocket))).OfType<Pot>()];
}
