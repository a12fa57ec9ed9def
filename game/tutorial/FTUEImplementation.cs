namespace Rackmoor;

/// <summary>Reports how far a new player comes. There is nobody yet who could read it: it ends here.</summary>
public static class FTUEImplementation
{
    public static void QueueWithStep(FTUEStep step)
    {
    }
}
