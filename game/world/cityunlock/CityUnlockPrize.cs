using Korvelin.Holdry;

namespace Rackmoor;

/// <summary>What the player gets when he has finished a city: something that fills his lives. It waits until the level behind that city is his.</summary>
public static class CityUnlockPrize
{
    private static UnlockingLevel Unlocking => PlayerDataService.Instance.PlayerData.MetaGame.UnlockingLevel;

    private static WorldLayoutData World => WorldLayoutService.Instance.WorldLayoutData!;

    /// <summary>The city that was finished: the one before the level that waits, or else before the newest one.</summary>
    public static CityLayout City
    {
        get
        {
            var next = Unlocking.IsUnlocking ? Unlocking.UnlockingLevelNumber : PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex;
            return World.FindCity(World.GetLevel(Math.Max(0, next - 1))!)!;
        }
    }

    /// <returns>False when nothing is due.</returns>
    public static bool Pay()
    {
        var isPaid = false;
        HoldryService.DoUnasked(() => PlayerDataService.Instance.SaveTogether(() =>
        {
            isPaid = Unlocking.IsUnlocking && LivesService.AwardRefillLivesConsumable(TransactionsContextKeys.WORLD_TOUR_CITY_COMPLETED);
            if (isPaid)
            {
                Unlocking.ClearUnlockingLevel();
            }
        }));
        return isPaid;
    }
}
