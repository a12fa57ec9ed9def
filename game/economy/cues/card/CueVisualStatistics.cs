using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A cue's force, aim and spin, as numbers and bars.</summary>
public sealed class CueVisualStatistics : SceneComponent
{
    public const float Height = 3 * RowHeight;

    private const float RowHeight = 29;
    private const float NameWidth = 90;
    private const float NumberWidth = 40;

    private static readonly TextStyle NameStyle = new() { Font = "text", Size = 18, Color = Color.Hex("#4A639F") };
    private static readonly TextStyle NumberStyle = new() { Font = "heading", Size = 20, Color = Color.Hex("#22408F") };

    public CueData? cueData;

    /// <summary>In which the bars fill, in seconds.</summary>
    public float animationDuration = 0.8f;

    private readonly Rating force = new(ProgressFill.Gold);
    private readonly Rating aim = new(ProgressFill.Green);
    private readonly Rating spin = new(ProgressFill.Blue);

    public static SceneNode Create(RectTransform place) => Create(place, NameStyle, NumberStyle);

    /// <param name="place">As high as <see cref="Height"/>.</param>
    /// <param name="names">The lettering of what each bar means.</param>
    /// <param name="numbers">The lettering of the numbers.</param>
    public static SceneNode Create(RectTransform place, TextStyle names, TextStyle numbers)
    {
        var statistics = new CueVisualStatistics();
        var node = new SceneNode("Statistics", place) { statistics };
        var labels = new List<Label>();
        ReadOnlySpan<(Rating Rating, LocalizedKey Text)> rows =
        [
            (statistics.force, LocalizationKeys.CUE_STATISTIC_FORCE),
            (statistics.aim, LocalizationKeys.CUE_STATISTIC_AIM),
            (statistics.spin, LocalizationKeys.CUE_STATISTIC_SPIN),
        ];
        for (var i = 0; i < rows.Length; i++)
        {
            var (rating, text) = rows[i];
            var name = new Label { Style = names, Align = TextAlign.Left, MinSize = 11 };
            labels.Add(name);
            rating.Label.Style = numbers;
            node.Add(new SceneNode(text.Key, Place.Top(RowHeight, -i * RowHeight))
            {
                new SceneNode("Name", Place.At(0, 0.5f, NameWidth - 6, 24)) { name, new GTX_LocalizedKey(text) },
                new SceneNode("Bar", Place.Fill(NameWidth + 4, 6, NumberWidth, 6)) { rating.Bar },
                new SceneNode("Number", Place.At(1, 0.5f, NumberWidth, 24)) { rating.Label, rating.Number },
            });
        }

        node.Add(new FontSizeEqualizer([.. labels]) { minSize = 11, maxSize = names.Size });
        return node;
    }

    public void SetData(CueData cue, bool willAnimate)
    {
        cueData = cue;
        Initialize(willAnimate);
    }

    /// <summary>Lets numbers and bars grow to the cue's ratings.</summary>
    public void AnimateStatistics()
    {
        if (cueData is { } cue)
        {
            force.GrowTo(cue.Force, animationDuration);
            aim.GrowTo(cue.Aim, animationDuration);
            spin.GrowTo(cue.Spin, animationDuration);
        }
    }

    private void Initialize(bool willAnimate)
    {
        var share = willAnimate ? 0 : 1;
        force.Show(share * cueData!.Force);
        aim.Show(share * cueData.Aim);
        spin.Show(share * cueData.Spin);
    }

    private sealed class Rating
    {
        private readonly ProgressBar bar;

        public Rating(ProgressFill fill)
        {
            Bar = ProgressBar.Create(0, fill, Place.Fill());
            bar = Bar.GetComponent<ProgressBar>()!;
            Number = new() { textComponent = Label };
        }

        public SceneNode Bar { get; }

        public Label Label { get; } = new() { Align = TextAlign.Right };

        public ScrollingNumberAnimation Number { get; }

        public void Show(int value)
        {
            Application.Tweens.Kill(this);
            bar.Value = value / CueData.MaxCueStatValue;
            Number.Initialize(value);
        }

        public void GrowTo(int value, float seconds)
        {
            Application.Tweens.Kill(this);
            bar.GrowTo(value / CueData.MaxCueStatValue, seconds).WithId(this);
            Number.TriggerScrollNumberAnimation(value);
        }
    }
}
