/*
 * For each ball in turn, FindCushion looks for a cushion close by, and FindPocket then sends a
 * ball-sized circle along that cushion, on the side away from the cue ball. The last pocket met
 * before the next cushion is the choice, unless another target ball lies among the hits. The first
 * ball that gets a pocket ends the search. Angle thresholds and the free path to the cue ball are
 * not asked about.
 */
using System.Collections.Immutable;
using System.Numerics;

namespace Rackmoor;

/// <summary>A ball that can run along the cushion beside it, away from the cue ball, into a pocket.</summary>
public sealed class GetPocketIfBallIsNearToCushion : TargetPocketResolverBase
{
    private const float NearCushion = 15;
    private const float SearchLength = 500;

    /// <summary>
    /// Checked in this order, and the first hit counts: a ball in a corner, near two cushions, is
    /// only tried along the one found first.
    /// </summary>
    private static readonly ImmutableArray<Vector2> DirectionsToCheck = [new(0, 1), new(1, 0), new(0, -1), new(-1, 0)];

    /// <summary>
    /// Reused by each cast, so a span over it holds good only until the next one. It takes 32 hits
    /// at most.
    /// </summary>
    private readonly CastHit[] hitsResult = new CastHit[32];

    public override bool IsConvenientResolver => true;

    protected override Choice? Choose(IReadOnlyList<TargetPocketData> data)
    {
        foreach (var (ball, _, _) in data)
        {
            AddLogInfo($"=> Checking if {NameOf(ball)} is close to cushion \n");
            var cushion = FindCushion(ball);
            AddLogInfo($"Ball is close to a cushion: {(cushion is null ? "FALSE" : "TRUE")} \n\n");
            if (cushion is { } hit && FindPocket(ball, hit) is { } pocket)
            {
                return LogResult(new(ball, pocket));
            }
        }

        return LogResult(null);
    }

    private static CastHit? FindCushion(Ball ball)
    {
        foreach (var direction in DirectionsToCheck)
        {
            if (Application.Casts.Ray(ball.Position, direction, NearCushion, TargetPocket.CushionPhysicsLayer) is { } hit)
            {
                return hit;
            }
        }

        return null;
    }

    private VisualPocket? FindPocket(Ball ball, CastHit cushion)
    {
        var direction = DirectionAlong(cushion.Normal, TargetPocket.CueBall.Position, ball.Position);
        AddLogInfo("=> Checking for Pockets \n");
        AddLogInfo($"Checking in direction {direction} \n");
        // One radius off the cushion, where the middle of a ball that touches it would run. The
        // circle starts there even if the ball itself lies a little further out.
        var start = cushion.Point + cushion.Normal * TargetPocket.BallRadius;
        // The cast returns how many hits it wrote; the span cuts off what earlier casts left
        // behind them.
        var hits = hitsResult.AsSpan(0, Application.Casts.Circle(start, TargetPocket.BallRadius, direction, hitsResult, SearchLength, TargetPocket.PhysicsLayerMask));
        if (hits.IsEmpty)
        {
            AddLogInfo($"Didn't find any Pocket in direction {direction} \n");
            return null;
        }

        LogObjects(hits);
        if (FindBallInPath(hits, ball) is { } other)
        {
            AddLogInfo($"The {NameOf(other)} is in path, can't reach a pocket \n");
            return null;
        }

        AddLogInfo("Don't have any ball in path checking available pockets... \n\n");
        var pocket = LastPocketBeforeCushion(hits);
        AddLogInfo(pocket is null ? "Can't find any pocket. \n\n" : $"Select the {NameOf(pocket)} pocket \n\n");
        return pocket;
    }

    /// <summary>Away from the cue ball; down or left when that lies straight before the cushion.</summary>
    private static Vector2 DirectionAlong(Vector2 normal, Vector2 cueBall, Vector2 ball)
    {
        // The normal turned by a quarter. For a normal of (0, -1) this is (1, 0); for (0, 1) it is
        // (-1, 0), which the next line turns round to (1, 0). With the cue ball at x = 0 and the
        // ball at x = 50 the product is 50, so the way goes right; with both at the same x it is
        // 0, and the way goes left.
        var along = new Vector2(-normal.Y, normal.X);
        var upOrRight = along.X + along.Y > 0 ? along : -along;
        return Vector2.Dot(upOrRight, ball - cueBall) > 0 ? upOrRight : -upOrRight;
    }

    private static Ball? FindBallInPath(ReadOnlySpan<CastHit> hits, Ball current)
    {
        foreach (var hit in hits)
        {
            // The ball itself is left out, as the circle starts beside it and may hit it. Hits
            // behind the cushion are looked at too.
            if (Array.Find(TargetPocket.TargetBalls, ball => ball != current && ball.Node == hit.Node) is { } other)
            {
                return other;
            }
        }

        return null;
    }

    private static VisualPocket? LastPocketBeforeCushion(ReadOnlySpan<CastHit> hits)
    {
        VisualPocket? last = null;
        foreach (var hit in hits)
        {
            // Relies on hits that come in order along the way: what follows the first cushion
            // cannot be reached.
            if (TargetPocket.CushionPhysicsLayer.IsInLayerMask(hit.Layer))
            {
                break;
            }

            // A hit that is no pocket keeps the one found before, and a further pocket replaces a
            // nearer one.
            last = Array.Find(TargetPocket.CurrentPockets, pocket => pocket.Node == hit.Node) ?? last;
        }

        return last;
    }

    private void LogObjects(ReadOnlySpan<CastHit> hits)
    {
        AddLogInfo("\nObjects found in cushion path:\n");
        foreach (var hit in hits)
        {
            AddLogInfo($"{NameOf(hit.Node)}\n");
            if (TargetPocket.CushionPhysicsLayer.IsInLayerMask(hit.Layer))
            {
                break;
            }
        }
    }
}
