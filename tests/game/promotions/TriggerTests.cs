/*
 * Runs triggers from their JSON descriptions against a script of times and events, and checks when
 * recurring dates come next. A script step is either a second, handed to the trigger itself, or an
 * event, published through PromoManager. The trigger's callback collects the due times, which are
 * compared as one line of text. The recurring dates need no trigger: they are calculated directly
 * from a starting time.
 */
using System.Globalization;
using Korvelin.PromoSystem;

namespace Tests.Game.Promotions;

public sealed class TriggerTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance of the class for each case, so no case inherits
    /// another's stage.
    /// </summary>
    private readonly OfferStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>Numbers are the seconds at which it hears of the time, letters are events. The result tells when each activation was due.</summary>
    [Theory]
    [InlineData("""{ "events": ["A", "B"], "times": 3 }""", "0 A B 5 A A A 9 B", "5 9")]
    [InlineData("""{ "events": { "all": ["A", "B"] } }""", "3 A A B A 4 B", "3 4")]
    [InlineData("""{ "events": { "all": ["A", "A"] } }""", "3 A A A", "")]
    [InlineData("""{ "events": ["A"], "maxActivations": 2 }""", "1 A A A", "1 1")]
    [InlineData("""{ "events": ["A"], "willActivate": false }""", "1 A A", "")]
    [InlineData("""{ "events": ["A"], "disabledBy": ["B"], "enabledBy": ["C"], "maxActivations": 1, "resetBy": ["D"] }""", "1 B A C A A D 2 A", "1 2")]
    [InlineData("""{ "after": "1m" }""", "0 59 210 211 212 240", "60 120 180 240")]
    [InlineData("""{ "after": "1m", "allowTriggerMoreThanOnceOnUpdate": true }""", "0 210 211 240", "60 120 180 240")]
    [InlineData("""{ "at": ["1970-01-01 00:02", "1970-01-01 00:01"] }""", "0 59 61 300 400", "60 120")]
    [InlineData("""{ "at": ["1970-01-01 00:01"] }""", "70 80", "")]
    [InlineData("""{ "any": [{ "events": ["A"] }, { "after": "1m" }] }""", "0 A 30 95", "0 60")]
    [InlineData("""{ "all": [{ "events": ["A"] }, { "after": "1m" }] }""", "0 A 70 80", "60")]
    [InlineData("""{ "sequence": [{ "events": ["A"] }, { "events": ["B"] }, { "after": "1m" }] }""", "0 B A A 10 B 15 70 75 C 80", "70")]
    [InlineData("""{ "sequence": [{ "events": ["A"] }, { "any": [{ "events": ["B"] }, { "events": ["C"] }] }] }""", "0 C A 5 C A C", "5 5")]
    public void ItWaitsForWhatItsFileSays(string file, string steps, string expected)
    {
        var (due, now) = (new List<long>(), 0L);
        // The callback below uses this variable before it has its value, so it must be declared
        // first. That works as long as nothing activates during InstantiateTrigger.
        Trigger trigger = null!;
        // Records when an activation was due, not when it was noticed. With "after" one minute,
        // hearing of second 210 yields 60, and the overdue 120 and 180 follow at the next two
        // updates, unless the file allows several per update.
        trigger = OfferStage.Read<TriggerConfig>(file).InstantiateTrigger(() => due.Add(trigger.GetLastActivationTimestamp(now)));
        trigger.EnableTrigger();
        foreach (var step in steps.Split(' '))
        {
            // Numbers are tried first, so an event's name must not read as one.
            if (long.TryParse(step, CultureInfo.InvariantCulture, out var time))
            {
                // The assignment happens before the call, so a callback that runs inside it
                // already sees the new time.
                trigger.SetCurrentTimestamp(now = time);
            }
            else
            {
                PromoManager.Publish(step);
            }
        }

        Assert.Equal(expected, string.Join(' ', due));
    }

    /// <summary>
    /// The next date is strictly later than the start: at exactly 10:00:00 a daily 10:00 moves to
    /// the following day. Months without the wanted day are skipped, so day 30 goes from January to
    /// March, and 29 February waits for a leap year. Without a day, the last one of the month is
    /// taken.
    /// </summary>
    [Theory]
    [InlineData("""{ "type": "Daily", "hour": 10, "minute": 0 }""", "2026-03-05 10:00:00", "2026-03-06 10:00")]
    [InlineData("""{ "type": "Daily", "hour": 10, "minute": 0 }""", "2026-03-05 09:59:59", "2026-03-05 10:00")]
    [InlineData("""{ "type": "Daily", "minute": 30 }""", "2026-03-05 23:45:00", "2026-03-06 00:30")]
    [InlineData("""{ "type": "Weekly", "weekday": "Monday", "hour": 10, "minute": 0 }""", "2026-03-02 11:00:00", "2026-03-09 10:00")]
    [InlineData("""{ "type": "Monthly", "day": 31, "hour": 0, "minute": 0 }""", "2026-04-15 12:00:00", "2026-05-31 00:00")]
    [InlineData("""{ "type": "Monthly", "day": 30, "hour": 8, "minute": 0 }""", "2026-01-30 09:00:00", "2026-03-30 08:00")]
    [InlineData("""{ "type": "Monthly", "hour": 8, "minute": 0 }""", "2026-02-10 09:00:00", "2026-02-28 08:00")]
    [InlineData("""{ "type": "Yearly", "month": "February", "day": 29, "hour": 0, "minute": 0 }""", "2029-07-01 00:00:00", "2032-02-29 00:00")]
    [InlineData("""{ "type": "Yearly", "month": "March", "hour": 0, "minute": 0 }""", "2026-06-10 00:00:00", "2027-03-31 00:00")]
    public void ADateComesAgain(string file, string from, string next) =>
        Assert.Equal(Read(next), WallClock.ToDate(TriggerOnRecurringDate.CalculateNextTimestamp(OfferStage.Read<RecurringDate>(file), WallClock.ToTimestamp(Read(from)))));

    /// <summary>
    /// The invariant culture makes the dates read the same on any machine.
    /// </summary>
    private static DateTime Read(string date) => DateTime.Parse(date, CultureInfo.InvariantCulture);
}
