/*
 * Opens reward boxes from the queue to the last card. OpenBoxScene holds the course: a box is
 * queued, tapped when it waits, tapped again when its cards are out, and has to close. Its
 * subclasses supply the reward through CreateReward, and one of them also uses LookAtCards to
 * watch a video before the cards are taken. BoxAfterBoxScene follows no such course, but taps at a
 * steady pace and queues a new box whenever the map is free.
 */
using Korvelin.Localization;
using Korvelin.Rackmoor;
using static Rackmoor.OpenBoxAnimation;

namespace Rackmoor.Scenes;

/// <summary>The player opens a box, and takes what lies in it.</summary>
public abstract class OpenBoxScene : TestScene
{
    /// <summary>
    /// Looked up at each use. It is null until the popup is there, which the first wait allows for;
    /// the steps after it rely on it.
    /// </summary>
    private static OpenBoxAnimation? Opening => Popup.GetInstance<OpenBoxAnimation>(StateIdentifier.OpenBoxState);

    internal abstract RewardData CreateReward();

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        LoadGame();
        StateIdentifier.SagaMapState.Enter();
        Do("give him a box", () => BoxRewardService.Instance.AddRewardToQueue(CreateReward()));
        // The tap comes only when the box is idle, so that it opens the box and doesn't fall into
        // its arrival.
        Until("it waits for him", () => Opening?.State == States.WaitingOnIdle);
        Do("open it", () => Opening!.Tap());
        Until("its cards are out", () => Opening!.State == States.ShowingPrizes);
        LookAtCards();
        Do("take them", () => Opening!.Tap());
        // The overlay is a state of its own, so both have to be closed.
        Until("all is as before", () => !StateIdentifier.OpenBoxState.IsOpen() && !StateIdentifier.BoxRewardFadeOverlay.IsOpen());
    }

    /// <summary>
    /// Runs between the cards' appearance and the tap that takes them. What it adds must leave the
    /// cards on show, or that tap finds nothing to take.
    /// </summary>
    protected virtual void LookAtCards()
    {
    }

    /// <summary>
    /// Puts coins, products and the look of the box into one reward. 125 coins and two products
    /// make three cards.
    /// </summary>
    protected static RewardData Create(Chest chest, LocalizedKey title, LocalizedKey subtitle, long coins, params ReadOnlySpan<RewardInfo> products)
    {
        var reward = new RewardData(TransactionsContextKeys.STAR_ROAD) { StackCards = true };
        reward.SetCoins(coins);
        foreach (var product in products)
        {
            reward.AddProduct(product);
        }

        // The titles are translated here, not when the box opens, so a reward is best made after
        // the game has loaded, as the steps do.
        reward.SetAnimationSettings(new() { boxSprite = new(chest, new(256)), showRibbon = true, fadeoutOnComplete = true, ribbonTitle = title.Localize(), ribbonSubTitle = subtitle.Localize() });
        return reward;
    }
}

public sealed class OpenCoinsBoxScene : OpenBoxScene
{
    internal override RewardData CreateReward() => Create(Chest.Green, LocalizationKeys.MYSTERY_BOX_TITLE, LocalizationKeys.MYSTERY_BOX_SUBTITLE, 50);
}

public sealed class OpenThreeCardsScene : OpenBoxScene
{
    internal override RewardData CreateReward() =>
        Create(Chest.Blue, LocalizationKeys.MID_CITY_REWARD_OPEN_BOX_ANIMATION_TITLE, LocalizationKeys.MID_CITY_REWARD_OPEN_BOX_ANIMATION_SUB_TITLE, 125, new(ProductIds.Undo, 1, null), new(ProductIds.Reposition, 1, null));
}

public sealed class OpenFiveCardsScene : OpenBoxScene
{
    /// <summary>
    /// The coins and four products make five cards.
    /// </summary>
    internal override RewardData CreateReward() => Create(
        Chest.Red,
        LocalizationKeys.DAILY_BONUS_RIBBON_TITLE,
        LocalizationKeys.DAILY_BONUS_RIBBON_SUBTITLE,
        150,
        new(ProductIds.AimBoost, 1, null),
        new(ProductIds.ExtraShots, 1, null),
        new(ProductIds.Reposition, 2, null),
        new(ProductIds.InfiniteLives, 1, "cons:InfiniteLives 15"));
}

