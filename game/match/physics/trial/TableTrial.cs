using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Plays random shots on a table and watches whether it can be trusted: no ball may leave it or roll for ever, and a caught
/// ball is soon out of sight.
/// </summary>
public sealed class TableTrial : ISimulationListener
{
    private const int BallCount = 16;
    private const int LongestShot = (int)(60 / TableSimulation.StepTime);

    private readonly PhysicsSettings settings = new();

    /// <summary>No cue strikes harder or gives more spin.</summary>
    private readonly CueData cue = new() { Force = (int)CueData.MaxCueStatValue, Spin = (int)CueData.MaxCueStatValue };
    private readonly Random random;
    private readonly TableSimulation table;
    private readonly BallPlacement placement;
    private readonly long[] caughtAt = new long[BallCount];
    private int collisions;

    public TableTrial(TableModel model, int seed)
    {
        random = new(seed);
        cue.CalculateUnderlyingStatistics();
        table = new(model, new(BallCount), settings, new()) { Listener = this };
        placement = new(model, table.Balls);
    }

    /// <summary>Balls that got beyond a cushion.</summary>
    public int Lost { get; private set; }

    /// <summary>Shots that were given up after a minute.</summary>
    public int Endless { get; private set; }

    /// <summary>The longest that a ball took from being caught to being gone, in seconds.</summary>
    public float SlowestCapture { get; private set; }

    /// <summary>The most collisions in one step.</summary>
    public int MostCollisions { get; private set; }

    public void Play(int shots)
    {
        for (var i = 0; i < shots; i++)
        {
            FillTable();
            var power = random.NextSingle() * cue.CalculatedPower;
            table.CalculateShot(0, power, settings.CuePropertiesMaxPower, random.NextSingle() * MathF.Tau, new(Spin(), Spin()));
            PlayOut();
            CountLost();
        }

        float Spin() => (random.NextSingle() * 2 - 1) * cue.CalculatedSpin;
    }

    void ISimulationListener.OnBallsHit(int ballA, int ballB, float force) => collisions++;

    void ISimulationListener.OnCushionHit(int ball, LineSegment segment, float force) => collisions++;

    void ISimulationListener.OnCornerHit(int ball, Vector2 corner, float force) => collisions++;

    void ISimulationListener.OnBallCaught(int ball, Pocket pocket, float force) => caughtAt[ball] = table.Now;

    void ISimulationListener.OnBallGone(int ball) =>
        SlowestCapture = MathF.Max(SlowestCapture, (table.Now - caughtAt[ball]) / (float)TableSimulation.TicksPerSecond);

    /// <summary>The cue ball always comes back, the others when all are gone.</summary>
    private void FillTable()
    {
        var others = Enumerable.Range(1, BallCount - 1);
        var missing = others.All(IsOff) ? others : [];
        foreach (var ball in missing.Append(0).Where(IsOff))
        {
            var bounds = table.Table.CushionLines.Bounds;
            Vector2 place;
            do
            {
                place = bounds.Min + bounds.Size * new Vector2(random.NextSingle(), random.NextSingle());
            }
            while (!placement.IsLegalSpot(ball, place));
            placement.RespotBall(ball, place, RespotRule.AcceptCollision);
        }

        bool IsOff(int ball) => table.Balls[ball].Phase == BallPhase.Off;
    }

    private void PlayOut()
    {
        for (var steps = 0; table.Step(); steps++)
        {
            MostCollisions = Math.Max(MostCollisions, collisions);
            collisions = 0;
            if (steps == LongestShot)
            {
                Endless++;
                for (var i = 0; i < BallCount; i++)
                {
                    table.Balls[i].Stop();
                }
            }
        }
    }

    private void CountLost()
    {
        for (var i = 0; i < BallCount; i++)
        {
            var ball = table.Balls[i];
            if (ball.Phase == BallPhase.InPlay && !placement.IsBallInBounds(ball.Position, BallMotions.Radius - 0.01f))
            {
                Lost++;
                ball.Phase = BallPhase.Off;
            }
        }
    }
}
