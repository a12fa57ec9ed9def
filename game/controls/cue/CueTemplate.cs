/*
 * Builds the scene nodes of the cue and its guide and wires their components together. One
 * Guideline goes both into the guide's node and into the cue, which steers it from there.
 */
namespace Rackmoor;

/// <summary>How the cue and its guide are composed.</summary>
public static class CueTemplate
{
    private const float Radius = BallMotions.Radius;

    /// <summary>From the cue ball's middle to the tip, at rest and drawn back for full force.</summary>
    internal const float Gap = 1.8f * Radius;
    internal const float FullGap = 8.9f * Radius;

    public static SceneNode Compose()
    {
        var (classic, modern) = (GuidelineSprites.Create(), NewGuidelineUI.Create());
        classic.IsActive = modern.IsActive = false;
        var guideline = new Guideline { classicGuidelineUI = classic.GetComponent<GuidelineUI>()!, newGuidelineUI = modern.GetComponent<GuidelineUI>()! };
        return new("Cue and guide")
        {
            new SceneNode("Guide") { guideline, classic, modern },
            ComposeCue(guideline),
        };
    }

    private static SceneNode ComposeCue(Guideline guideline)
    {
        var size = CueData.SpriteSize;
        var sprite = new SpriteRenderer { SortingOrder = TableOrder.Cue + 1 };
        var boost = new SceneNode("Boost") { new SpriteRenderer { Picture = new CueGlow(size.Y), Size = size, SortingOrder = TableOrder.Cue }, new CueFade() };
        var visuals = new SceneNode("Stick", PlaceTip(Gap))
        {
            sprite,
            new CueFade(),
            new SceneNode("Shadow") { new CueShadowCaster { caster = sprite }, new SpriteRenderer { Picture = new CueShadow(size.Y), Size = size, SortingOrder = TableOrder.Cue }, new CueFade() },
            boost,
        };
        // Both start hidden: Cue.Prepare shows the stick, and the glow waits for an aim boost.
        visuals.IsActive = boost.IsActive = false;
        // A sibling of the stick, not its child, so it stays put while the stick is drawn back,
        // and both local positions share one space.
        var full = new SceneNode("Full force", PlaceTip(FullGap));
        return new("Cue")
        {
            new Cue { spriteRenderer = sprite, guideline = guideline, maximumForceCuePosition = full.Transform, cueBoostAnimation = boost },
            new RegisterCueVariable { componentVariable = CueVariables.Instance.currentCue },
            new CueMatchEventsHandler(),
            visuals,
            full,
        };
    }

    /// <summary>
    /// Half the length is taken off because the position is the stick's middle. In ball radii the
    /// length is 640 / 19, about 33.7, so the middle rests at -1.8 - 16.8 = -18.6.
    /// </summary>
    private static Transform PlaceTip(float gap) => new() { LocalPosition = new(-gap - CueData.SpriteSize.X / 2, 0, 0) };
}
