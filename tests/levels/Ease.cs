using System.Numerics;

namespace Rackmoor.Levels;

/// <summary>How easy a pot is: from 0 to 1 for a ball that lies before its pocket.</summary>
internal static class Ease
{
    public static float Of(float difficulty) => MathF.Exp(-difficulty / 15000);

    /// <summary>Of the easiest pot on a table that is no longer, or not yet, the one in play; 1 without a ball to pot.</summary>
    public static float OfNext(TableSimulation table, int cueBall, int[] targets) => targets.Length == 0 ? 1 : targets
        .SelectMany(ball => table.Table.Pockets.Select(pocket => Of(table, cueBall, ball, pocket)))
        .Max();

    private static float Of(TableSimulation table, int cueBall, int ball, Pocket pocket)
    {
        var (from, at) = (table.Balls[cueBall].Position, table.Balls[ball].Position);
        return Pot.Measure(from, at, pocket) is { } pot && IsFree(at, pocket.GetDefaultAimPosition() - at) && IsFree(from, pot.Contact - from) ? Of(pot.Difficulty) : 0;

        bool IsFree(Vector2 start, Vector2 way)
        {
            for (var i = 0; i < table.Balls.Count; i++)
            {
                if (i != cueBall && i != ball && table.Balls[i].Phase == BallPhase.InPlay && Distance(table.Balls[i].Position - start, way) < 1.9f * BallMotions.Radius)
                {
                    return false;
                }
            }

            return true;
        }
    }

    private static float Distance(Vector2 to, Vector2 way) =>
        Vector2.Distance(to, Math.Clamp(Vector2.Dot(to, way) / way.LengthSquared(), 0, 1) * way);
}
