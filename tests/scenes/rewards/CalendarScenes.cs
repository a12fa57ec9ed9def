/*
 * Opens the calendar of seven days with a record made for the purpose. The base class writes the
 * number of collected gifts, the kind of period and the time of the last one into the player's
 * data, and then has the calendar shown. The classes below only choose these three values.
 */
using Korvelin.ABTest;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The calendar on one of its days.</summary>
/// <param name="day">So many gifts have been collected.</param>
/// <param name="isFirstPeriod">The first calendar ends with a cue, all others with a chest.</param>
/// <param name="isDue">The next gift can be collected.</param>
public abstract class CalendarScene(int day, bool isFirstPeriod, bool isDue) : TestScene
{
    private static StateIdentifier State => StateIdentifier.SevenDayLoginRewardsState;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("open it", () =>
        {
            ABTestService.SetUserGroups(("SevenDayLogin_v1", "groupA"));
            var (record, now) = (PlayerDataService.Instance.PlayerData.MetaGame, Application.Clock.GetUtcNow().UtcDateTime);
            // Set before the rewards are generated, since the last gift depends on the kind of
            // period.
            PlayerDataService.Instance.PlayerData.LoginRewards.IsFirstPeriod = isFirstPeriod;
            DailyBonusOperation.GenerateRewardsForPeriod();
            record.SetConsecutiveDailyBonus(day);
            record.SetFreeSecondSessionDailyBonusConsumed();
            // The calendar last shown a day ago makes the next gift due; shown just now, the
            // player has to wait.
            record.SetLastDisplayedDailyBonus(isDue ? now.AddDays(-1) : now);
            StateIdentifier.SagaMapState.Enter();
            StartUp.Instance.dailyBonus.ShowConsecutiveRewards(skipIntro: true);
        });
        Until("it is there", State.IsFocused);
    }
}

public sealed class CalendarOnFirstDayScene() : CalendarScene(0, isFirstPeriod: true, isDue: true);

/// <summary>
/// Four gifts are collected, so the fifth is the next.
/// </summary>
public sealed class CalendarOnFifthDayScene() : CalendarScene(4, isFirstPeriod: true, isDue: true);

/// <summary>
/// Six are collected and the seventh, the cue, is next, but can't be taken yet.
/// </summary>
public sealed class CalendarBeforeCueScene() : CalendarScene(6, isFirstPeriod: true, isDue: false);

/// <summary>
/// The seventh gift is due here, and is a chest because the period isn't the first.
/// </summary>
public sealed class CalendarWithChestScene() : CalendarScene(6, isFirstPeriod: false, isDue: true);

public sealed class CalendarCountingDownScene() : CalendarScene(2, isFirstPeriod: true, isDue: false);
