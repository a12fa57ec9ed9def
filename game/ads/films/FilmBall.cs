using System.Numerics;

namespace Rackmoor;

/// <summary>What is to be seen of a film's ball: it rolls, draws a streak behind it, and sinks into its pocket.</summary>
internal sealed class FilmBall
{
    private const float Diameter = 2 * BallMotions.Radius * FilmTable.Scale;

    private readonly SphereGraphic body;
    private Sinking sinking;
    private Vector2 place;

    /// <param name="number">0 is the white one.</param>
    /// <param name="cloth">Shines back on it.</param>
    public FilmBall(int number, Color cloth)
    {
        body = new() { Skin = BallSkins.Of(number), GroundColor = cloth, Turn = BallTemplate.TurnOf(number) };
        Body = new($"Ball {number}", Place.Centre(Diameter, Diameter)) { body };
        Shadow = new($"Shadow {number}", Place.Centre(Diameter, Diameter)) { new Image { Picture = new BallShadow(Diameter), IsHitTarget = false } };
        Streak = new($"Streak {number}", Place.Centre(0, 0)) { new Streak(Diameter / 2, BallSkins.ColorOf(number)) };
    }

    public SceneNode Body { get; }

    public SceneNode Shadow { get; }

    public SceneNode Streak { get; }

    /// <param name="to">Where it is now, counted from the table's middle.</param>
    /// <param name="motion">How it moves.</param>
    /// <param name="hole">Into which it falls, counted from the same place; null while it is on the cloth.</param>
    /// <param name="seconds">Of the shot, since it was last shown.</param>
    public void Show(Vector2 to, BallMotion motion, PocketHole? hole, float seconds)
    {
        var way = Vector2.Distance(place, to);
        place = to;
        Body.Rect.AnchoredPosition = to;
        Shadow.Rect.AnchoredPosition = to * new Vector2(1 + Ball.ShadowOffsetHorizontalFactor, 1 + Ball.ShadowOffsetVerticalFactor);
        Streak.GetComponent<Streak>()!.Follow(hole is null ? to : null, seconds);
        Roll(motion.Spin * seconds);
        if (hole is { } into)
        {
            sinking.Move(2 * way / Diameter);
            sinking.Pass(seconds);
            Sink(into);
        }
    }

    private void Roll(Vector3 turn)
    {
        if (turn != Vector3.Zero)
        {
            body.Turn = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(Vector3.Normalize(turn), turn.Length()) * body.Turn);
        }
    }

    private void Sink(PocketHole hole)
    {
        Shadow.IsActive = false;
        Body.IsActive = !sinking.IsOver;
        Body.Rect.SizeDelta = new(Diameter * sinking.Scale);
        body.Color = sinking.Color;
        body.Opening = (hole.Centre - place, sinking.GetReach(hole.Radius, Diameter / 2));
    }
}
