/*
 * Shows a film's shot while it is being computed: Create builds the node tree, and Play then moves
 * it on, given the film's time and the time since the stroke. Play has FilmShot advance the
 * simulation, which reports hits and drops back to this component through ISimulationListener as
 * it steps. Hits are only summed during those steps and sounded once afterwards, whereas a drop
 * sounds and flashes at once. Positions come in table units and pass through ToPlace before they
 * reach a node.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>The table of a film, and the shot that is played on it.</summary>
internal sealed class FilmTable : SceneComponent, ISimulationListener
{
    /// <summary>Units of the interface for each of the table's.</summary>
    public const float Scale = 4.14f;

    private readonly FilmShot shot;
    private readonly FilmBall[] balls;
    private readonly FilmCue cue;
    private readonly TableShape shape;
    private readonly TableModel model;
    private readonly Vector2 middle;
    private readonly SceneNode flashes = new("Flashes", Place.Fill());
    /// <summary>
    /// Set by the first Play after the stroke and not cleared again, so the cue sounds once.
    /// </summary>
    private bool hasStruck;
    private float cushionHits;
    private float ballHits;

    private FilmTable(LoadedFilm film)
    {
        (model, shape, middle) = (film.Table.Model, film.Table.Picture.Shape, film.Table.Picture.Shape.Bounds.Centre);
        // Model and middle must be set by now: the shot needs the one, and ToPlace, for the cue,
        // the other.
        shot = new(film.Film, model, this);
        balls = [.. Enumerable.Range(0, shot.Balls.Count).Select(i => new FilmBall(i, film.Table.Picture.Colors.Cloth.Plain))];
        cue = new(film.Film, ToPlace(film.Film.CueBall));
    }

    public static SceneNode Create(LoadedFilm film)
    {
        var table = new FilmTable(film);
        // Shadows, streaks and bodies are added kind by kind, not ball by ball, so no shadow
        // follows another ball's body among the children.
        return new("Table", Place.Centre(film.Size.X, film.Size.Y, 0, -2))
        {
            new Image { Picture = film.Picture, IsHitTarget = false },
            table,
            table.flashes,
            table.balls.Select(ball => ball.Shadow),
            table.balls.Select(ball => ball.Streak),
            table.balls.Select(ball => ball.Body),
            table.cue.Node,
        };
    }

    public void TakePlayersCue() => cue.Take(CueVariables.Instance.currentCueData.Value ?? CueData.OneBeginnerCue);

    /// <param name="time">Of the film.</param>
    /// <param name="shotTime">Since the stroke.</param>
    public void Play(float time, float shotTime)
    {
        if (shotTime > 0 && !hasStruck)
        {
            hasStruck = true;
            AudioEvents.CueStrong.Trigger(1);
        }

        // Taken before PlayTo, which sets shot.Now to shotTime: afterwards the difference would be
        // 0.
        var seconds = shotTime - shot.Now;
        shot.PlayTo(shotTime);
        for (var i = 0; i < balls.Length; i++)
        {
            var ball = shot.Balls[i];
            balls[i].Show(ToPlace(shot.GetPlace(i)), ball, ball.PocketOwner is { } pocket ? ToPlace(FindHole(pocket)) : null, seconds);
        }

        cue.Show(time);
        Sound(AudioEvents.BallCollision, ref ballHits, Table.ChooseClip(ballHits / FilmShot.GreatestPower));
        Sound(AudioEvents.CushionCollision, ref cushionHits);
    }

    void ISimulationListener.OnBallsHit(int ballA, int ballB, float force) => ballHits += force;

    void ISimulationListener.OnCushionHit(int ball, LineSegment segment, float force) => cushionHits += force;

    void ISimulationListener.OnCornerHit(int ball, Vector2 corner, float force) => cushionHits += force;

    void ISimulationListener.OnBallCaught(int ball, Pocket pocket, float force)
    {
        AudioEvents.Pocket.Trigger(1);
        var hole = ToPlace(FindHole(pocket));
        PocketFlash.Create(hole.Centre, hole.Radius).Enter(flashes);
    }

    void ISimulationListener.OnBallGone(int ball)
    {
    }

    /// <summary>
    /// At time 0 the simulation takes no step and no stroke sounds; balls and cue are just put in
    /// their first places.
    /// </summary>
    protected override void OnWake() => Play(0, 0);

    /// <summary>One sound a frame for all hits of a kind.</summary>
    private static void Sound(AudioEvent sound, ref float force, int? clip = null)
    {
        if (force > 0)
        {
            // Hits of 100 and 37 in one frame give 137 / 685 = 0.2. Clearing the sum keeps them
            // out of the next frame.
            sound.Trigger(force / FilmShot.GreatestPower, clip);
            force = 0;
        }
    }

    private PocketHole FindHole(Pocket pocket)
    {
        // The model's pockets and the shape's holes are matched by index, so both lists must keep
        // the same order.
        for (var i = 0; i < model.Pockets.Count; i++)
        {
            if (model.Pockets[i] == pocket)
            {
                return shape.Pockets[i];
            }
        }

        return default;
    }

    private PocketHole ToPlace(PocketHole hole) => new(ToPlace(hole.Centre), hole.Radius * Scale);

    private Vector2 ToPlace(Vector2 point) => (point - middle) * Scale;
}
