/*
 * Tints every listed graphic whenever the button's state changes. Enabling sets the colour at
 * once, and later changes fade to it; both go through Tint.
 */
namespace Rackmoor;

/// <summary>A button that tints several graphics at once to show its state.</summary>
public class KVTintTransitionButton : Button
{
    public Color normalColor = Color.White;
    public Color highlightedColor = Color.Hex("#F5F5F5");
    public Color pressedColor = Color.Hex("#C8C8C8");
    public Color disabledColor = Color.Hex("#C8C8C8");
    public float colorMultiplier = 1;
    public float fadeDuration = 0.1f;

    public List<Graphic> Graphics { get; init; } = [];

    protected override void OnEnable()
    {
        base.OnEnable();
        StateChanged += FadeToState;
        AtEnd(() => StateChanged -= FadeToState);
        Tint(0);
    }

    private void FadeToState() => Tint(fadeDuration);

    private void Tint(float duration)
    {
        var color = State switch
        {
            // Switched off, it stays as solid as it was.
            ControlState.Disabled => disabledColor.WithAlpha(1),
            ControlState.Pressed => pressedColor,
            ControlState.Highlighted => highlightedColor,
            _ => normalColor,
        };
        // The multiplier scales alpha too: at 0.5 even the disabled colour is half transparent.
        color *= new Color(colorMultiplier, colorMultiplier, colorMultiplier, colorMultiplier);
        // Ends the fades of the state before, found by the id they get below; otherwise two would
        // pull at one graphic.
        Application.Tweens.Kill(this);
        foreach (var graphic in Graphics)
        {
            if (!graphic.Exists())
            {
                Application.Log.Error($"{Node.name}: Graphic Reference is null", this);
                continue;
            }

            var fade = graphic.ColorTo(color, duration).IgnoringTimeScale().WithId(this);
            // Without a duration the colour is applied right away, not at the next tween update.
            if (duration == 0)
            {
                fade.Complete();
            }
        }
    }
}
