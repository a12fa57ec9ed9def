using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports each crown that is won.</summary>
public static class FirstClearCrownRewardImplementation
{
    /// <param name="crownWallet">How many the player has now.</param>
    public static void QueueEvent(int crownWallet) => new FirstClearCrownReward(crownWallet, VandrelBusinessLayer.Instance.MatchId ?? "").Queue();
}
