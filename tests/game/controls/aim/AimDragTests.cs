using System.Numerics;
using Rackmoor;

namespace Tests.Game.Controls;

/// <summary>The pointer leads the aim round a cue ball at (0, 0).</summary>
public sealed class AimDragTests
{
    private const float Step = 0.02f;

    private readonly AimDrag drag = new();

    /// <summary>The nearer the first touch, the faster; on a ball it is fine work.</summary>
    [Theory]
    [InlineData(100, false, 1)]
    [InlineData(20, false, 1 + 35 / 55f)]
    [InlineData(0, false, 2)]
    [InlineData(200, false, 1 - 0.5f * 55 / 139)]
    [InlineData(300, false, 0.5f)]
    [InlineData(100, true, 0.3f)]
    public void TheAimTurnsAsFastAsItsLineAllows(float lineLength, bool isOnBall, float speed)
    {
        drag.Start(At(1));
        Assert.Equal(Step * speed, drag.Move(At(1), At(1 + Step), lineLength, isOnBall), 0.0001f);
        Assert.Equal(-Step * speed, drag.Move(At(1 + Step), At(1), lineLength, isOnBall), 0.0001f);
    }

    [Fact]
    public void AJumpAfterARestCountsOnlyTheSecondTime()
    {
        drag.Start(At(0));
        drag.Move(At(0), At(0), 100, false);
        drag.Move(At(0), At(0), 100, false);
        Assert.Equal(0, drag.Move(At(0), At(0.3f), 100, false));
        Assert.Equal(0.3f, drag.Move(At(0.3f), At(0.6f), 100, false), 0.0001f);

        drag.Start(At(0));
        Assert.Equal(0.3f, drag.Move(At(0), At(0.3f), 100, false), 0.0001f);
    }

    [Theory]
    [InlineData(-4)]
    [InlineData(4)]
    public void AStraightWayAtTheBallTurnsTheAimSteadilyThroughIt(float step)
    {
        var from = new Vector2(step < 0 ? 100 : 40, 1);
        drag.Start(from);
        var turns = new List<float>();
        for (var i = 0; i < 14; i++)
        {
            var to = from + new Vector2(step, 0);
            turns.Add(drag.Move(from, to, 100, false));
            from = to;
        }

        // Seven places tell the direction; the step that tells it turns nothing.
        Assert.Equal(0, turns[5]);
        Assert.All(turns[..5], turn => Assert.InRange(MathF.Abs(turn), 0, 0.005f));
        Assert.All(turns[6..], turn => Assert.InRange(MathF.Abs(turn), 0.015f, 0.07f));
        Assert.Single(turns[6..].Select(MathF.Sign).Distinct());

        // Aside from that way the ball counts again, without a jump.
        Assert.Equal(0, drag.Move(from, from + new Vector2(0, 20), 100, false));
        var aside = drag.Move(from + new Vector2(0, 20), from + new Vector2(0, 22), 100, false);
        Assert.Equal(MathF.Atan2(from.Y + 22, from.X) - MathF.Atan2(from.Y + 20, from.X), aside, 0.0001f);
    }

    [Fact]
    public void SoNearTheBallNoWayIsStraight()
    {
        var from = new Vector2(9, 1);
        drag.Start(from);
        for (var i = 0; i < 20; i++)
        {
            var to = from - new Vector2(0.4f, 0);
            Assert.Equal(MathF.Atan2(to.Y, to.X) - MathF.Atan2(from.Y, from.X), drag.Move(from, to, 100, false), 0.0001f);
            from = to;
        }
    }

    private static Vector2 At(float angle) => 70 * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
}
