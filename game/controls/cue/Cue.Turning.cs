using System.Numerics;
using Angles = Rackmoor.Geometry.Math;

namespace Rackmoor;

/// <summary>Where the cue points. Angles grow counter-clockwise from the right.</summary>
public sealed partial class Cue
{
    private float targetRotation;
    private float targetRotationAnimationTime;

    /// <summary>In degrees, from 0 to below 360.</summary>
    public float CurrentCueAngle => CueVariables.Instance.currentCueAngle.Value;

    /// <summary>What the player's drags turn, in radians. The cue follows it.</summary>
    public float AimAngleTarget { get; set; }

    private Vector2 Direction => Angles.PointInCircle(Angles.ToRadians(Transform.LocalAngle), 1);

    /// <param name="degrees">The new aim.</param>
    /// <param name="animationTime">The seconds in which the cue gets there.</param>
    public void SetRotation(float degrees, float animationTime)
    {
        targetRotationAnimationTime = Math.Max(animationTime, 0);
        CueVariables.Instance.currentCueAngle.Value = (degrees % 360 + 360) % 360;
    }

    /// <summary>Aims at a place on the table, at once.</summary>
    public void LookAt(Vector2 position) => SetRotation(GetAngleTo(position), 0);

    private float GetAngleTo(Vector2 position) => float.RadiansToDegrees(Angles.CalculateAngle(position - Transform.Position.AsVector2()));

    private void OnCueAngleSet(float degrees)
    {
        targetRotation = degrees;
        if (targetRotationAnimationTime == 0)
        {
            TurnTo(degrees);
            AimAngleTarget = Angles.ToRadians(degrees);
        }
    }

    /// <summary>Turns on towards the new aim, the shorter way round.</summary>
    private void Turn()
    {
        var seconds = Application.Time.DeltaTime;
        if (targetRotationAnimationTime > seconds)
        {
            var way = MathF.IEEERemainder(targetRotation - Transform.LocalAngle, 360);
            TurnTo(Transform.LocalAngle + way * seconds / targetRotationAnimationTime);
            targetRotationAnimationTime -= seconds;
        }
        else if (targetRotationAnimationTime > 0)
        {
            targetRotationAnimationTime = 0;
            TurnTo(targetRotation);
        }
        else if (IsBoosted)
        {
            // Its lines grow.
            guideline.OnCueMoved(Direction);
        }
    }

    private void TurnTo(float degrees)
    {
        Transform.LocalAngle = degrees;
        guideline.OnCueMoved(Direction);
    }
}
