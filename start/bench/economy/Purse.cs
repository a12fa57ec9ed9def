using Korvelin.Wallet;

namespace Rackmoor.Start;

/// <summary>The player's wallet, and how much of it he has used.</summary>
internal sealed class Purse
{
    private static readonly string[] Boosters = [ProductIds.Undo, ProductIds.Reposition, ProductIds.AimBoost, ProductIds.ExtraShots];

    /// <summary>As a new player has it.</summary>
    public Purse()
    {
        Wallet.Debit(Wallet.GetAllAmounts());
        EconomyWrapper.AwardBundle("starting_wallet", TransactionsContextKeys.STARTING_WALLET);
    }

    public static long Coins => EconomyWrapper.GetProductAmountInWallet(ProductIds.Coins);

    public long SpentCoins { get; private set; }

    /// <summary>In coins.</summary>
    public double UsedBoosters { get; private set; }

    /// <summary>In coins.</summary>
    public static double LeftBoosters => Boosters.Sum(booster => EconomyWrapper.GetProductAmountInWallet(booster) * RewardWorth.Of(booster));

    /// <summary>From the weakest on.</summary>
    public static CueData[] Cues => [.. CuesService.CuesData.Where(cue => EconomyWrapper.HasProduct(cue.CueProductId))];

    private static IChangeableWallet Wallet => (IChangeableWallet)WalletServiceProvider.Implementation;

    /// <summary>Takes one out of the stock.</summary>
    public bool Use(string booster)
    {
        var isUsed = Wallet.Debit([new LocalProductAmount(EconomyWrapper.GetProduct(booster)!, 1)]);
        UsedBoosters += isUsed ? RewardWorth.Of(booster) : 0;
        return isUsed;
    }

    /// <param name="transactionId">What he buys for coins.</param>
    /// <param name="rest">So many must remain.</param>
    public bool Buy(string transactionId, int rest = 0)
    {
        var (transaction, price) = (EconomyWrapper.GetTransaction(transactionId)!, EconomyWrapper.CoinPrice(transactionId));
        if (Coins < price + rest || !Wallet.DebitAndCredit([new LocalProductAmount(EconomyWrapper.CoinProduct()!, price)], transaction.Bundle.ProductAmounts, out _))
        {
            return false;
        }

        SpentCoins += price;
        return true;
    }
}
