namespace Rackmoor;

/// <summary>Reports each crown that is won. There is nobody yet who could read it: it ends here.</summary>
public static class FirstClearCrownRewardImplementation
{
    /// <param name="crownWallet">How many the player has now.</param>
    public static void QueueEvent(int crownWallet)
    {
    }
}
