using System.Numerics;

namespace Rackmoor.Levels;

/// <summary>A straight way for a ball into a pocket, as one sees it on the table.</summary>
/// <param name="Contact">Where the cue ball has to be when it hits the ball.</param>
/// <param name="Difficulty">How much an error of the aim grows until the ball is at the pocket.</param>
/// <param name="Speed">How fast the cue ball should come.</param>
public sealed record Pot(Vector2 Contact, float Difficulty, float Speed)
{
    private const float Radius = BallMotions.Radius;

    // Rolling balls slow down by this much each second.
    private const float Friction = 11;

    private const uint Obstacles = TableLayers.BallMask | TableLayers.CushionMask;

    /// <summary>Null for one that is blocked or too thin.</summary>
    public static Pot? Find(Ball cueBall, Ball ball, Pocket pocket) =>
        Measure(cueBall.Position, ball.Position, pocket) is { } pot
        && IsFree(ball.Position, pocket.GetDefaultAimPosition() - ball.Position, ball)
        && IsFree(cueBall.Position, pot.Contact - cueBall.Position, cueBall, ball) ? pot : null;

    /// <summary>Null for one that is too thin, whatever lies in its way.</summary>
    public static Pot? Measure(Vector2 cueBall, Vector2 ball, Pocket pocket)
    {
        var toPocket = pocket.GetDefaultAimPosition() - ball;
        var direction = Vector2.Normalize(toPocket);
        var contact = ball - direction * 2 * Radius;
        var toContact = contact - cueBall;
        var fullness = Vector2.Dot(Vector2.Normalize(toContact), direction);
        var entry = Vector2.Dot(direction, Vector2.Normalize(pocket.AcceleratePosition - pocket.Position));
        if (fullness < 0.3f || entry < 0.6f)
        {
            return null;
        }

        // What is lost while a struck ball comes to roll is given on top.
        var ballSpeed = 1.4f * MathF.Sqrt(2 * Friction * (toPocket.Length() + 50));
        var speed = ballSpeed / fullness + MathF.Sqrt(2 * Friction * toContact.Length());
        return new(contact, toContact.Length() * toPocket.Length() / (fullness * entry * entry), speed);
    }

    private static bool IsFree(Vector2 from, Vector2 way, params ReadOnlySpan<Ball> ignored)
    {
        Span<CastHit> hits = new CastHit[4];
        var count = Application.Casts.Circle(from, 0.95f * Radius, way, hits, way.Length(), Obstacles);
        foreach (var hit in hits[..count])
        {
            if (hit.Node.GetComponent<Ball>() is not { } ball || !ignored.Contains(ball))
            {
                return false;
            }
        }

        return true;
    }
}
