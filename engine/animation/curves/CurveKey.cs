namespace Runa;

/// <summary>
/// A point that an <see cref="AnimationCurve"/> passes through, and how steeply it comes and goes there, in value per
/// second. An infinite tangent makes a step.
/// </summary>
public readonly record struct CurveKey(float Time, float Value, float InTangent = 0, float OutTangent = 0);
