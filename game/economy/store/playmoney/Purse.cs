using Korvelin.Localization;
using Korvelin.Persistence;

namespace Rackmoor;

/// <summary>The player's play money, in cents. There is some at first, and more with each day that begins.</summary>
internal sealed class Purse
{
    public const int Largest = 100_00;

    private const int First = 2_00;
    private const int PerDay = 1_00;
    private const string AmountKey = "Purse";
    private const string DayKey = "PurseDay";

    private readonly IPersistenceService saves;

    public Purse(IPersistenceService saves)
    {
        this.saves = saves;
        if (saves.Get(DayKey, LocalStore.Domain, PersistenceScope.Device, null, -1) < 0)
        {
            // The days count from the first start on, whether he looks into it or not.
            Amount = First;
        }
    }

    public int Amount
    {
        get
        {
            var stored = saves.Get(AmountKey, LocalStore.Domain, PersistenceScope.Device, null, First);
            var days = Today - saves.Get(DayKey, LocalStore.Domain, PersistenceScope.Device, null, Today);

            // A clock that went wrong and was put right takes nothing, nor does it keep later days from counting.
            return days == 0 ? stored : Amount = (int)Math.Min(Largest, stored + (long)Math.Max(0, days) * PerDay);
        }

        set
        {
            saves.Set(AmountKey, value, LocalStore.Domain, PersistenceScope.Device, null);
            saves.Set(DayKey, Today, LocalStore.Domain, PersistenceScope.Device, null);
        }
    }

    /// <summary>Says that it is play money, too.</summary>
    public static string Describe(int amount) => LocalizationKeys.STORE_PLAY_MONEY.FormatLocalized(Price.Write(amount / 100.0));

    /// <summary>What the store doesn't sell costs no play money.</summary>
    public static bool CanPay(string transactionId) =>
        EconomyWrapper.GetTransaction(transactionId)?.Cost is not IInAppPurchaseCost { InAppPurchaseId: { } id }
        || (StoreProduct.Find(id) is { } product && new Purse(PersistenceService.Implementation).Amount >= product.Price);

    private static int Today => DateOnly.FromDateTime(Application.Clock.GetLocalNow().DateTime).DayNumber;
}
