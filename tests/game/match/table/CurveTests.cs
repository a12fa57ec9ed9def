/*
 * Checks that Curve.Smooth rounds an outline of many shallow corners without moving it far from
 * its edges, and leaves sharp corners alone.
 */
using System.Numerics;
using Rackmoor;
using static Rackmoor.Geometry.Math;

namespace Tests.Game.Match;

public sealed class CurveTests
{
    [Fact]
    public void AnOvalLooksRoundWhereTheBallsBounceAndATriangleKeepsItsCorners()
    {
        Vector2[] oval = [.. Enumerable.Range(0, 28).Select(i => MathF.SinCos(MathF.Tau * i / 28)).Select(at => new Vector2(127 * at.Cos, 63.5f * at.Sin))];
        var round = Curve.Smooth(oval);
        for (var i = 0; i < round.Length; i++)
        {
            var (point, next, last) = (round[i], round[(i + 1) % round.Length], round[(i + 2) % round.Length]);
            // A dot product above 0.99 allows a turn of about 8 degrees, while the 28 corners of
            // the oval turn by about 13 on average.
            Assert.True(Vector2.Dot(Vector2.Normalize(next - point), Vector2.Normalize(last - next)) > 0.99f, $"There is a corner at {next}.");
            Assert.InRange(oval.Select((corner, k) => DistancePointToLine(corner, oval[(k + 1) % oval.Length], point, out _)).Min(), 0, BallMotions.Radius / 6);
        }

        Vector2[] triangle = [new(0, 50), new(60, -50), new(-60, -50)];
        Assert.Equal(triangle, Curve.Smooth(triangle));
    }
}
