/*
 * Fills two cards from two summaries, then colours each pair of numbers so that the larger one
 * stands out. The cards come in through the constructor, already built; Show writes all their
 * texts and colours anew, so it may run again with other summaries.
 */
namespace Rackmoor;

/// <summary>Two games of one player side by side, each value coloured by which of them has more.</summary>
public sealed class PlayerDataStatsGUI(PlayerSyncStats localStats, PlayerSyncStats remoteStats) : SceneComponent
{
    private static readonly Color Smaller = Color.Hex("#FF8A94");
    private static readonly Color Bigger = Color.Hex("#6BEB6E");
    private static readonly Color Equal = Color.White;

    public void Show(ProfileSummary local, ProfileSummary remote)
    {
        localStats.ShowData(local);
        remoteStats.ShowData(remote);
        Compare(local.GetCoins(), remote.GetCoins(), localStats.SetCoinsColor, remoteStats.SetCoinsColor);
        Compare(local.TotalStars, remote.TotalStars, localStats.SetStarsColor, remoteStats.SetStarsColor);
        Compare(local.MaximumUnlockedLevel, remote.MaximumUnlockedLevel, localStats.SetLevelsColor, remoteStats.SetLevelsColor);
        Compare(local.TotalUnlockedCues, remote.TotalUnlockedCues, localStats.SetCuesColor, remoteStats.SetCuesColor);
        Compare(local.TotalEarnedCrows, remote.TotalEarnedCrows, localStats.SetCrownsColor, remoteStats.SetCrownsColor);
    }

    /// <summary>
    /// Judges the pair once for each side, so the two colours mirror each other: 120 against 80
    /// gives the local label Bigger and the remote one Smaller, while 80 against 80 makes both
    /// white.
    /// </summary>
    private static void Compare(long local, long remote, Action<Color> colorLocal, Action<Color> colorRemote)
    {
        colorLocal(local == remote ? Equal : local > remote ? Bigger : Smaller);
        colorRemote(local == remote ? Equal : remote > local ? Bigger : Smaller);
    }
}
