using System.Numerics;

namespace Rackmoor;

/// <summary>The cue that strikes in a film: it lies at the white ball, is drawn back, and goes once it has struck.</summary>
internal sealed class FilmCue
{
    /// <summary>In the middle of the swing it meets the ball.</summary>
    private const float HalfSwing = 0.15f;
    private const float Fade = 0.2f;

    /// <summary>How far it is drawn back at each time of the film: 1 is all the way.</summary>
    private readonly AnimationCurve draw = AnimationCurve.Smooth((FilmCourse.Look, 0), (1.9f, 1), (FilmCourse.Stroke - HalfSwing, 1), (FilmCourse.Stroke + HalfSwing, 0));

    private static readonly Vector2 Size = CueData.SpriteSize * FilmTable.Scale;

    private readonly CanvasGroup group = new();
    private readonly Image stick = new() { IsHitTarget = false };
    private readonly SceneNode shadow;
    private readonly Vector2 direction;
    private readonly float force;

    /// <param name="film">Says how it strikes.</param>
    /// <param name="place">The white ball's.</param>
    public FilmCue(Film film, Vector2 place)
    {
        direction = new(MathF.Cos(film.Angle), MathF.Sin(film.Angle));
        force = film.Power / FilmShot.GreatestPower;
        shadow = Lay("Shadow", new() { Picture = new CueShadow(Size.Y), IsHitTarget = false });
        Node = new("Cue", Place.Centre(0, 0, place.X, place.Y)) { group, shadow, Lay("Stick", stick) };

        SceneNode Lay(string name, Image image)
        {
            var node = new SceneNode(name, Place.Centre(Size.X, Size.Y)) { image };
            node.Transform.LocalAngle = float.RadiansToDegrees(film.Angle);
            return node;
        }
    }

    public SceneNode Node { get; }

    public void Take(CueData cue) => stick.Picture = new CuePicture(cue.Colors, cue.Pattern);

    /// <param name="time">Of the film.</param>
    public void Show(float time)
    {
        var sinceStroke = time - FilmCourse.Stroke;
        Node.IsActive = sinceStroke < HalfSwing + Fade;
        group.Alpha = Math.Clamp(1 - (sinceStroke - HalfSwing) / Fade, 0, 1);
        var gap = float.Lerp(CueTemplate.Gap, CueTemplate.FullGap, force * draw.Evaluate(time)) * FilmTable.Scale;
        stick.Node.Rect.AnchoredPosition = direction * -(gap + Size.X / 2);
        shadow.Rect.AnchoredPosition = stick.Node.Rect.AnchoredPosition + CueShadow.Offset * BallMotions.Radius * FilmTable.Scale;
    }
}
