using System.Numerics;

namespace Rackmoor;

/// <summary>Shows where the cue ball will touch something, and where a ball that it meets will go.</summary>
public sealed class AimLine : SceneComponent
{
    private const float Radius = BallMotions.Radius;
    private const float LongestWay = 18;

    private readonly PracticeShot shot;
    private readonly LineRenderer way = Line(Color.White, 0.6f);
    private readonly LineRenderer cueBallWay = Line(Color.White.WithAlpha(0.8f), 0.48f);
    private readonly LineRenderer ballWay = Line(Color.Hex("#FFE36B"), 0.68f);
    private readonly SceneNode ghost = new("Ghost ball") { new SpriteRenderer { Picture = new GhostBall(), Size = new(2 * Radius), SortingOrder = TableOrder.Marks } };
    private readonly SceneNode arrow = new("Arrow") { new SpriteRenderer { Picture = AimArrow.Yellow, Size = new(2.8f, 3.2f), SortingOrder = TableOrder.Marks } };
    private readonly SceneNode lines;
    private readonly SceneNode ballLines;

    private AimLine(PracticeShot shot)
    {
        this.shot = shot;
        (way.DashLength, way.GapLength) = (2.8f, 1.6f);
        ballLines = new("Ball's way") { new SceneNode("Cue ball") { cueBallWay }, new SceneNode("Ball") { ballWay }, arrow };
        lines = new("Lines") { new SceneNode("Way") { way }, ghost, ballLines };
    }

    public static SceneNode Create(PracticeShot shot)
    {
        var line = new AimLine(shot);
        return new("Aim line") { line, line.lines };
    }

    protected override void OnLateUpdate()
    {
        lines.IsActive = shot.IsAiming && shot.CueBall.Exists();
        if (lines.IsActive && FindFirstHit(shot.CueBall!) is { } hit)
        {
            Show(shot.CueBall!.Position, hit);
        }
    }

    private static LineRenderer Line(Color color, float width) =>
        new() { StartWidth = width, EndWidth = width, Cap = LineCap.Round, Colors = color, SortingOrder = TableOrder.Marks };

    private CastHit? FindFirstHit(Ball cueBall)
    {
        Span<CastHit> hits = new CastHit[2];
        var count = Application.Casts.Circle(
            cueBall.Position, Radius, shot.Direction, hits, layerMask: TableLayers.BallMask | TableLayers.CushionMask);
        foreach (var hit in hits[..count])
        {
            if (hit.Node != cueBall.Node)
            {
                return hit;
            }
        }

        return null;
    }

    private void Show(Vector2 from, CastHit hit)
    {
        var contact = hit.Point + hit.Normal * Radius;
        ghost.Transform.Position = new(contact, 0);
        var length = Vector2.Distance(from, contact);
        var start = Math.Min(1.3f * Radius, length);
        way.SetPoints(new(from + shot.Direction * start, 0), new(from + shot.Direction * Math.Max(start, length - 1.1f * Radius), 0));
        way.Enabled = length > 3 * Radius;

        var ball = hit.Node.GetComponent<Ball>();
        ballLines.IsActive = ball is not null;
        if (ball is not null)
        {
            ShowBallWays(contact, ball.Position);
        }
    }

    /// <summary>A full hit sends the ball far and stops the cue ball; a thin one does the reverse.</summary>
    private void ShowBallWays(Vector2 contact, Vector2 ball)
    {
        var towards = Vector2.Normalize(ball - contact);
        var fullness = Vector2.Dot(towards, shot.Direction);
        var end = ball + towards * (1.3f * Radius + LongestWay * fullness);
        ballWay.SetPoints(new(ball + towards * (1.3f * Radius), 0), new(end, 0));
        arrow.Transform.Position = new(end + towards * 0.8f, 0);
        arrow.Transform.LocalAngle = float.RadiansToDegrees(MathF.Atan2(towards.Y, towards.X));

        var aside = shot.Direction - towards * fullness;
        cueBallWay.Enabled = aside.Length() > 0.05f;
        if (cueBallWay.Enabled)
        {
            var direction = Vector2.Normalize(aside);
            cueBallWay.SetPoints(new(contact + direction * Radius, 0), new(contact + direction * (Radius + LongestWay * aside.Length()), 0));
        }
    }
}