public sealed class OpenCueBoxScene : OpenBoxScene
{
    /// <summary>
    /// With 0 coins, the cue is the only thing put into the box.
    /// </summary>
    internal override RewardData CreateReward() => Create(
        Chest.Purple,
        LocalizationKeys.MID_CITY_REWARD_OPEN_BOX_ANIMATION_TITLE,
        LocalizationKeys.MID_CITY_REWARD_OPEN_BOX_ANIMATION_SUB_TITLE,
        0,
        new RewardInfo("cue:black_matte", 1, "cue:black_matte 1"));
}

/// <summary>A video brings one more card.</summary>
public sealed class OpenBoxWithExtraCardScene : OpenBoxScene
{
    /// <summary>
    /// Raises the player's level as well, and does so before the box is queued, as Build calls it
    /// to get the reward.
    /// </summary>
    internal override RewardData CreateReward()
    {
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(5);
        return Create(Chest.Blue, LocalizationKeys.MID_CITY_REWARD_OPEN_BOX_ANIMATION_TITLE, LocalizationKeys.MID_CITY_REWARD_OPEN_BOX_ANIMATION_SUB_TITLE, 125, new(ProductIds.Undo, 1, null), new(ProductIds.Reposition, 1, null));
    }

    protected override void Build()
    {
        // Videos must be allowed before the base class loads the game and sets the steps.
        TestVideos.Allow();
        base.Build();
    }

    protected override void LookAtCards()
    {
        Until("there is a video", RewardedVideoAd.ExtraCardRewardedVideo.IsAdReady);
        // The card is a button itself, so the one for the video is the first that sits on another
        // node.
        Do("watch the video", () => Player.Click(FindCard().GetComponentsInChildren<Button>().First(button => button.Node != FindCard()).Node));
        Until("it shows", () => AdsService.Instance.IsShowingAd);
        Do("wait for its end", () => TestVideos.Film!.Skip());
        // Done when a single button is left, so the one for the video has gone, and the card is
        // back at its full size.
        Until("it has brought something", () => FindCard().GetComponentsInChildren<Button>() is [_] && FindCard().Transform.LocalScale.X == 1);
    }

    /// <summary>
    /// Works only while the box is open and has such a card.
    /// </summary>
    private static SceneNode FindCard() => StateIdentifier.OpenBoxState.StateSceneNode!.GetComponentInChildren<CardPrizeAdsExtraCard>()!.Node;
}

/// <summary>One box after the other, opened as fast as the player can click.</summary>
public sealed class BoxAfterBoxScene : TestScene
{
    /// <summary>
    /// Waits for no end: the clicker goes on for as long as its node is in the scene.
    /// </summary>
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        LoadGame();
        Do("open them", () =>
        {
            StateIdentifier.SagaMapState.Enter();
            Add(new SceneNode("Player") { new Clicker() });
        });
    }

    /// <summary>
    /// Decides at each click by what is on the screen. An open box is tapped whatever its state,
    /// and a new one is queued only if there is none and the map has the focus; in between, nothing
    /// happens.
    /// </summary>
    private sealed class Clicker : SceneComponent
    {
        private double next;

        protected override void OnUpdate()
        {
            if (Application.Time.Now < next)
            {
                return;
            }

            // Counted from this click: after one at 10.0, the next comes at 10.35 or in the first
            // update after it.
            next = Application.Time.Now + 0.35;
            if (Popup.GetInstance<OpenBoxAnimation>(StateIdentifier.OpenBoxState) is { } opening)
            {
                opening.Tap();
            }
            else if (StateIdentifier.SagaMapState.IsFocused())
            {
                // The scene is made only for its reward, and is never built.
                BoxRewardService.Instance.AddRewardToQueue(new OpenThreeCardsScene().CreateReward());
            }
        }
    }
}
