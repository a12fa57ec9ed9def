/*
 * Builds a button for the free life video and has the base class check its requirements again
 * whenever the number of lives changes, or a modifier is added or deleted.
 */
namespace Rackmoor;

/// <summary>A life for a video. It comes and goes with the player's lives.</summary>
public sealed class FreeLifeAdButton : AdButton
{
    private static LivesService Lives => LivesService.Instance;

    public static SceneNode Create()
    {
        var button = GameButton.Create("+1", ButtonColor.Orange, place: Place.Centre(176, 84)).WithSign(Glyphs.Play);
        button.Add(new FreeLifeAdButton { adPlacement = RewardedVideoAd.FreeLifeRewardedVideo });
        return button;
    }

    protected override void OnWake()
    {
        base.OnWake();
        Lives.OnAmountOfLivesChangedEvent += OnLivesChanged;
        Lives.OnModifierAddedEvent += OnModifierChanged;
        Lives.OnModifierDeletedEvent += OnModifierChanged;
    }

    /// <summary>
    /// Each subscription of OnWake is undone here. The events belong to the lives service, which
    /// would otherwise go on calling a destroyed button.
    /// </summary>
    protected override void OnDestroy()
    {
        base.OnDestroy();
        Lives.OnAmountOfLivesChangedEvent -= OnLivesChanged;
        Lives.OnModifierAddedEvent -= OnModifierChanged;
        Lives.OnModifierDeletedEvent -= OnModifierChanged;
    }

    private void OnLivesChanged(int old, int now, int change) => CheckAdRequirements();

    private void OnModifierChanged(LivesSystemTimeBasedModifier modifier) => CheckAdRequirements();
}
