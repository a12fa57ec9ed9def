/*
 * Sets a ball down at rest and settles conflicts with the balls already there. RespotBall places
 * it first, then hands each ball it touches to MakeRoom, which follows the rule and may call
 * RespotBall again until nothing touches or the rule accepts it. FindClosestFit doesn't move
 * anything: it gathers likely places around the wanted one, balls, pockets and cushions, and picks
 * the nearest legal one.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Puts balls on the table by hand, where there is room for them.</summary>
public sealed partial class BallPlacement(TableModel table, BallMotions balls)
{
    private const float Radius = BallMotions.Radius;
    /// <summary>
    /// Added to distances so that rounding doesn't leave a newly placed ball touching its
    /// neighbour.
    /// </summary>
    private const float Clearance = 1e-4f;

    /// <summary>A ball was put somewhere, at rest and in play.</summary>
    public event Action<int>? Spotted;

    public void RespotBall(int ball, Vector2 position, RespotRule rule)
    {
        if (rule is RespotRule.FindBestFit or RespotRule.FindBestFitConsiderBorder)
        {
            position = FindClosestFit(ball, rule == RespotRule.FindBestFitConsiderBorder, position);
        }

        var motion = balls[ball];
        motion.Stop();
        (motion.Position, motion.Phase, motion.PocketOwner) = (position, BallPhase.InPlay, null);
        // Raised before room is made, so one call can raise it several times, for this ball or for
        // one that had to give way.
        Spotted?.Invoke(ball);
        for (var i = 0; i < balls.Count && rule != RespotRule.AcceptCollision; i++)
        {
            // The motion reads the arrays afresh, so after MakeRoom has moved this ball, the
            // remaining ones are checked against its new place.
            if (i != ball && IsTouching(i, motion.Position))
            {
                MakeRoom(ball, i, position, rule);
            }
        }
    }

    /// <summary>The free place nearest to the wanted one, or where the ball is when there is none.</summary>
    /// <param name="considerBorder">When the wanted place is beyond a cushion, look around the ball.</param>
    public Vector2 FindClosestFit(int ball, bool considerBorder, Vector2 position)
    {
        if (IsLegalSpot(ball, position))
        {
            return position;
        }

        var current = balls.GetPosition(ball);
        var isOutside = considerBorder && !IsBallInBounds(position, Radius);
        var centre = isOutside ? current : position;
        var candidates = new List<Vector2> { centre };
        if (isOutside)
        {
            AddBorderPoints(position, current, candidates);
        }

        // The rings hold places just clear of something: next to the centre, touching distance
        // from each ball in play, and the rim of nearby pockets. The result is the best of these
        // candidates, not of all places on the table.
        AddRing(centre, Radius, candidates);
        for (var i = 0; i < balls.Count; i++)
        {
            if (balls.phases[i] == BallPhase.InPlay)
            {
                AddRing(balls.GetPosition(i), 2 * Radius, candidates);
            }
        }

        foreach (var pocket in table.Pockets.Where(pocket => Vector2.Distance(pocket.Position, centre) < 4 * pocket.Radius))
        {
            AddRing(pocket.Position, Radius + pocket.Radius, candidates);
        }

        // Sorted by distance to the wanted place, even when the search centred on the ball.
        // Legality is tested one by one in that order and stops at the first success.
        return candidates
            .OrderBy(candidate => Vector2.DistanceSquared(position, candidate))
            .Where(candidate => IsLegalSpot(ball, candidate))
            .DefaultIfEmpty(current)
            .First();
    }

    private void MakeRoom(int ball, int other, Vector2 position, RespotRule rule)
    {
        switch (rule)
        {
            case RespotRule.RespotCollidingBall:
                // If the centre is taken as well, the ball sent there moves right until it is
                // free.
                RespotBall(other, Vector2.Zero, RespotRule.MoveRight);
                break;
            case RespotRule.MoveRight or RespotRule.MoveLeft:
                MoveAside(ball, balls.GetPosition(other), position, rule == RespotRule.MoveRight);
                break;
            default:
                // Reached when the first search ended in a place that still touches a ball.
                // AcceptCollision ends the repetition, whatever the second search finds.
                var free = FindClosestFit(ball, rule == RespotRule.FindBestFitConsiderBorder, position);
                RespotBall(ball, free, RespotRule.AcceptCollision);
                break;
        }
    }

    private void MoveAside(int ball, Vector2 other, Vector2 position, bool toRight)
    {
        // How far to go sideways, at the same height, until the centres are two radii apart: with
        // a height difference of 1.2 radii, the root of 4 - 1.44 gives 1.6 radii. Max guards the
        // root against a negative number.
        var aside = MathF.Sqrt(MathF.Max(0, 4 * Radius * Radius - MathF.Pow(other.Y - position.Y, 2))) + Clearance;
        var right = new Vector2(other.X + aside, position.Y);
        var left = new Vector2(other.X - aside, position.Y);
        // When the right side is out of bounds the rule turns into MoveLeft, which doesn't turn
        // back, so the ball can't swing between two sides.
        if (toRight && IsBallInBounds(right, Radius))
        {
            MoveTo(right, RespotRule.MoveRight);
        }
        else
        {
            // With no room on either side, the nearest free place has to do.
            MoveTo(left, IsBallInBounds(left, Radius) ? RespotRule.MoveLeft : RespotRule.FindBestFit);
        }

        void MoveTo(Vector2 next, RespotRule rule)
        {
            // Rounding can leave the two touching for ever.
            if (next != position)
            {
                RespotBall(ball, next, rule);
            }
        }
    }

    private void AddRing(Vector2 centre, float radius, List<Vector2> candidates)
    {
        const int Points = 20;
        for (var i = 0; i < Points; i++)
        {
            // Twenty points, 18 degrees apart. Those too near a cushion are dropped at once; balls
            // and pockets are checked later by IsLegalSpot.
            var point = centre + Geometry.Math.PointInCircle(Geometry.Math.ToRadians(i * 360f / Points), radius + Clearance);
            if (IsBallInBounds(point, Radius))
            {
                candidates.Add(point);
            }
        }
    }

    /// <summary>Two places beside the ball, along each cushion on its way.</summary>
    private void AddBorderPoints(Vector2 wanted, Vector2 current, List<Vector2> candidates)
    {
        table.CushionLines.VisitItemsInLine(wanted, current, (a, b) =>
        {
            if (Geometry.Math.AreLinesIntersecting(wanted, current, a, b, out var crossing))
            {
                // The crossing gives the cushion's direction, but the places lie one radius either
                // side of the ball's present position, so it can shift along the cushion that
                // holds it back.
                var along = Geometry.Math.Normalize(a - crossing) * Radius;
                candidates.Add(current + along);
                candidates.Add(current - along);
            }
        });
    }
}
