using Korvelin.Framework.NativeAppSharing;
using Korvelin.Localization;
using Korvelin.VandrelEvents;
using Rackmoor.Variables;
using static Korvelin.Localization.LocalizationKeys;

namespace Rackmoor;

/// <summary>A card for one way to share. It promises a life only when one would come of it.</summary>
public sealed class ShareLinkButton : SceneComponent
{
    /// <summary>In seconds: until then the player looks at the other program.</summary>
    private const float NativeAppTransmissionDelay = 1;

    private readonly Label topLabelText = new() { Style = TextStyles.Body with { Size = 24 }, MinSize = 16 };
    private readonly Label bottomLabelText = new() { Style = TextStyles.Body with { Font = "heading", Size = 36 }, MinSize = 18 };
    private readonly ItemsMoveWithEmphasisAnimation heartsAnimator = FlyingRewards.Create(Icons.Heart, new(-60, 120));
    private readonly ParticleSystem fireworks;
    private readonly NativeAppShareBase appShare;
    private readonly ServerCooldownData cooldownVariable;
    private readonly long rewardAmount;

    private bool isSharing;
    private bool hasShared;

    private ShareLinkButton(NativeAppShareBase appShare, ServerCooldownData cooldown, long reward, SceneNode sparks)
    {
        (this.appShare, cooldownVariable, rewardAmount) = (appShare, cooldown, reward);
        fireworks = sparks.GetComponent<ParticleSystem>()!;
    }

    public enum State
    {
        /// <summary>He has been paid for it lately, or can't be.</summary>
        Countdown = 1,
        Collect = 2,
        Collected = 3,
    }

    private bool IsDue => cooldownVariable.HasExpired() && !LivesService.Instance.IsFull;

    /// <param name="appShare">What it does.</param>
    /// <param name="icon">Shows that.</param>
    /// <param name="text">Says it.</param>
    /// <param name="cooldown">When it pays again.</param>
    /// <param name="reward">So many lives.</param>
    /// <param name="place">Where it lies.</param>
    public static SceneNode Create(NativeAppShareBase appShare, Picture icon, LocalizedKey text, ServerCooldownData cooldown, long reward, RectTransform place)
    {
        var sparks = StarSparks.Create(70);
        var share = new ShareLinkButton(appShare, cooldown, reward, sparks);
        var picture = new SceneNode("Icon", Place.At(0.5f, 1, 128, 128, 0, -18)) { new Image { Picture = icon }, sparks };
        share.heartsAnimator.startPosition = picture.Rect;
        return Card.Create(place,
            picture,
            new SceneNode("Top", Place.At(0.5f, 0, place.SizeDelta.X - 24, 32, 0, 164)) { share.topLabelText },
            new SceneNode("Bottom", Place.At(0.5f, 0, place.SizeDelta.X - 24, 46, 0, 120)) { share.bottomLabelText },
            GameButton.Create(text, ButtonColor.Green, () => share.Share().ReportErrors(share), Place.At(0.5f, 0, place.SizeDelta.X - 44, 84, 0, 22)),
            new SceneNode("Hearts", Place.Fill()) { share, share.heartsAnimator });
    }

    public void UpdateButton() => SetState(IsDue ? State.Collect : State.Countdown);

    public void SetState(State state)
    {
        topLabelText.Text = state == State.Collect ? SHARE_LINKS_REWARD_TOP.Localize() : "";
        bottomLabelText.Text = state switch
        {
            State.Collect => $"+{rewardAmount} <sprite name=\"heart\">",
            State.Collected => SHARE_LINKS_THANKS.Localize(),
            _ => cooldownVariable.HasExpired() ? "" : SHARE_LINKS_SHARE_AGAIN.Localize(),
        };

        // Where nothing is promised, the picture has all the room.
        heartsAnimator.startPosition!.AnchoredPosition = new(0, bottomLabelText.Text.Length > 0 ? -18 : -62);
    }

    protected override void OnStart()
    {
        heartsAnimator.endPosition = UIMark.Find(UITag.WalletHeartIcon) as RectTransform;
        UpdateButton();
        LivesService.Instance.OnAmountOfLivesChangedEvent += OnLivesChanged;
        AtEnd(() => LivesService.Instance.OnAmountOfLivesChangedEvent -= OnLivesChanged);
    }

    /// <summary>The other card may have brought the last one for which there was room.</summary>
    private void OnLivesChanged(int before, int now, int difference)
    {
        if (!hasShared)
        {
            UpdateButton();
        }
    }

    private async Task Share()
    {
        if (isSharing)
        {
            // A mail program takes its time: one mail is enough.
            return;
        }

        isSharing = true;
        var refId = VandrelRefId.GenerateUniqueRefId();
        new ShareLinks("click", appShare.DisplayName, refId).Queue();
        var isTaken = await appShare.ShareMessage(SHARE_LINKS_INVITE_MESSAGE.FormatLocalized(GameLink.LeadsSomewhere ? GameLink.Address : "").Trim());
        isSharing = false;
        if (!isTaken)
        {
            return;
        }

        hasShared = true;

        // He may have closed the popup by now: he gets his life all the same.
        var isPaid = PlayerDataService.Instance.SaveTogether(() => TryPay(refId));
        if (!this.Exists())
        {
            return;
        }

        SetState(State.Collected);
        Tween.After(NativeAppTransmissionDelay, () => fireworks.Play()).LinkedTo(this);
        if (isPaid)
        {
            heartsAnimator.StartAnimation((int)rewardAmount, null);
        }
    }

    private bool TryPay(string refId)
    {
        if (!IsDue || !LivesService.Instance.AddLives((int)rewardAmount, TransactionsContextKeys.SHARE_LINK, resetTimer: false, refId))
        {
            return false;
        }

        cooldownVariable.Reset();
        return true;
    }
}
