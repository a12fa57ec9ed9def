using System.Numerics;
using Angles = Rackmoor.Geometry.Math;

namespace Rackmoor;

/// <summary>
/// Notices when the pointer moves straight at the cue ball or away from it. It then leads the aim round a point beside the
/// ball, as long as it stays on that line. All points are seen from the ball.
/// </summary>
internal sealed class AimTube
{
    private const float TubeWidth = 30;
    private const float TubeEntryAngle = 0.0872664600610733f;
    private const float TubeRotationReferenceOffset = 60;
    private const int DirectionOfBallTotalSamplingAmount = 7;

    /// <summary>So near the ball, the pointer has no direction to it.</summary>
    private const float NearestToBall = 10;

    /// <summary>Squared. Nearer samples are the same one.</summary>
    private const float NearestSamples = 1e-10f;

    private readonly List<Vector2> directionOfBallSamplingPointList = [];
    private Vector2 directionOfBallVector;

    public bool IsEntered { get; private set; }

    /// <summary>What the pointer turns round now: the ball, unless it is in the tube.</summary>
    public Vector2 Pivot { get; private set; }

    public static float DistanceFromPointToLine(Vector2 point, Vector2 lineOrigin, Vector2 lineDirection)
    {
        var (away, squared) = (point - lineOrigin, lineDirection.LengthSquared());
        return squared < float.Epsilon ? away.Length() : MathF.Abs(Geometry.Math.CalculateCrossProduct(lineDirection, away)) / MathF.Sqrt(squared);
    }

    public void Reset()
    {
        directionOfBallSamplingPointList.Clear();
        (IsEntered, Pivot) = (false, default);
    }

    /// <param name="from">Where the pointer was.</param>
    /// <param name="to">Where it is now.</param>
    /// <param name="turning">Which way round the player turned last; below 0 is clockwise.</param>
    public void Follow(Vector2 from, Vector2 to, float turning)
    {
        if (IsEntered)
        {
            if (DistanceFromPointToLine(to, default, directionOfBallVector) > TubeWidth / 2)
            {
                Reset();
            }
        }
        else if (to.LengthSquared() < NearestToBall * NearestToBall)
        {
            directionOfBallSamplingPointList.Clear();
        }
        else if (IsFull(from, to) && FindDirection() is { } isTowardsBall)
        {
            Enter(to, isClockwise: isTowardsBall == (turning >= 0));
        }
    }

    /// <summary>Takes the next sample; there must be enough of them to tell a direction.</summary>
    private bool IsFull(Vector2 from, Vector2 to)
    {
        var samples = directionOfBallSamplingPointList;
        if (samples.Count == 0)
        {
            samples.Add(from);
        }
        else if (samples.Count == DirectionOfBallTotalSamplingAmount)
        {
            samples.RemoveAt(0);
        }

        if (Vector2.DistanceSquared(samples[^1], to) >= NearestSamples)
        {
            samples.Add(to);
        }

        return samples.Count == DirectionOfBallTotalSamplingAmount;
    }

    /// <summary>True straight towards the ball, false straight away from it, null any other way.</summary>
    private bool? FindDirection()
    {
        var samples = directionOfBallSamplingPointList;
        var (motion, toBall) = (Vector2.Zero, Vector2.Zero);
        foreach (var sample in samples)
        {
            motion += (sample - samples[0]) / (samples.Count - 1);
            toBall -= sample / samples.Count;
        }

        var angle = MathF.Abs(MathF.Atan2(Geometry.Math.CalculateCrossProduct(motion, toBall), Vector2.Dot(motion, toBall)));
        return angle <= TubeEntryAngle ? true
            : angle >= MathF.PI - TubeEntryAngle ? false
            : null;
    }

    private void Enter(Vector2 pointer, bool isClockwise)
    {
        directionOfBallVector = Angles.Normalize(pointer);
        var side = isClockwise ? new Vector2(directionOfBallVector.Y, -directionOfBallVector.X) : new(-directionOfBallVector.Y, directionOfBallVector.X);
        (IsEntered, Pivot) = (true, TubeRotationReferenceOffset * side);
    }
}
