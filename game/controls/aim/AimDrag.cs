using System.Numerics;
using Angles = Rackmoor.Geometry.Math;

namespace Rackmoor;

/// <summary>
/// Turns the way of a drag into a turn of the aim. The pointer leads the aim round the cue ball: finely where the aim is
/// critical, and steadily where the pointer moves straight at the ball, so that its angle alone would jump.
/// </summary>
public sealed class AimDrag
{
    private const float AngleSpeedModifierNeutralDistance = 100;
    private const float AngleSpeedModifierNeutralLength = 90;
    private const float MaxAngleSpeedModifierDistance = 284;
    private const float AngleSpeedModifierSmallerDistances = 2;
    private const float AngleSpeedModifierLargerDistances = 0.5f;
    private const float AngleSpeedOnBallMultiplier = 0.3f;
    private const float NeutralStart = AngleSpeedModifierNeutralDistance - AngleSpeedModifierNeutralLength / 2;
    private const float NeutralEnd = AngleSpeedModifierNeutralDistance + AngleSpeedModifierNeutralLength / 2;

    private const int InputDirectionTotalSamplingAmount = 7;

    // A pointer that rested and then jumps was set down anew.
    private const float LargestFirstTurn = 0.005f;

    private readonly AimTube tube = new();
    private readonly List<float> previousInputDirectionSamplingList = [];
    private float previousAngle;
    private float previousDirection;
    private bool filteredFirstInput;
    private int touchesWith0AngleDistance;

    /// <summary>Forgets where the pointer was heading.</summary>
    public void Reset()
    {
        tube.Reset();
        previousInputDirectionSamplingList.Clear();
    }

    /// <summary>The pointer starts to lead the aim from here.</summary>
    /// <param name="point">Seen from the cue ball.</param>
    public void Start(Vector2 point)
    {
        previousAngle = Angles.ClampAngle(Angles.CalculateAngle(point));
        (filteredFirstInput, touchesWith0AngleDistance) = (false, 0);
    }

    /// <summary>How far the aim turns when the pointer moves, in radians.</summary>
    /// <param name="from">Where the pointer was, seen from the cue ball.</param>
    /// <param name="to">Where it is now.</param>
    /// <param name="lineLength">Of the aim line: from the cue ball to what it will touch.</param>
    /// <param name="isOnBall">It will touch a ball.</param>
    public float Move(Vector2 from, Vector2 to, float lineLength, bool isOnBall)
    {
        var wasInTube = tube.IsEntered;
        tube.Follow(from, to, previousDirection);
        var angle = Angles.CalculateAngle(to - tube.Pivot);
        if (tube.IsEntered != wasInTube)
        {
            // Seen from another point, the pointer did not turn.
            previousAngle = angle;
            if (tube.IsEntered)
            {
                return 0;
            }
        }

        var turn = Filter(Angles.CalculateAngleDistance(previousAngle, angle));
        previousAngle = angle;
        if (!tube.IsEntered)
        {
            Vote(turn);
        }

        return turn * GetSpeed(lineLength) * (isOnBall ? AngleSpeedOnBallMultiplier : 1);
    }

    private static float GetSpeed(float lineLength) => lineLength switch
    {
        > NeutralEnd => float.Lerp(
            1, AngleSpeedModifierLargerDistances, Math.Min((lineLength - NeutralEnd) / (MaxAngleSpeedModifierDistance - NeutralEnd), 1)),
        < NeutralStart => float.Lerp(1, AngleSpeedModifierSmallerDistances, Math.Min((NeutralStart - lineLength) / NeutralStart, 1)),
        _ => 1,
    };

    private float Filter(float turn)
    {
        if (turn.IsAbout(0))
        {
            touchesWith0AngleDistance++;
        }

        if (filteredFirstInput || MathF.Abs(turn) <= LargestFirstTurn || touchesWith0AngleDistance < 2)
        {
            return turn;
        }

        filteredFirstInput = true;
        return 0;
    }

    /// <summary>Which way round the player turns, by most of the last steps.</summary>
    private void Vote(float turn)
    {
        if (previousInputDirectionSamplingList.Count == InputDirectionTotalSamplingAmount)
        {
            previousInputDirectionSamplingList.RemoveAt(0);
        }

        previousInputDirectionSamplingList.Add(turn > 0 ? 1 : -1);
        if (previousInputDirectionSamplingList.Count == InputDirectionTotalSamplingAmount)
        {
            previousDirection = previousInputDirectionSamplingList.Sum() >= 0 ? 1 : -1;
        }
    }
}
