/*
 * Rates candidate shots by simulating them, and remembers the best one. Try hands a shot to Judge,
 * which plays it on a new copy of the simulation, gathers the catches through a listener and turns
 * them into one number. The targets and the cue's power are read at construction, so a plan goes
 * on with those values even if they change later.
 */
using System.Numerics;

namespace Rackmoor.Levels;

/// <summary>Plays shots on a copy of the table, and keeps the one that pots most and leaves the easiest next ball.</summary>
public sealed class ShotPlan(TableView view)
{
    private const int MostSteps = 3000;
    private const float LeastWorth = 0.05f;
    private const float GoodWorth = 0.3f;

    private readonly TableSimulation table = TableVariables.Instance.currentTable.Value!.TablePhysics!.Simulation;
    private readonly HashSet<int> targets = [.. view.Targets.Select(ball => ball.Index)];
    private readonly float greatestPower = CueVariables.Instance.currentCueData.Value!.CalculatedPower;
    /// <summary>
    /// Starts above zero, so Best stays null until a shot is worth more than 0.05.
    /// </summary>
    private float most = LeastWorth;

    public (Vector2 Direction, float Force)? Best { get; private set; }

    public bool IsGood => most >= GoodWorth;

    /// <param name="direction">Of any length.</param>
    /// <param name="force">From 0 to 1.</param>
    /// <param name="chance">That the shot goes as planned.</param>
    public void Try(Vector2 direction, float force, float chance)
    {
        var worth = Judge(direction, force, chance);
        // Of two equal shots the one tried first stays.
        if (worth > most)
        {
            (most, Best) = (worth, (direction, force));
        }
    }

    private float Judge(Vector2 direction, float force, float chance)
    {
        var copy = table.Copy();
        var catches = new Catches();
        copy.Listener = catches;
        copy.CalculateShot(view.CueBall.Index, force * greatestPower, greatestPower, MathF.Atan2(direction.Y, direction.X), Vector2.Zero);
        // Step does the work and returns false when nothing is left to do. The limit ends a shot
        // that doesn't settle, which is then judged as it stands.
        for (var steps = 0; steps < MostSteps && copy.Step(); steps++)
        {
        }

        var potted = catches.All.Count(pot => targets.Contains(pot.Ball) && view.Pockets.Contains(pot.Pocket));
        var isCueBallLost = catches.All.Any(pot => pot.Ball == view.CueBall.Index);
        // With a chance of 0.8, one ball potted and an ease of 0.5 this gives 0.8 + 0.6 * 0.5 *
        // 0.8 = 1.04; losing the cue ball too makes it -0.46. Without a pot the next ball counts
        // half: 0.6 * 0.5 * 0.5 = 0.15.
        return chance * potted + 0.6f * Ease.OfNext(copy, view.CueBall.Index, FindNext(copy)) * (potted > 0 ? chance : 0.5f) - (isCueBallLost ? 1.5f : 0);
    }

    /// <summary>The balls that count next; none when all are potted.</summary>
    private int[] FindNext(TableSimulation copy)
    {
        bool isInPlay(int ball) => copy.Balls[ball].Phase == BallPhase.InPlay;
        int[] left = [.. targets.Where(isInPlay)];
        // Once the targets are gone, the other balls of the sequence that are still in play take
        // their place.
        return left.Length > 0 ? left : [.. SequenceVariables.Instance.currentBallSequence.Values.Select(ball => ball.Index).Where(ball => !targets.Contains(ball) && isInPlay(ball))];
    }

    private sealed class Catches : ISimulationListener
    {
        public List<(int Ball, Pocket Pocket)> All { get; } = [];

        public void OnBallsHit(int ballA, int ballB, float force)
        {
        }

        public void OnCushionHit(int ball, LineSegment segment, float force)
        {
        }

        public void OnCornerHit(int ball, Vector2 corner, float force)
        {
        }

        public void OnBallCaught(int ball, Pocket pocket, float force) => All.Add((ball, pocket));

        public void OnBallGone(int ball)
        {
        }
    }
}
