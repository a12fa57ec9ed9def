/*
 * Builds a button for a rewarded video that stays in sight while there is nothing to offer. Create
 * lays a clock and a text over the button. The routine, started by the base class, asks the
 * placement every frame, to keep the clock moving, and SetButtonState swaps the button's label for
 * the clock and text.
 */
using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A button for a video that is always there. While the next one is being loaded it asks the player to wait.</summary>
public sealed class TimerCooldownAdButton : AdButton
{
    private const float SecondsPerRound = 5;

    private readonly Image timeBar = new() { IsHitTarget = false };
    private readonly Label preparingRewardText = new() { MinSize = 12 };
    private readonly SceneNode labelText;

    private TimerCooldownAdButton(SceneNode labelText)
    {
        this.labelText = labelText;
        // Otherwise the base class would hide the whole node, and the clock with it.
        failRequirementsDisablesButton = false;
    }

    public static SceneNode Create(RewardedVideoAd placement, LocalizedKey text, RectTransform place)
    {
        var button = GameButton.Create(text, ButtonColor.Green, place: place).WithSign(Glyphs.Play);
        // The label is looked up before the waiting layer is added, which has a node called "Text"
        // as well.
        var ad = new TimerCooldownAdButton(button.FindChild("Text")!) { adPlacement = placement };
        ad.preparingRewardText.Style = TextStyles.OnButton(ButtonColor.Grey, 24) with { HasCapitals = false };
        var size = place.SizeDelta.Y * 0.42f;
        button.Add(ad);
        button.Add(new SceneNode("Wait", Place.Fill(16, 8, 14))
        {
            new SceneNode("Clock", Place.At(0, 0.5f, size, size)) { ad.timeBar },
            new SceneNode("Text", Place.Fill(size + 8)) { ad.preparingRewardText },
        });
        return button;
    }

    protected override IEnumerator WaitToCheckAdRequirementsEnumerator()
    {
        yield return AdsService.Instance.WaitForVideoEnumerator();
        for (var waited = 0f; !adPlacement.IsMeetingAllRequirements(); waited += Application.Time.DeltaTime)
        {
            SetButtonState(false);
            var share = waited / SecondsPerRound;
            // The whole part of share counts rounds, and even rounds fill. After 7 seconds share
            // is 1.4: the clock has emptied by 0.4. After 12 seconds it is 2.4: filled by 0.4.
            timeBar.Picture = new ClockFace(share % 1, IsFilling: share % 2 < 1);
            yield return null;
        }

        SetButtonState(true);
    }

    protected override void SetButtonState(bool enabled)
    {
        base.SetButtonState(enabled);
        labelText.IsActive = enabled;
        timeBar.Enabled = !enabled;
        preparingRewardText.Text = enabled ? "" : LocalizationKeys.PREPARING_REWARD.Localize();
    }
}
