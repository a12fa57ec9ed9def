using System.Numerics;

namespace Rackmoor;

/// <summary>How the <see cref="StarMeter"/> is composed.</summary>
public static class StarBar
{
    private const float Height = 26;
    private const float Gap = 3.5f;
    private const float StarSize = 54;

    /// <param name="place">As wide as the bar.</param>
    /// <param name="score">What it follows.</param>
    /// <param name="level">Whose stars it shows.</param>
    /// <param name="isAnimating">Is told while the bar fills.</param>
    public static SceneNode Create(RectTransform place, IReadOnlyVariable<int> score, IReadOnlyVariable<LevelSettings?> level, BoolVariable isAnimating)
    {
        place.SizeDelta = place.SizeDelta with { Y = Height };
        var width = place.SizeDelta.X;
        var inner = new Vector2(width - 2 * Gap, Height - 2 * Gap);
        var glow = new SceneNode("Glow", Place.At(0, 0.5f, width, Height)) { new Image { Picture = new SoftLight(SoftLight.Gold, 12) } };
        var fill = new SceneNode("Fill", Place.At(0, 0.5f, inner.X, inner.Y, Gap)) { new Image { Picture = ProgressFill.Gold } };
        var shine = new SceneNode("Shine", Place.Centre(60, inner.Y)) { new Image { Picture = new BarShine() } };
        var stars = new[] { 0.33f, 0.66f, 1 }.Select(at => StarMarker.Create(CreateStarPlace(at * width))).ToArray();

        var animator = CreateAnimator();
        var bar = new SceneNode("Star bar", place)
        {
            animator,
            new StarMeter
            {
                fillArea = place,
                fillBar = fill.Rect,
                isAnimating = isAnimating,
                currentScore = score,
                currentLevel = level,
                glow = glow.Rect,
                shine = shine.Rect,
                glowWidthPadding = 0,
                meterAnimator = animator,
                starsRectTransform = [.. stars.Select(star => star.Rect)],
                starAnimators = [.. stars.Select(star => star.GetComponent<Animator>()!)],
                starUnlockEvents = [AudioEvents.StarMeterUnlock1, AudioEvents.StarMeterUnlock2, AudioEvents.StarMeterUnlock3],
            },
            glow,
            new SceneNode("Track", Place.Fill()) { new Image { Picture = new ProgressTrack() } },
            fill,
            shine,
        };
        bar.Add(stars);
        return bar;
    }

    /// <summary>They stand on the bar's upper edge.</summary>
    private static RectTransform CreateStarPlace(float x)
    {
        var place = Place.At(0, 1, StarSize, StarSize, x, 10);
        place.Pivot = new(0.5f);
        return place;
    }

    private static Animator CreateAnimator() => new()
    {
        { StarMeter.HideGlow, CreatePose(StarMeter.HideGlow, glow: 0, shine: 0) },
        { StarMeter.ShowGlow, CreatePose(StarMeter.ShowGlow, glow: 0.75f, shine: 1) },
        { StarMeter.ShowFullGlow, CreatePose(StarMeter.ShowFullGlow, glow: 1, shine: 0) },
        new Transition(StarMeter.HideGlow, StarMeter.ShowGlow) { When = StarMeter.ShowGlow, Blend = 0.2f },
        new Transition(StarMeter.HideGlow, StarMeter.ShowFullGlow) { When = StarMeter.ShowFullGlow, Blend = 0.2f },
        new Transition(StarMeter.ShowGlow, StarMeter.HideGlow) { When = StarMeter.HideGlow, Blend = 0.4f },
        new Transition(StarMeter.ShowFullGlow, StarMeter.HideGlow) { When = StarMeter.HideGlow, Blend = 0.4f },
    };

    private static AnimationClip CreatePose(string name, float glow, float shine) => new(name)
    {
        { "Glow", Animated.Alpha, AnimationCurve.Constant(glow) },
        { "Shine", Animated.Alpha, AnimationCurve.Constant(shine) },
    };
}
