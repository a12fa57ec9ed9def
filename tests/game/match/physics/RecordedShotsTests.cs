/*
 * Guards two properties of whole shots on the standard table: where the balls end, and that
 * playing allocates no memory. The first test plays its list on one table, each shot starting from
 * where the last one left the balls, and folds the positions into one number. A change in an early
 * shot therefore carries through to all that follow.
 */
using Rackmoor;

namespace Tests.Game.Match;

/// <summary>The same shots end the same on every machine. A change of this number changes how the game feels.</summary>
public sealed class RecordedShotsTests
{
    private static readonly (float Force, float Degrees, float SideSpin, float Follow)[] Shots =
    [
        (1, 0.3f, 0, 0), (0.7f, 12, 0.3f, 0), (0.4f, 200, 0, -0.6f), (0.9f, 97, -0.5f, 0.5f),
        (0.25f, 310, 0, 0), (1, 45, 0.69f, 0), (0.6f, 181, 0, 0.69f), (0.8f, 263, -0.2f, -0.69f),
        (0.5f, 77, 0.1f, 0.1f), (1, 140, 0, 0), (0.3f, 350, -0.69f, 0), (0.95f, 222, 0.4f, -0.4f),
    ];

    [Fact]
    public void ADozenShotsEndWhereTheyAlwaysDid()
    {
        var table = StandardTable.Rack();
        var placement = new BallPlacement(table.Table, table.Balls);
        var hash = 14695981039346656037UL;
        foreach (var (force, degrees, sideSpin, follow) in Shots)
        {
            if (table.Balls[0].Phase == BallPhase.Off)
            {
                placement.RespotBall(0, new(-63.5f, 0), RespotRule.FindBestFit);
            }

            table.Shoot(force, degrees, new(sideSpin, follow));
            table.PlayOut();
            // Balls that are off the table are hashed too, so their last positions matter as well.
            for (var i = 0; i < table.Balls.Count; i++)
            {
                Add(table.Balls[i].Position.X);
                Add(table.Balls[i].Position.Y);
            }
        }

        Assert.Equal("d0500062a422cf18", $"{hash:x16}");

        // Takes the raw bits, so the smallest difference shows; multiplying after each number
        // makes the order count.
        void Add(float number) => hash = (hash ^ BitConverter.SingleToUInt32Bits(number)) * 1099511628211UL;
    }

    [Fact]
    public void AShotMakesNoGarbage()
    {
        var table = StandardTable.Rack();
        table.Step();
        var rehearsal = table.Copy(); // where a ball comes for the first time, the table is surveyed
        rehearsal.Shoot(1, 0);
        rehearsal.PlayOut();
        // This counter only grows, so a collection in between cannot hide an allocation.
        var before = GC.GetAllocatedBytesForCurrentThread();

        table.Shoot(1, 0);
        table.PlayOut();

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
