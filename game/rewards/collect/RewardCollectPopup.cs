/*
 * Presents a reward and hands it over on the button's click. Compose builds the popup with its
 * button wired to OnCollect; ShowPopup then fills in a reward, stores the action that grants it
 * and lets picture, name and button grow in turn. OnCollect closes the popup and runs the stored
 * action.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows one reward in full light. The player's click takes it; until then it waits where it came from.</summary>
public sealed class RewardCollectPopup : Popup
{
    private const float GrowTime = 0.45f;
    private const float BetweenParts = 0.2f;

    private readonly Label rewardNameLabel = new() { Style = TextStyles.Heading(64, Color.White, Color.Hex("#1C3F9E")), MinSize = 30 };
    private readonly Label iconText = new() { Style = TextStyles.Heading(52, Color.White, Color.Hex("#7A1030")), MinSize = 24 };
    private readonly Image rewardImage = new();
    /// <summary>
    /// Set in Compose right after construction, since the button needs the popup's own OnCollect as
    /// its action.
    /// </summary>
    private SceneNode collectButton = null!;
    private Action? collect;

    protected override float DimOverPopup => 1;

    public static SceneNode Compose()
    {
        var popup = new RewardCollectPopup();
        popup.collectButton = GameButton.Create(LocalizationKeys.STAR_ROAD_REWARD_ACTION, ButtonColor.Green, popup.OnCollect, Place.Centre(320, 104, 0, -300));
        return PopupScreen.Create(popup,
            new SceneNode("Rays", Place.Centre(1700, 1700, 0, 80)) { new TurningRays { Color = Color.Hex("#FFC23A"), Cover = 0.4f } },
            new SceneNode("Reward", Place.Centre(290, 290, 0, 80)) { popup.rewardImage, new SceneNode("Text", Place.Bottom(64, -22)) { popup.iconText } },
            new SceneNode("Name", Place.Centre(1100, 90, 0, -140)) { popup.rewardNameLabel },
            popup.collectButton);
    }

    /// <param name="reward">What to show.</param>
    /// <param name="collectButtonAction">Gives the player the reward. It takes the place of the one before.</param>
    public void ShowPopup(RewardVisualData reward, Action? collectButtonAction)
    {
        collect = collectButtonAction;
        rewardImage.Sprite = reward.sprite;
        iconText.Text = reward.iconText;
        // The amount is written into the name from 2 upward; below that the bare title stands.
        rewardNameLabel.Text = reward.amount >= 2 ? LocalizationKeys.STAR_ROAD_REWARD_AMOUNT.FormatLocalized(reward.amount, reward.title) : reward.title;
        AudioEvents.StarRoadCollect.Trigger(1);
        Grow(rewardImage.Node, 0);
        Grow(rewardNameLabel.Node, BetweenParts);
        // The delays are 0, 0.2 and 0.4 seconds, so with 0.45 of growth the button has its full
        // size after 0.85.
        Grow(collectButton, 2 * BetweenParts);
    }

    private static void Grow(SceneNode node, float delay)
    {
        // A new showing may come while the parts still grow; the old tween would then fight the
        // new one over the scale.
        node.Transform.KillTweens();
        node.Transform.LocalScale = default;
        node.Transform.ScaleTo(1, GrowTime).WithEase(Ease.OutBack).WithDelay(delay);
    }

    private void OnCollect()
    {
        ClosePopup();
        collect?.Invoke();
        collect = null;
    }
}
