using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Gives a new player his first coins and his first cue.</summary>
public static class StartingWalletAwarder
{
    private const string StartingWallet = "StartingWalletBundle";

    /// <summary>
    /// A cue tells whether he has had them, since it lies in the same file as the coins: the record beside it can be older,
    /// or lost. Any cue does: the gift may have held another one then.
    /// </summary>
    public static async Task AwardStartingWallet()
    {
        var ftue = PlayerDataService.Instance.PlayerData.Ftue;
        var transaction = EconomyWrapper.GetTransaction(ConfigurationService.Get<StartingWalletBundle>()[StartingWallet].Transaction)!;
        var hasCue = EconomyWrapper.GetProductsOfType("cue").Any(EconomyWrapper.HasProduct);
        var isGiven = !hasCue && (await QelServiceProvider.Implementation.StartTransaction(transaction)).Success;
        if (isGiven)
        {
            ProductReports.OnObtained(EconomyWrapper.GetProductAmountChanges(transaction), TransactionsContextKeys.STARTING_WALLET);
        }

        if ((hasCue || isGiven) && !ftue.HasStartingWallet)
        {
            ftue.SetHasStartingWallet(true);
        }
    }
}
