using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports how far a new player comes.</summary>
public static class FTUEImplementation
{
    public static void QueueWithStep(FTUEStep step) => new Ftue(step.Name).Queue();
}
