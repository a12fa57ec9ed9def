using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The ladder's panel: a sky, and a stair for each step.</summary>
internal static class LadderLook
{
    private const float Gap = 18;
    private const float FirstStair = 236;
    private const float Rise = 43;

    private static readonly Vector2 Sky = new(1238, 628);

    public static ProgressiveVideoRewardsStep[] CreateSteps(int count) =>
        [.. Enumerable.Range(0, count).Select(i => new ProgressiveVideoRewardsStep(i + 1, FirstStair + i * Rise))];

    /// <param name="steps">From the lowest to the highest.</param>
    /// <param name="close">What the red cross does.</param>
    /// <param name="more">Lies over the sky.</param>
    public static SceneNode Compose(ProgressiveVideoRewardsStep[] steps, Action close, SceneNode more)
    {
        var middle = (steps.Length - 1) / 2f;
        var sky = new SceneNode("Sky", Place.At(0.5f, 1, Sky.X, Sky.Y, 0, -14))
        {
            new Image { Picture = new LadderSky(new(Sky.X / 2 + middle * (ProgressiveVideoRewardsStep.Width + Gap), 150)) },
            new RectMask(),
            steps.Select((step, i) => step.Compose((i - middle) * (ProgressiveVideoRewardsStep.Width + Gap))),
            more,
        };
        return Panel.Create(LocalizationKeys.PROGRESSIVE_VIDEO_REWARDS_POPUP_TITLE, close, Place.Centre(1300, 700, 0, -24), sky);
    }
}
