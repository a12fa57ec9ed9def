/*
 * Builds an alarm-clock counter whose text node carries a PromoTimer that is handed the whole
 * counter.
 */
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Shows how long a deal lasts.</summary>
internal static class DealClock
{
    public static SceneNode Create(RectTransform place)
    {
        var clock = Counter.Create(Icons.AlarmClock, "", place: place);
        clock.FindChild("Text")!.Add(new PromoTimer { clock = clock });
        return clock;
    }
}
