namespace Rackmoor;

/// <summary>The search for the first collision. Of equal times the one found first wins.</summary>
public sealed partial class TableSimulation
{
    private readonly CushionPiece[] pieces;

    private FoundCollision FindFirstCollision(float horizon)
    {
        var first = new FoundCollision(horizon);
        for (var i = 0; i < Balls.Count; i++)
        {
            var phase = Balls.phases[i];
            if (phase == BallPhase.Off)
            {
                continue;
            }

            var isGone = false;
            if (phase == BallPhase.InPlay)
            {
                FindBall(i, ref first);
                MeetPockets(i, first.Time);
            }
            else
            {
                isGone = RollInPocket(i, first.Time);
            }

            FindCushion(i, ref first);
            if (isGone)
            {
                RemoveBall(i);
            }
        }

        return first;
    }

    private void FindBall(int ball, ref FoundCollision first)
    {
        var (position, velocity) = (Balls.GetPosition(ball), Balls.GetVelocity(ball));
        for (var i = ball + 1; i < Balls.Count; i++)
        {
            if (Balls.phases[i] != BallPhase.InPlay)
            {
                continue;
            }

            var relative = Balls.GetVelocity(i) - velocity;
            var time = ContactTime.OfBalls(Balls.GetPosition(i) - position, relative);
            if (time < first.Time)
            {
                first = new(time, CollisionKind.Balls, ball, i, relative.Length());
            }
        }
    }

    private void FindCushion(int ball, ref FoundCollision first)
    {
        var (position, velocity) = (Balls.GetPosition(ball), Balls.GetVelocity(ball));
        var isCaught = Balls.phases[ball] != BallPhase.InPlay;
        if (!Balls[ball].IsMoving)
        {
            return;
        }

        for (var i = 0; i < pieces.Length; i++)
        {
            var time = pieces[i].GetSegmentTime(position, velocity, first.Time, isCaught);
            if (time < first.Time)
            {
                first = new(time, CollisionKind.Cushion, ball, i, velocity.Length());
            }

            time = pieces[i].GetCornerTime(position, velocity, isCaught);
            if (time < first.Time)
            {
                first = new(time, CollisionKind.Corner, ball, i, velocity.Length());
            }
        }
    }
}
