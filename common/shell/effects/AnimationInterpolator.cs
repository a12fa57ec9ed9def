using System.Numerics;

namespace Rackmoor;

/// <summary>Lies somewhere on the way between two places. An animation says how far.</summary>
public sealed class AnimationInterpolator : SceneComponent
{
    public static readonly Animated TranslationDelta = Animated.Of<AnimationInterpolator>(nameof(TranslationDelta), i => i.translationDelta, (i, v) => i.translationDelta = v);

    public required RectTransform origin;
    public required RectTransform destination;

    /// <summary>0 at the origin, 1 at the destination.</summary>
    public float translationDelta;

    private Vector3 originPosition;
    private Vector3 destinationPosition;

    protected override void OnStart()
    {
        originPosition = origin.Position with { Z = Transform.Position.Z };
        destinationPosition = destination.Position with { Z = Transform.Position.Z };
    }

    protected override void OnLateUpdate() =>
        Transform.Position = Vector3.Lerp(originPosition, destinationPosition, Math.Clamp(translationDelta, 0, 1));
}
