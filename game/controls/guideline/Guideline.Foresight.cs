using System.Numerics;
using Rackmoor;
using Geometry = Rackmoor.Geometry.Math;

namespace Korvelin.Rackmoor.InGame;

/// <summary>What the cue ball will touch, and which ways the balls go from there.</summary>
public sealed partial class Guideline
{
    public const float MaxModifierDistance = 250;
    public const float MinNewExtensionLineLength = 16.5f;
    public const float MinClassicExtensionLineLength = 0.01f;

    private const float CueBallPower = 1;
    private const float HitBallPower = 3;

    public float hitBallGuidelineMultiplier = 1.3f;

    // One of the two may be the cue ball itself.
    private readonly CastHit[] hits = new CastHit[2];

    /// <summary>The struck ball leaves along the line of both centres, the cue ball square to it.</summary>
    /// <param name="hitPlaneNormal">From the struck ball to the cue ball, of length 1.</param>
    /// <param name="ballDirection">Of the cue ball, of length 1.</param>
    internal static void CalculateDirectionsAfterCollision(Vector2 hitPlaneNormal, Vector2 ballDirection, out Vector2 cueBallDirection, out Vector2 hitBallDirection)
    {
        hitBallDirection = Vector2.Dot(hitPlaneNormal, ballDirection) * hitPlaneNormal;
        cueBallDirection = ballDirection - hitBallDirection;
    }

    private CastHit? GetFirstCollision(Ball cueBall, Vector2 direction)
    {
        var count = Application.Casts.Circle(cueBall.Position, cueBall.Radius, direction, hits, layerMask: TableLayers.BallMask | TableLayers.CushionMask);
        foreach (var hit in hits.AsSpan(0, count))
        {
            if (hit.Node != cueBall.Node)
            {
                return hit;
            }
        }

        return null;
    }

    /// <summary>Lines end at the first cushion.</summary>
    private static Vector2 GetLineExtensionCushionCollision(Vector2 startPosition, Vector2 defaultPosition, Vector2 direction) =>
        Application.Casts.Ray(startPosition, direction, Vector2.Distance(startPosition, defaultPosition), TableLayers.CushionMask)?.Point ?? defaultPosition;

    private void Foresee(Ball cueBall, Vector2 direction, CastHit hit)
    {
        var pocket = FindPocketOnTheWay(cueBall, direction, hit.Distance);
        var touch = pocket ?? hit.Point + hit.Normal * cueBall.Radius;
        guidelineData.CueStartPosition = cueBall.Position;
        guidelineData.CueBallStartPosition = Vector2.Lerp(cueBall.Position, touch, guidelineData.GuidelineLengthAnimationMultiplier);
        guidelineData.HitBall = pocket is null ? hit.Node.GetComponent<Ball>() : null;
        controls.isAimingAtLegalBall.Value = guidelineData.HitBall is not null;
        if (guidelineData.HitBall is { } hitBall)
        {
            guidelineData.HitBallStartPosition = hitBall.Position;
            CalculateBallCollisionData(direction, hit);
        }
    }

    /// <summary>A cue ball that will fall into a pocket is shown in it, not on the wood behind.</summary>
    private static Vector2? FindPocketOnTheWay(Ball cueBall, Vector2 direction, float distance) =>
        Application.Casts.Ray(cueBall.Position, direction, distance, TableLayers.PocketMask) is { } hit
            ? cueBall.Position + direction * Vector2.Dot(hit.Node.Transform.Position.AsVector2() - cueBall.Position, direction)
            : null;

    private void CalculateBallCollisionData(Vector2 direction, CastHit hit)
    {
        CalculateDirectionsAfterCollision(hit.Normal, Geometry.Normalize(direction), out var cueBallDirection, out var hitBallDirection);
        var nearness = Math.Max(MaxModifierDistance - hit.Distance, 0) / MaxModifierDistance;
        var cue = CueVariables.Instance.currentCueData.Value!;
        var cueLine = CalculateLength(cueBallDirection, nearness, CueBallPower, cue.CalculatedAccuracyWithoutAimBoost);
        var hitLine = CalculateLength(hitBallDirection, nearness, HitBallPower, cue.CalculatedAccuracyWithoutAimBoost);
        var (cueBoost, hitBoost) = (Vector2.Zero, Vector2.Zero);
        if (CueVariables.Instance.currentAimBoost.Value >= 1)
        {
            cueBoost = CalculateLength(cueBallDirection, nearness, CueBallPower, cue.CalculatedAccuracy) - cueLine;
            hitBoost = CalculateLength(hitBallDirection, nearness, HitBallPower, cue.CalculatedAccuracy) - hitLine;
        }

        guidelineData.CueBallEndPosition = FindEnd(guidelineData.CueBallStartPosition, cueLine + cueBoost);
        guidelineData.HitBallEndPosition = FindEnd(guidelineData.HitBallStartPosition, hitBoost + hitLine * hitBallGuidelineMultiplier);
    }

    /// <summary>The faster a ball will be, and the better the cue, the further its way shows.</summary>
    private Vector2 CalculateLength(Vector2 velocity, float distanceModifier, float power, float accuracy)
    {
        // What rounding leaves of a full hit is no direction.
        var speed = velocity.Length();
        if (speed < 1e-3f)
        {
            return Vector2.Zero;
        }

        var length = (10 * distanceModifier + 10) * MathF.Pow(speed, power) + accuracy - 10;
        var shortest = GameplayService.Instance.GameplayControls.NewControlsEnabled ? MinNewExtensionLineLength : MinClassicExtensionLineLength;
        return velocity / speed * Math.Max(length, shortest);
    }

    private Vector2 FindEnd(Vector2 start, Vector2 way)
    {
        var end = way == Vector2.Zero ? start : GetLineExtensionCushionCollision(start, start + way, way);
        return Vector2.Lerp(start, end, guidelineData.ExtensionLengthAnimationMultiplier);
    }
}
