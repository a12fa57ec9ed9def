using System.Numerics;
using static Rackmoor.RulesDatabase;

namespace Rackmoor;

/// <summary>Finds what would spoil a level: a goal that can't be won, balls that lie where none can.</summary>
public sealed class LevelCheck(LevelSettings settings, LevelLayout layout)
{
    private readonly List<string> faults = [.. settings.FindFaults()];

    /// <summary>The score of a match without a miss or a special shot.</summary>
    public int PlainScore => ScoringSystem.Instance.CalculatePlainScore(settings.GetBallsToPot(layout), settings.TurnConstraints - CountShots());

    /// <summary>Sentences for the designer; none for a good level.</summary>
    public IReadOnlyList<string> FindFaults()
    {
        if (settings.RulesetIndexer is { } rules)
        {
            CheckGoal(rules);
            Demand(rules.SpawnerRule != BallSpawnRuleId.Off == layout.Balls.Any(ball => ball.SpawnBall), "a rule for late balls and late balls need each other");
        }

        foreach (var unknown in settings.EnterTransactions.Where(transaction => EconomyWrapper.GetTransaction(transaction) is null))
        {
            faults.Add($"there is no transaction {unknown} to enter it");
        }

        CheckScores();
        CheckPlaces();
        return faults;
    }

    private void CheckGoal(RulesetIndexer rules)
    {
        var targets = rules.TargetBallsRule == TargetBallsRuleId.On;
        var sequence = rules.SequenceRule == BallSequenceRuleId.On;

        // Balls potted out of order only come back while the order alone is the goal.
        Demand(!(targets && sequence), "marked balls and an order can't both be the goal");
        Demand(targets == layout.Balls.Any(ball => ball.IsTarget), "marked balls and the rule for them need each other");
        Demand(sequence == layout.Balls.Any(ball => ball.UseBallSequence), "an order of balls and the rule for it need each other");
        Demand(layout.Balls.Count > 0, "there is no ball to pot");
    }

    private void CheckScores()
    {
        var scores = settings.ScoreProgression;
        if (settings.TurnConstraints > 0)
        {
            Demand(scores[^1] <= PlainScore, $"its last star takes more than the {PlainScore} of a match without a miss");
        }
    }

    /// <summary>How many a player needs who never misses: one for each ball that counts, and more while he waits for late ones.</summary>
    private int CountShots()
    {
        var rules = settings.RulesetIndexer;
        var isTimed = rules?.SpawnerRule == BallSpawnRuleId.OnTurnX;
        return layout.Balls
            .Where(ball => rules?.TargetBallsRule != TargetBallsRuleId.On || ball.IsTarget)
            .Where(ball => rules?.SequenceRule != BallSequenceRuleId.On || ball.UseBallSequence)
            .OrderBy(ball => (ball.Sequence, ball.SpawnAt))
            .Aggregate(0, (shots, ball) => Math.Max(shots + 1, isTimed ? ball.SpawnAt ?? 0 : 0));
    }

    private void CheckPlaces()
    {
        // Late balls find room when they enter.
        Vector2[] places = [layout.CueBall, .. layout.Balls.Where(ball => !ball.SpawnBall).Select(ball => ball.At)];
        var balls = new BallMotions(places.Length);
        for (var i = 0; i < places.Length; i++)
        {
            var ball = balls[i];
            ball.Position = places[i];
            ball.Phase = BallPhase.InPlay;
        }

        var table = TableDesign.Load(layout.Table).Cut();
        faults.AddRange(layout.FindFaults(table));
        var placement = new BallPlacement(table, balls);
        for (var i = 0; i < places.Length; i++)
        {
            // Of one beyond the cushions the layout tells.
            Demand(placement.IsLegalSpot(i, places[i]) || !placement.IsBallInBounds(places[i], 0), $"the ball at {places[i].X}, {places[i].Y} has no room there");
        }
    }

    private void Demand(bool holds, string otherwise)
    {
        if (!holds)
        {
            faults.Add(otherwise);
        }
    }
}
