/*
 * Shows an amount as text on a pill with an icon. Create builds the nodes around one Counter and
 * hangs that counter's own label among them, so that Text, Amount and CountTo all change what is
 * seen.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How much the player has of something: its icon hangs over the left end.</summary>
public sealed class Counter : SceneComponent
{
    private readonly Label label = new() { Style = TextStyles.Counter };

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>
    /// Setting it rewrites Text as well, but setting Text leaves the amount as it was.
    /// </summary>
    public int Amount
    {
        get;
        set
        {
            field = value;
            Text = Write(value);
        }
    }

    /// <summary>In groups of three digits: 12 450.</summary>
    public static string Write(int amount) => amount.ToString("N0", NumberFormats.Spaced);

    /// <summary>
    /// Starts from Amount, not from the text shown: after Create that is 0, whatever text was
    /// passed. Steps in between are rounded to whole numbers.
    /// </summary>
    public Tween CountTo(int amount, float seconds) =>
        Tween.To(() => Amount, v => Amount = (int)MathF.Round(v), amount, seconds).WithEase(Ease.Linear).LinkedTo(this);

    public static SceneNode Create(Picture icon, string text, RectTransform place)
    {
        var counter = new Counter { Text = text };
        return new("Counter", place)
        {
            new Image { Picture = new CounterPill() },
            counter,
            new SceneNode("Text", Place.Fill(left: 34, right: 10)) { counter.label },
            new SceneNode("Icon", Place.At(0, 0.5f, 58, 58, -19, 1)) { new Image { Picture = icon } },
        };
    }
}
