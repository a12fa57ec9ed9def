namespace Rackmoor;

/// <summary>Pays out the coins that a pocket held, also if the match is won with that shot.</summary>
public sealed class GiveAwardCoinsCommand : Command
{
    public override void Execute()
    {
        var variables = MatchVariables.Instance;
        variables.coins.Credit(variables.coinsAwardAmount.Value);
        variables.awardPocketRewardsCoins.Value = false;
        variables.coinsAwardAmount.Value = 0;
    }
}
