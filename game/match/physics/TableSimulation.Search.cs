/*
 * Finds what happens next within the rest of a step, for Step to move the balls there and
 * HandleCollision to resolve it. One candidate is handed by reference through the searches for
 * balls, corners and cushions; an earlier hit replaces it and so shortens the horizon of the
 * searches after it. Searching also changes the table: pockets pull balls, catch them and let them
 * go, scaled by the time still in the candidate.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>The search for the first collision. Of equal times the one found first wins.</summary>
public sealed partial class TableSimulation
{
    private readonly Outlook outlook;

    private FoundCollision FindFirstCollision(float horizon)
    {
        // Begins as no collision at the horizon: if nothing earlier turns up, the balls move on
        // for the whole rest.
        var first = new FoundCollision(horizon);
        outlook.Refresh();
        for (var i = outlook.NextBusy(0); i < Balls.Count; i = outlook.NextBusy(i + 1))
        {
            if (Balls.phases[i] == BallPhase.InPlay)
            {
                // Balls go before the table because a pocket's pull lasts for first.Time, which a
                // hit between balls may shorten.
                FindFirstBallCollision(i, ref first);
                if (outlook.IsWandering(i))
                {
                    FindTable(i, ref first);
                }
            }
            else if (Balls.phases[i] == BallPhase.InPocket)
            {
                // The pull alters the velocity that the cushion search then reads.
                var isGone = RollInPocket(i, first.Time);
                FindCushionCollision(i, ref first);
                if (isGone)
                {
                    RemoveBall(i);
                }
            }
        }

        return first;
    }

    private void FindFirstBallCollision(int ball, ref FoundCollision first)
    {
        var (position, velocity) = (Balls.GetPosition(ball), Balls.GetVelocity(ball));
        // A bit for each partner, lowest first; left - 1 clears the one just done: 10100 gives
        // ball 2, then 10000 gives ball 4.
        for (var left = outlook.GetPartners(ball); left != 0; left &= left - 1)
        {
            var i = BitOperations.TrailingZeroCount(left);
            // Caught balls meet cushions only, no other balls.
            if (Balls.phases[i] != BallPhase.InPlay)
            {
                continue;
            }

            var relative = Balls.GetVelocity(i) - velocity;
            var time = ContactTime.CalculateCollisionTime(Balls.GetPosition(i) - position, relative, first.Time);
            if (time < first.Time)
            {
                first = new(time, CollisionKind.Balls, ball, i, relative.Length());
            }
        }
    }

    private void FindTable(int ball, ref FoundCollision first)
    {
        var clearance = Table.Map.GetClearance(Balls.x[ball], Balls.y[ball]);
        var way = Balls.GetVelocity(ball) * first.Time;
        // The first test keeps a negative margin from being squared into room: -3 would pass for
        // 3.
        if (clearance > Outlook.Slack && way.LengthSquared() < (clearance - Outlook.Slack) * (clearance - Outlook.Slack))
        {
            return;
        }

        // Comes first, since a pull or a catch changes the velocity and phase that the cushion
        // search goes by.
        FindFirstPocketCollision(ball, first.Time);
        FindCushionCollision(ball, ref first);
    }

    private void FindCushionCollision(int ball, ref FoundCollision first)
    {
        if (!Balls[ball].IsMoving)
        {
            return;
        }

        var (position, velocity) = (Balls.GetPosition(ball), Balls.GetVelocity(ball));
        var isCaught = Balls.phases[ball] != BallPhase.InPlay;
        // Near lists reach only StepReach, 4 cm. Over a full step of 0.005 s that is 800 cm/s; a
        // shot at 685 covers about 3.4 cm. Faster balls are tested against all pieces.
        var isFast = velocity.Length() * first.Time > CushionMap.StepReach;
        foreach (var i in isFast ? Table.Map.GetAll() : Table.Map.GetNear(position.X, position.Y))
        {
            ref readonly var piece = ref Table.Map.Pieces[i];
            var time = piece.GetSegmentTime(position, velocity, first.Time, isCaught);
            if (time < first.Time)
            {
                first = new(time, CollisionKind.Cushion, ball, i, velocity.Length());
            }

            time = piece.GetCornerTime(position, velocity, first.Time, isCaught);
            if (time < first.Time)
            {
                first = new(time, CollisionKind.Corner, ball, i, velocity.Length());
            }
        }
    }
}
