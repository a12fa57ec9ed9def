/*
 * Builds one stair and switches it between three looks: climbed, current and later. Two inputs
 * decide which: the Toggle, set from outside as the player climbs, and SetEnabled, which says
 * whether the video can be watched. Both lead to Refresh, the one place that sets colours and
 * shows or hides parts. SetPrize fills in picture and texts independently of that. Compose must be
 * called once to build the node and to connect the Toggle.
 */
using System.Globalization;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>One stair of the ladder with its prize. On the stair that comes next the player finds the button for the video.</summary>
public sealed class ProgressiveVideoRewardsStep : SceneComponent
{
    /// <summary>
    /// Also used by the panel to space the stairs and to find the lamp above the last one.
    /// </summary>
    public const float Width = 222;

    private const float PrizeSize = 124;
    private const float ChestSize = 184;

    private readonly float height;
    private readonly Image background = new() { IsHitTarget = false };
    private readonly Label rewardNameLabel = new() { MinSize = 16 };
    private readonly Label rewardAmountLabel = new() { MinSize = 20 };
    private readonly Label rewardText = new() { MinSize = 15, Wraps = true };
    private readonly Image rewardImage = new() { IsHitTarget = false };
    private readonly SceneNode prize;
    private readonly SceneNode goldenBorder;
    private readonly SceneNode watchAdButton;
    private readonly SceneNode vfxContainer;
    private readonly SceneNode sign;
    private readonly SceneNode mark;

    /// <summary>
    /// What the last Refresh saw, kept to notice the moment when the stair is climbed.
    /// </summary>
    private bool isDone;
    private bool isEnabled;

    /// <param name="number">As the player reads it.</param>
    /// <param name="height">Of its tread.</param>
    public ProgressiveVideoRewardsStep(int number, float height)
    {
        this.height = height;
        // Toggle is set by its initializer, which runs before this body, so CreateMark can already
        // use it.
        mark = CreateMark(number);
        prize = new("Prize", Place.At(0.5f, 0, PrizeSize, PrizeSize)) { rewardImage };
        goldenBorder = new("Light", Place.Fill(0, 0, 0, 10)) { new Image { Picture = new SoftLight(Color.Hex("#FFE27A"), 30), IsHitTarget = false } };
        watchAdButton = TimerCooldownAdButton.Create(RewardedVideoAd.ProgressiveRewardRewardedVideo, LocalizationKeys.PROGRESSIVE_VIDEO_REWARDS_WATCH_BUTTON_LABEL, Place.At(0.5f, 0, 208, 66, 0, 21));
        vfxContainer = new("Sparks", Place.At(0.5f, 0, 0, 0, 0, height + 46)) { new ParticleSystem { Effect = Spark.Twinkle(new(104, 80), 6) }, new ParticleGraphic() };
        // The texts end 164 below the top (40 + 54 + 70), and the sign is placed by half of what
        // remains: at 32 for a height of 236.
        sign = new("Sign", Place.At(0.5f, 0, 70, 70, 0, (height - 164) / 2 - 4)) { new Image { Picture = Glyphs.Play, Color = Color.Hex("#2B1F86").WithAlpha(0.55f), IsHitTarget = false } };
    }

    /// <summary>The stair's mark, by which the player sees how far he is.</summary>
    public Toggle Toggle { get; } = new() { Interactable = false };

    /// <summary>From there its coins fly.</summary>
    public RectTransform Prize => prize.Rect;

    public SceneNode Compose(float x)
    {
        // A second call would add a second handler.
        Toggle.Changed += _ => Refresh();
        return new("Step", Place.At(0.5f, 0, Width, height, x))
        {
            this,
            goldenBorder,
            new SceneNode("Stair", Place.Fill(0, -30)) { background },
            new SceneNode("Shadow", Place.At(0.5f, 0, 130, 26, 8, height - 32)) { new Image { Picture = new SoftGlow(Color.Hex("#1B1060").WithAlpha(0.8f)), IsHitTarget = false } },
            prize,
            vfxContainer,
            new SceneNode("Amount", Place.Top(52, -LadderStair.Depth - 12)) { new SceneNode("Text", Place.Fill(10, 0, 10)) { rewardAmountLabel } },
            new SceneNode("Name", Place.Top(38, -LadderStair.Depth - 60)) { new SceneNode("Text", Place.Fill(9, 0, 9)) { rewardNameLabel } },
            new SceneNode("Content", Place.Top(70, -LadderStair.Depth - 54)) { new SceneNode("Text", Place.Fill(12, 0, 12)) { rewardText } },
            sign,
            watchAdButton,
            mark,
        };
    }

