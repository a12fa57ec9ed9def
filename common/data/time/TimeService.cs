namespace Rackmoor;

/// <summary>The time of day as a server tells it, which nobody can set back. There is no server yet.</summary>
public static class TimeService
{
    /// <summary>Asks for it again, unless an answer is on its way.</summary>
    public static void UpdateTimeFromServer()
    {
    }
}
