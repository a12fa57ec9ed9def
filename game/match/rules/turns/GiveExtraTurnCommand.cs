namespace Rackmoor;

/// <summary>Gives one more turn. A match that had run out of them goes on.</summary>
public sealed class GiveExtraTurnCommand : Command
{
    public override void Execute()
    {
        TurnVariables.Instance.extraShots.Value++;
        if (GameplayService.Instance.CurrentMatchState is MatchState.LossOutOfTurns or MatchState.OutOfTurnsAd)
        {
            TurnVariables.Instance.extraShotsEventDelegate.ExtraShotsPurchasedOnOutOfTurns();
        }
    }
}
