/*
 * Shows one statistic of one player as a row with an icon, a name, a number and a tick. Compose
 * builds the nodes once, CountUp reads the number from a profile and runs it up from 0, and Clear
 * stops the count and empties the row. A winner's green face lies over the plain one and fades in
 * together with the tick.
 */
using System.Numerics;
using Korvelin.Localization;
using Rackmoor;

namespace Korvelin.Rackmoor.UI.PlayerComparison;

/// <summary>A row of the comparison. The larger number lies on green.</summary>
/// <param name="icon">Stands before it.</param>
/// <param name="text">What is counted.</param>
/// <param name="statistic">What <see cref="ComparableProfile.WinnerObjects"/> calls it.</param>
/// <param name="read">Its value.</param>
internal sealed class ComparedNumber(Picture icon, LocalizedKey text, string statistic, Func<ComparableProfile, float> read)
{
    public const float NameSize = 27;

    private static readonly Color WinnerColor = Color.Hex("#2FA84F");
    private static readonly Color LoserColor = Color.Hex("#7C88A6");

    private readonly Image winnerFace = new() { Picture = new ComparedRow(IsWon: true) };
    private readonly Image tick = new() { Picture = Icons.Done };
    private readonly Label value = new() { Align = TextAlign.Right, MinSize = 16 };
    private Tween? counting;

    public Label Name { get; } = new() { Style = TextStyles.Body with { Size = NameSize }, Align = TextAlign.Left, MinSize = 16 };

    public string Format { get; init; } = "F0";

    public SceneNode Compose(RectTransform place) => new("Row", place)
    {
        new Image { Picture = new ComparedRow(IsWon: false) },
        new SceneNode("Won", Place.Fill()) { winnerFace },
        new SceneNode("Icon", Place.At(0, 0.5f, 40, 40, 16)) { new Image { Picture = icon } },
        new SceneNode("Name", Place.Fill(68, 0, 170)) { Name, new GTX_LocalizedKey(text) },
        new SceneNode("Value", Place.At(1, 0.5f, 120, 50, -58)) { value },
        new SceneNode("Tick", Place.At(1, 0.5f, 36, 36, -12)) { tick },
    };

    public void Clear()
    {
        counting?.Kill();
        value.Text = "";
        Mark(0);
    }

    /// <param name="profile">Whose number it is.</param>
    /// <param name="duration">In seconds; 0: it stands there at once.</param>
    public void CountUp(ComparableProfile profile, float duration)
    {
        // Both are read once, so wins must be assigned before the count starts; a later one
        // doesn't reach a running count.
        var (goal, hasWon) = (read(profile), profile.WinnerObjects.Contains(statistic));
        value.Style = new() { Font = "heading", Size = hasWon ? 38 : 32, HasEvenDigits = true, Color = hasWon ? WinnerColor : LoserColor };
        // An earlier count would go on writing into the same label.
        counting?.Kill();
        if (duration <= 0)
        {
            Show(1);
            return;
        }

        // Linear, because Show applies its own easing to the progress.
        counting = Tween.To(() => 0, Show, 1, duration).WithEase(Ease.Linear).LinkedTo(value);

        void Show(float progress)
        {
            // Halfway through, OutQuad gives 0.75, so a goal of 80 shows 60. Formats other than F0
            // are rounded to one decimal.
            value.Text = MathF.Round(goal * Ease.OutQuad.Evaluate(progress), Format == "F0" ? 0 : 1).ToString(Format, NumberFormats.Spaced);
            // OutBack runs past 1 before it settles, so a winning number stretches too tall for a
            // moment.
            value.Transform.LocalScale = new Vector3(1, (hasWon ? Ease.OutBack : Ease.OutCirc).Evaluate(progress), 1);
            Mark(hasWon ? progress : 0);
        }
    }

    /// <summary>
    /// At 0 both are invisible and the plain row shows; at 1 both are opaque.
    /// </summary>
    private void Mark(float won) => winnerFace.Color = tick.Color = Color.White.WithAlpha(won);
}
