/*
 * Shows a film's progress as a bar with a countdown beside it. Create builds the nodes once;
 * FilmScreen then calls Show at each update, which shifts the fill behind a mask and writes the
 * label only when the whole second changes.
 */
namespace Rackmoor;

/// <summary>Shows how far a film has come, and how many seconds are left.</summary>
internal sealed class FilmBar : SceneComponent
{
    private const float Width = 860;
    private const float Height = 30;
    private const float Gap = 4.5f;

    private readonly SceneNode fill = new("Fill", Place.Fill()) { new Image { Picture = ProgressFill.Gold, IsHitTarget = false } };
    private readonly Label left = new() { Style = TextStyles.Counter with { Size = 32, HasEvenDigits = true }, Align = TextAlign.Left };
    /// <summary>
    /// Show never counts below 0, so -1 makes its first call write the label.
    /// </summary>
    private int secondsLeft = -1;

    public static SceneNode Create(RectTransform place)
    {
        var bar = new FilmBar();
        place.SizeDelta = new(Width, Height);
        return new("Bar", place)
        {
            bar,
            new Image { Picture = new ProgressTrack(Color.Hex("#8D8BEF")), IsHitTarget = false },
            new SceneNode("Inside", Place.Fill(Gap, Gap, Gap, Gap)) { new RectMask(), bar.fill },
            new SceneNode("Sign", Place.At(0, 0.5f, 56, 56, -36, 0))
            {
                new Image { Picture = new BadgeDot(ButtonColor.Orange), IsHitTarget = false },
                new SceneNode("Glyph", Place.Centre(38, 38, 2, 1)) { new Image { Picture = Glyphs.Play, IsHitTarget = false } },
            },
            new SceneNode("Time", Place.At(1, 0.5f, 90, 44, 114, 0)) { bar.left },
        };
    }

    /// <summary>
    /// The inside is 860 - 9 = 851 wide: the fill lies at -851 at the start, at -425.5 halfway, and
    /// stays at 0 past the end.
    /// </summary>
    public void Show(float time, float length)
    {
        // It slides in as it is, so that it is painted but once.
        fill.Rect.AnchoredPosition = new((Width - 2 * Gap) * (Math.Min(time / length, 1) - 1), 0);
        // Rounded up: with 7.7 seconds left it says 0:08, and 0:00 only at the end.
        var seconds = (int)MathF.Ceiling(Math.Max(0, length - time));
        if (seconds != secondsLeft)
        {
            secondsLeft = seconds;
            left.Text = $"0:{seconds:00}";
        }
    }
}
