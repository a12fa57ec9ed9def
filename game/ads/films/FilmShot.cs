using System.Numerics;

namespace Rackmoor;

/// <summary>The stroke of a film and all that follows. It is played anew each time: every machine computes the same.</summary>
public sealed class FilmShot
{
    public const float GreatestPower = 685;

    private const float ShortestWait = 3.5f;
    private const float LongestWait = 9;

    private const float LongestShot = 30;

    private readonly TableSimulation simulation;
    private readonly Vector2[] before;
    private float stepped;

    /// <param name="film">Says how the balls lie, and how the first is struck.</param>
    /// <param name="table">The film's.</param>
    /// <param name="listener">Hears what happens. Ball 0 is the white one.</param>
    public FilmShot(Film film, TableModel table, ISimulationListener? listener = null)
    {
        Balls = new(film.Balls.Length + 1);
        before = [film.CueBall, .. film.Balls];
        for (var i = 0; i < Balls.Count; i++)
        {
            var ball = Balls[i];
            (ball.Position, ball.Phase) = (before[i], BallPhase.InPlay);
        }

        simulation = new(table, Balls, new(), new()) { Listener = listener };
        simulation.CalculateShot(0, film.Power, GreatestPower, film.Angle, film.Spin);
    }

    public BallMotions Balls { get; }

    /// <summary>Seconds since the stroke.</summary>
    public float Now { get; private set; }

    private bool IsAnyLeft
    {
        get
        {
            for (var i = 1; i < Balls.Count; i++)
            {
                if (Balls[i].Phase == BallPhase.InPlay)
                {
                    return true;
                }
            }

            return false;
        }
    }

    /// <summary>Plays a film through.</summary>
    /// <returns>Seconds from the stroke until the last ball drops.</returns>
    /// <exception cref="ContentException">It is none worth watching.</exception>
    public static float Rehearse(Film film, TableModel table)
    {
        var shot = new FilmShot(film, table);
        var lastDrop = 0f;
        while (shot.simulation.Step() && shot.stepped < LongestShot)
        {
            shot.stepped += TableSimulation.StepTime;
            lastDrop = shot.IsAnyLeft ? shot.stepped : lastDrop;
        }

        var fault = shot.IsAnyLeft ? "a ball stays on the cloth"
            : shot.Balls[0].Phase != BallPhase.InPlay ? "the white ball drops too"
            : lastDrop is < ShortestWait or > LongestWait ? $"the last ball drops after {lastDrop:0.0} s"
            : null;
        return fault is null ? lastDrop : throw new ContentException(Film.File, $"on the table \"{film.Table}\", with the white ball at {film.CueBall}, {fault}");
    }

    /// <summary>Plays on until this time.</summary>
    public void PlayTo(float time)
    {
        Now = time;
        while (stepped < time)
        {
            for (var i = 0; i < before.Length; i++)
            {
                before[i] = Balls[i].Position;
            }

            simulation.Step();
            stepped += TableSimulation.StepTime;
        }
    }

    /// <summary>Where the ball is now, in the middle of a step.</summary>
    public Vector2 GetPlace(int ball) => Vector2.Lerp(Balls[ball].Position, before[ball], Math.Clamp((stepped - Now) / TableSimulation.StepTime, 0, 1));
}
