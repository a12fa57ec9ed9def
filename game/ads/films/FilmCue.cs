using System.Numerics;

namespace Rackmoor;

/// <summary>The player's own cue strikes in a film. It lies at the white ball, is drawn back, and goes once it has struck.</summary>
internal sealed class FilmCue
{
    /// <summary>After the stroke's middle, in which it meets the ball.</summary>
    private const float HalfSwing = 0.15f;
    private const float Fade = 0.2f;

    private readonly SceneNode stick;
    private readonly SceneNode shadow;
    private readonly CanvasGroup group = new();
    private readonly float force;

    /// <param name="film">Says from where it strikes, and how hard.</param>
    /// <param name="place">The white ball's.</param>
    public FilmCue(Film film, Vector2 place)
    {
        force = film.Power / FilmShot.GreatestPower;
        var (cue, size) = (CueVariables.Instance.currentCueData.Value ?? CueData.OneBeginnerCue, CueData.SpriteSize * FilmTable.Scale);
        stick = Lay("Cue", new CuePicture(cue.Colors, cue.Pattern));
        shadow = Lay("Shadow", new CueShadow(size.Y));
        var way = new Vector2(MathF.Cos(film.Angle), MathF.Sin(film.Angle));
        Node = new("Cue", Place.Centre(0, 0, place.X, place.Y)) { group, shadow, stick };
        direction = way;

        SceneNode Lay(string name, Picture picture)
        {
            var node = new SceneNode(name, Place.Centre(size.X, size.Y)) { new Image { Picture = picture, IsHitTarget = false } };
            node.Transform.LocalAngle = float.RadiansToDegrees(film.Angle);
            return node;
        }
    }

    public SceneNode Node { get; }

    private readonly Vector2 direction;

    /// <param name="time">Of the film.</param>
    public void Show(float time)
    {
        var struck = time - FilmCourse.Stroke;
        Node.IsActive = struck < HalfSwing + Fade;
        group.Alpha = Math.Clamp(1 - (struck - HalfSwing) / Fade, 0, 1);
        var gap = FilmTable.Scale * float.Lerp(CueTemplate.Gap, CueTemplate.FullGap, force * GetDraw(time));
        var place = direction * -(gap + CueData.SpriteSize.X * FilmTable.Scale / 2);
        stick.Rect.AnchoredPosition = place;
        shadow.Rect.AnchoredPosition = place + CueShadow.Offset * BallMotions.Radius * FilmTable.Scale;
    }

    /// <summary>How far it is drawn back: 1 is all the way.</summary>
    private static float GetDraw(float time)
    {
        var swing = FilmCourse.Stroke - HalfSwing;
        return time < swing
            ? Smooth((time - FilmCourse.Look) / (swing - FilmCourse.Look - 0.15f))
            : 1 - Smooth((time - swing) / (2 * HalfSwing));
    }

    private static float Smooth(float share)
    {
        var x = Math.Clamp(share, 0, 1);
        return x * x * (3 - 2 * x);
    }
}