    /// <param name="productId">What the stair brings.</param>
    /// <param name="reward">How it is shown.</param>
    public void SetPrize(string productId, RewardVisualData reward)
    {
        var isBox = MysteryBoxesService.IsBox(productId);
        var size = isBox ? ChestSize : PrizeSize;
        prize.Rect.SetSize(new(size, size));
        // For a height of 236 this gives 211.52 for a product and 201.12 for a box: 22 down into
        // the tread, then a small share of the picture's size.
        prize.Rect.AnchoredPosition = new(0, height - LadderStair.Depth * 0.55f - size * (isBox ? 0.07f : 0.02f));
        rewardImage.Sprite = reward.sprite;
        // A box shows its title here. Otherwise a ready icon text wins, even for coins; without
        // one, coins show their amount and other products their subtitle.
        rewardAmountLabel.Text = isBox ? reward.title
            : reward.iconText.Length > 0 ? reward.iconText
            : productId == ProductIds.Coins ? Counter.Write(reward.amount) : reward.subTitle;
        // Name and text lie over each other on the stair, so one of them is always empty: the name
        // for a box, the text for the rest.
        rewardNameLabel.Text = isBox ? "" : reward.title;
        rewardText.Text = isBox ? LocalizationKeys.MYSTERY_BOX_SUBTITLE.Localize() : "";
    }

    /// <summary>The player can see its video now.</summary>
    public void SetEnabled(bool enable)
    {
        // The popup calls this for each stair whenever progress is shown. Only the change from off
        // to on may pop the button, or it would jump each time.
        var isNew = enable && !isEnabled;
        isEnabled = enable;
        // Comes before the pop, so that the button is already active when it grows.
        Refresh();
        if (isNew)
        {
            Pop(watchAdButton);
        }
    }

    /// <summary>
    /// Gives a look to a stair whose Toggle and video haven't been touched yet.
    /// </summary>
    protected override void OnStart() => Refresh();

    private void Refresh()
    {
        var wasDone = isDone;
        isDone = Toggle.IsOn;
        // Climbed wins over enabled, so a paid stair turns green even before SetEnabled(false)
        // reaches it.
        var (look, isCurrent) = (isDone ? LadderStair.Done : isEnabled ? LadderStair.Current : LadderStair.Later, isEnabled && !isDone);
        background.Picture = look;
        rewardAmountLabel.Style = TextStyles.Heading(42, Color.White, look.Ink);
        rewardNameLabel.Style = TextStyles.Heading(26, Color.White, look.Ink);
        rewardText.Style = TextStyles.Heading(23, Color.White, look.Ink);
        // The current stair has button, light and sparks, and no mark. A climbed one has just its
        // mark, a later one its mark and the play sign.
        goldenBorder.IsActive = watchAdButton.IsActive = vfxContainer.IsActive = isCurrent;
        sign.IsActive = !isDone && !isCurrent;
        mark.IsActive = !isCurrent;
        // Only on the change to climbed. As isDone starts out false, stairs climbed earlier pop
        // too when the popup is built anew.
        if (isDone && !wasDone)
        {
            Pop(mark);
        }
    }

    private static void Pop(SceneNode node)
    {
        // An earlier pop may still be running, and two tweens would pull at the same scale.
        node.Transform.KillTweens();
        node.Transform.LocalScale = new(0.4f);
        // OutBack goes a little beyond full size before it settles at 1.
        node.Transform.ScaleTo(1, 0.4f).WithEase(Ease.OutBack);
    }

    /// <summary>Its number, and a tick once it is climbed.</summary>
    private SceneNode CreateMark(int number)
    {
        var done = new SceneNode("Done", Place.Fill()) { new Image { Picture = StepDot.Done }, new SceneNode("Tick", Place.Fill(9, 9, 9, 9)) { new Image { Picture = Glyphs.Tick } } };
        var open = new SceneNode("Open", Place.Fill())
        {
            new Image { Picture = StepDot.Open },
            new SceneNode("Number", Place.Fill(4, 4, 4, 6)) { new Label { Text = number.ToString(CultureInfo.InvariantCulture), Style = TextStyles.Counter with { Size = 28, Outline = null } } },
        };
        // The Toggle lives inside the mark, and KVToggle swaps number and tick by it. Refresh
        // hides the mark as a whole on the current stair.
        return new("Mark", Place.At(0.5f, 0, 50, 50, 0, 10)) { Toggle, new KVToggle { objectOn = done, objectOff = open }, done, open };
    }
}
