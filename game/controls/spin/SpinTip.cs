using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>While the picker is open, it says what the chosen spin does.</summary>
public sealed class SpinTip(SceneNode tip) : SceneComponent
{
    /// <summary>Nearer to the middle a spin does hardly anything.</summary>
    private const float Nearest = 0.2f;

    private readonly Vector2Variable cueSpin = ControlVariables.Instance.cueSpin;

    /// <param name="place">Above the ball.</param>
    public static SceneNode Create(RectTransform place)
    {
        var tip = Tooltip.Create("", place);
        return new("Tip", Place.Fill()) { new SpinTip(tip), tip };
    }

    protected override void OnEnable()
    {
        this.Follow(cueSpin, Explain);
        Explain(cueSpin.Value);
    }

    private void Explain(Vector2 spin)
    {
        tip.IsActive = spin.Length() >= Nearest;
        var text = Math.Abs(spin.Y) >= Math.Abs(spin.X)
            ? spin.Y > 0 ? LocalizationKeys.FORWARD_SPIN_TIP : LocalizationKeys.BACK_SPIN_TIP
            : spin.X < 0 ? LocalizationKeys.LEFT_SPIN_TIP : LocalizationKeys.RIGHT_SPIN_TIP;
        tip.GetComponentInChildren<Label>(includeInactive: true)!.Text = text.Localize();
    }
}
