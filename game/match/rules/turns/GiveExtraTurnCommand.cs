namespace Rackmoor;

/// <summary>Gives one more turn. A match that had run out of them goes on.</summary>
public sealed class GiveExtraTurnCommand : Command
{
    public override void Execute()
    {
        TurnVariables.Instance.extraShots.Value++;
        if (GameplayService.Instance.CurrentMatchState == MatchState.LossOutOfTurns)
        {
            TurnVariables.Instance.extraShotsEventDelegate.ExtraShotsPurchasedOnOutOfTurns();
        }
    }
}
