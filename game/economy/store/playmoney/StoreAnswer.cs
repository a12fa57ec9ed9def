namespace Rackmoor;

/// <summary>What the player says to an offer. From <see cref="Fail"/> on only testers can.</summary>
internal enum StoreAnswer
{
    No,
    Buy,
    Fail,

    /// <summary>It is ordered now, and paid at the next start or by the debug menu.</summary>
    PayLater,

    DeliverTwice,

    /// <summary>It is paid, and delivered at the next start.</summary>
    Silence,
}
