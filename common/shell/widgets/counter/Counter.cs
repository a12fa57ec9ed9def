using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How much the player has of something: its icon hangs over the left end, and a plus leads to more.</summary>
public sealed class Counter : SceneComponent
{
    private readonly Label label = new() { Style = TextStyles.Counter, MinSize = 18 };

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    public long Amount
    {
        get;
        set
        {
            field = value;
            Text = Write(value);
        }
    }

    /// <summary>In groups of three digits: 12 450.</summary>
    public static string Write(long amount) => amount.ToString("N0", NumberFormats.Spaced);

    public Tween CountTo(long amount, float seconds)
    {
        // A tween counts in floats, which know no odd number above 16 million.
        var start = Amount;
        return Tween.To(static () => 0, share => Amount = start + (long)Math.Round((amount - start) * (double)share), 1, seconds).WithEase(Ease.Linear).LinkedTo(this);
    }

    public static SceneNode Create(Picture icon, string text, Action? add = null, RectTransform? place = null)
    {
        var counter = new Counter { Text = text };
        var node = new SceneNode("Counter", place ?? Place.Centre(170, 44))
        {
            new Image { Picture = new CounterPill() },
            counter,
            new SceneNode("Text", Place.Fill(left: 43, right: add is null ? 14 : 40)) { counter.label },
            new SceneNode("Icon", Place.At(0, 0.5f, 58, 58, -19, 1)) { new Image { Picture = icon } },
        };
        if (add is not null)
        {
            node.Add(IconButton.Create(Glyphs.Plus, ButtonColor.Green, add, Place.At(1, 0.5f, 38, 38, 3, -1)));
        }

        return node;
    }
}
