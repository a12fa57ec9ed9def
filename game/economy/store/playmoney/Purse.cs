using Korvelin.Persistence;

namespace Rackmoor;

/// <summary>The player's play money, in cents. There is some at first, and more with each day that begins.</summary>
internal sealed class Purse(IPersistenceService saves)
{
    public const int Largest = 100_00;

    private const int First = 5_00;
    private const int PerDay = 1_00;
    private const string AmountKey = "Purse";
    private const string DayKey = "PurseDay";

    public int Amount
    {
        get
        {
            var today = Today;
            var stored = saves.Get(AmountKey, LocalStore.Domain, PersistenceScope.Device, null, First);
            var day = saves.Get(DayKey, LocalStore.Domain, PersistenceScope.Device, null, -1);
            if (day == today)
            {
                return stored;
            }

            // A clock that went wrong and was put right takes nothing, nor does it keep later days from counting.
            var days = day < 0 ? 0 : Math.Max(0, today - day);
            return Amount = (int)Math.Min(Largest, stored + (long)days * PerDay);
        }

        set
        {
            saves.Set(AmountKey, value, LocalStore.Domain, PersistenceScope.Device, null);
            saves.Set(DayKey, Today, LocalStore.Domain, PersistenceScope.Device, null);
        }
    }

    private static int Today => DateOnly.FromDateTime(Application.Clock.GetLocalNow().DateTime).DayNumber;
}
