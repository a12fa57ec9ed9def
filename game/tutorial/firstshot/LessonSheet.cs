namespace Rackmoor;

/// <summary>
/// Dusk over the match, in which the player can still aim and shoot. It comes and goes softly from step to step, and what is
/// lifted above it stays bright.
/// </summary>
public sealed class LessonSheet : SceneComponent
{
    public const int Order = InputBlocker.Order + 1;

    /// <summary>While the player watches the table.</summary>
    public const float Dusk = 0.42f;
    public const float Night = 0.6f;

    private const float FadeTime = 0.25f;

    private readonly Spotlight light = new() { darkness = Night };
    private readonly CanvasGroup strength = new() { Alpha = 0 };

    public static SceneNode Create()
    {
        var sheet = new LessonSheet();
        return new("Dusk", Place.Fill())
        {
            new Canvas { OverrideSorting = true, SortingOrder = Order, IsHitTarget = false },
            sheet,
            sheet.strength,
            new Image { Picture = new DarkSheet(Night), IsHitTarget = false },
            sheet.light,
        };
    }

    /// <param name="darkness">From 0 to <see cref="Night"/>.</param>
    /// <param name="subject">There it leaves light.</param>
    /// <param name="instant">It doesn't fade.</param>
    public void Show(float darkness, UITag? subject = null, bool instant = false)
    {
        if (darkness > 0)
        {
            light.subject = subject;
        }

        strength.KillTweens();
        strength.FadeTo(darkness / Night, instant ? 0 : FadeTime);
    }
}
