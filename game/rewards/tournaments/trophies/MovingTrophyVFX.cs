/*
 * Animates the trophy's picture from OnEnable to OnDisable. OnWake has to note the full size
 * first, because OnEnable sets the scale to zero before it grows back.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Grows when it is switched on, and somersaults.</summary>
public sealed class MovingTrophyVFX : SceneComponent
{
    public float scaleDuration = 0.3f;

    /// <summary>Seconds for one turn.</summary>
    public float rotationDuration = 0.8f;

    private Vector3 originalScale;

    protected override void OnWake() => originalScale = Transform.LocalScale;

    protected override void OnEnable()
    {
        Transform.LocalScale = default;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.ScaleTo(originalScale, scaleDuration).WithEase(Ease.OutBack);
        Transform.TurnBy(-360, rotationDuration, Vector3.UnitX).WithEase(Ease.Linear).Looping();
    }

    /// <summary>
    /// The turn loops without end, so it has to be stopped here.
    /// </summary>
    protected override void OnDisable() => Transform.KillTweens();
}
