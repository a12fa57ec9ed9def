/*
 * Puts a box above each shown level that has a reward, and opens it when the player's pin is
 * there. The map's events drive it: a shown launcher gets a picture and an entry in boxes, a
 * hidden one loses both. When the pin lands, Open takes the entry out, lets the picture fade and
 * queues the reward. Both ways out go through Forget, which keeps the entries and the
 * subscriptions to the launchers in step.
 */
using System.Numerics;
using Korvelin.Configuration;
using Korvelin.Holdry;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Lets boxes wait on the map. One opens when the player's pin stands on its level.</summary>
public sealed class MidCityRewardManager : SceneComponent
{
    /// <summary>In seconds, until one that was opened is gone.</summary>
    private const float FadeTime = 0.5f;

    public required SagaMap sagaMap;

    /// <summary>So far above its level floats a box.</summary>
    public float boxPositionYOffset = 150;

    /// <summary>
    /// The boxes that wait now, by launcher. An entry leaves as soon as its box is opened or its
    /// launcher hidden, so a picture that is fading out is no longer here.
    /// </summary>
    private readonly Dictionary<LevelLauncher, WaitingBox> boxes = [];

    private static MidCityRewardLevels Levels => ConfigurationService.Get<MidCityRewardLevels>();

    private static MidCityRewardCollection Collected => PlayerDataService.Instance.PlayerData.MetaGame.MidCityRewardCollection;

    /// <summary>Coins and boosters help on the way to a level, not behind it. A cue waits until the player comes for it.</summary>
    /// <param name="levelNumber">As the player reads it.</param>
    public static bool HasAvailableRewardOnLevel(int levelNumber)
    {
        if (DevelopmentSettings.NeverShowMidCityRewards || !Levels.TryGetValue(levelNumber, out var row) || !Collected.IsRewardAvailableToCollect(levelNumber))
        {
            return false;
        }

        // Level numbers start at 1, the index at 0. With a highest index of 4, level 5 (index 4)
        // isn't passed, but level 4 (index 3) is.
        var isPassed = levelNumber - 1 < PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex;
        // Before the level is passed, either type counts. Afterwards only a known cue does, and
        // only while the player doesn't own it.
        return !isPassed || (CuesService.TryGetCueDataByBundleKey(row.QelBundleKey, out var cue) && !EconomyWrapper.HasProduct(cue.CueProductId));
    }

    /// <summary>What the player gets at this level, with the settings of its opening. Coins and boosters are drawn anew each time.</summary>
    /// <param name="levelNumber">As the player reads it.</param>
    public static RewardBoxData CreateBox(int levelNumber)
    {
        // Needs a row for this level. OnLevelLauncherShown has checked that with
        // HasAvailableRewardOnLevel before a box can get here.
        var row = Levels[levelNumber];
        var box = new RewardBoxData(TypeOf(row), TransactionsContextKeys.MID_CITY);
        if (box.RewardType == BoxRewardType.Cue)
        {
            box.SetBoxName("cueReward");
            box.AddBundleKeys(row.QelBundleKey);
        }
        else
        {
            box.SetBoxName("randomReward");
            box.SetCoins(DailyBonusRewardHandler.GetCoinReward());
            box.AddConsumables(DailyBonusRewardHandler.GetRandomConsumables(row.RandomConsumablesAmount));
        }

        box.SetAnimationSettings(new()
        {
            fadeoutOnComplete = true,
            showRibbon = true,
            ribbonTitle = LocalizationKeys.MID_CITY_REWARD_OPEN_BOX_ANIMATION_TITLE.Localize(),
            ribbonSubTitle = LocalizationKeys.MID_CITY_REWARD_OPEN_BOX_ANIMATION_SUB_TITLE.Localize(),
            boxSprite = (box.RewardType == BoxRewardType.Cue ? RewardBoxVisual.MidCityCue : RewardBoxVisual.MidCityRandom).Sprite,
        });
        return box;
    }

    protected override void OnEnable()
    {
        sagaMap.OnLevelLauncherShownEvent += OnLevelLauncherShown;
        sagaMap.OnLevelLauncherHiddenEvent += OnLevelLauncherHidden;
    }

    protected override void OnDisable()
    {
        sagaMap.OnLevelLauncherShownEvent -= OnLevelLauncherShown;
        sagaMap.OnLevelLauncherHiddenEvent -= OnLevelLauncherHidden;
    }

    private void OnLevelLauncherShown(LevelLauncherData data)
    {
        // The settings count levels from 0, while the table and the methods here count from 1.
        var (launcher, level) = (data.LevelLauncher!, data.LevelSettings.LevelNumber + 1);
        if (!HasAvailableRewardOnLevel(level))
        {
            return;
        }

        var picture = MidCityRewardBoxInstanceSetup.Compose().Enter(Node).GetComponent<MidCityRewardBoxInstanceSetup>()!;
        picture.Node.Rect.AnchoredPosition = data.Position + new Vector2(0, boxPositionYOffset);
        picture.UpdateBoxVisual(TypeOf(Levels[level]));
        // The entry must exist before PinLanded can run, because Open looks it up through Forget.
        // The action is kept with it, since only the same delegate can be taken off the event
        // again.
        var box = boxes[launcher] = new(picture, () => Open(launcher, level));
        // A pin that already stands here won't land again, so the box opens at once instead of
        // waiting for the event.
        if (launcher.PlayerOnLauncher)
        {
            box.PinLanded();
        }
        else
        {
            launcher.OnPlayerPinLandEvent += box.PinLanded;
        }
    }

    /// <summary>
    /// Forget gives null if there was no box or it has been opened. Then nothing is destroyed here,
    /// and a picture that is still fading is left to its tween.
    /// </summary>
    private void OnLevelLauncherHidden(LevelLauncherData data) => Forget(data.LevelLauncher!)?.Node.Destroy();

    private void Open(LevelLauncher launcher, int level)
    {
        if (Forget(launcher) is { } picture)
        {
            picture.FadeOut();
            Tween.After(FadeTime, picture.Node.Destroy).LinkedTo(picture);
        }

        // The content is drawn only now; until here the map has shown no more than the type of the
        // box. The level is noted as collected by the action that goes into the queue with the
        // reward.
        HoldryService.DoUnasked(() => BoxRewardService.Instance.AddRewardToQueue(CreateBox(level), () => Collected.SetRewardCollected(level)));
    }

    /// <summary>
    /// Takes the entry out and ends its subscription. Otherwise the next landing on this launcher
    /// would queue the reward again. Taking off a handler that was never added, as when the pin
    /// already stood there, does nothing.
    /// </summary>
    private MidCityRewardBoxInstanceSetup? Forget(LevelLauncher launcher)
    {
        if (!boxes.Remove(launcher, out var box))
        {
            return null;
        }

        launcher.OnPlayerPinLandEvent -= box.PinLanded;
        return box.Picture;
    }

    /// <summary>
    /// The bundle key decides: a row that names one is a cue, a row without one is coins and
    /// boosters.
    /// </summary>
    private static BoxRewardType TypeOf(MidCityRewardLevel row) => row.QelBundleKey.Length > 0 ? BoxRewardType.Cue : BoxRewardType.Random;

    private sealed record WaitingBox(MidCityRewardBoxInstanceSetup Picture, Action PinLanded);
}
