namespace Rackmoor;

/// <summary>Pays out the coins that a pocket held, also if the match is won with that shot.</summary>
public sealed class GiveAwardCoinsCommand : Command
{
    private static PocketRewardVariables Rewards => PocketRewardVariables.Instance;

    public override void Execute()
    {
        WalletVariables.Instance.coins.Credit(Rewards.coinsAwardAmount.Value, TransactionsContextKeys.POCKET_REWARD);
        Rewards.awardPocketRewardsCoins.Value = false;
        Rewards.coinsAwardAmount.Value = 0;
    }
}
