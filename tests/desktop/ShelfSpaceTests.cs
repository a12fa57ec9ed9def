/*
 * Puts a packer of rectangles through thousands of random takes and frees, and keeps its own list
 * of what is taken to check each answer against.
 */
using Microsoft.Xna.Framework;

namespace Tests.Desktop;

public sealed class ShelfSpaceTests
{
    [Fact]
    public void RectanglesThatComeAndGoNeverOverlapAndTheirRoomIsUsedAgain()
    {
        const int Size = 512;
        // The fixed seed repeats the same sizes and frees in each run.
        var random = new Random(7);
        var space = new ShelfSpace(Size);
        var taken = new List<Rectangle>();
        var refused = 0;
        for (var i = 0; i < 5000; i++)
        {
            if (taken.Count > 60)
            {
                var old = taken[random.Next(taken.Count)];
                // Removal goes by value, which is unambiguous because rectangles in the list never
                // overlap.
                taken.Remove(old);
                space.Free(old.X, old.Y);
            }

            var (width, height) = (random.Next(1, 90), random.Next(1, 50));
            if (space.Take(width, height) is not var (x, y))
            {
                refused++;
                continue;
            }

            var area = new Rectangle(x, y, width, height);
            Assert.True(new Rectangle(0, 0, Size, Size).Contains(area));
            Assert.DoesNotContain(taken, other => other.Intersects(area));
            taken.Add(area);
        }

        // The taken ones fill a third of the square on average.
        Assert.InRange(refused, 0, 50);
        taken.ForEach(area => space.Free(area.X, area.Y));
        // Only if the freed pieces join up again does one rectangle as large as the square fit.
        Assert.Equal((0, 0), space.Take(Size, Size));
    }
}
