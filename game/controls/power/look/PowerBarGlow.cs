/*
 * Fades a light in and out as isPowerBarGlowing changes, and lets it pulse meanwhile. The strength
 * carries over between frames, so a change halfway turns the fade round without a jump.
 */
namespace Rackmoor;

/// <summary>Light round the power bar that comes and goes while somebody points at it.</summary>
public sealed class PowerBarGlow(Image light) : SceneComponent
{
    private const float Beat = 1.4f;
    private const float FadeTime = 0.3f;

    private readonly BoolVariable isGlowing = ControlVariables.Instance.isPowerBarGlowing;
    private float strength;

    protected override void OnEnable() => light.SetAlpha(strength = 0);

    protected override void OnUpdate()
    {
        // The last fading frame has already written an alpha of 0.
        if (strength == 0 && !isGlowing.Value)
        {
            return;
        }

        var step = Application.Time.DeltaTime / FadeTime;
        strength = Math.Clamp(strength + (isGlowing.Value ? step : -step), 0, 1);
        // Swings between half and full strength, once in 1.4 seconds.
        light.SetAlpha(strength * (0.75f + 0.25f * MathF.Cos(MathF.Tau * (float)(Application.Time.Now / Beat % 1))));
    }
}
