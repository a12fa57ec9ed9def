using System.Globalization;

namespace Rackmoor;

/// <summary>Lets hours or days pass at once. Without a time it leads back to the real date.</summary>
public sealed class ShiftClockCommand : Command
{
    public TimeSpan? by;

    public override void Execute()
    {
        var clock = Application.Clock;
        clock.Shift = by is { } time ? clock.Shift + time : TimeSpan.Zero;
        DebugMenu.Instance?.Log("It is " + clock.GetLocalNow().ToString("d MMMM yyyy, HH:mm", CultureInfo.InvariantCulture));
    }
}
