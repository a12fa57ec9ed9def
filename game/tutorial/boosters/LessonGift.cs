namespace Rackmoor;

/// <summary>The one booster that a lesson gives, so that the player can try it at once.</summary>
/// <param name="booster">What he gets.</param>
/// <param name="button">Uses it.</param>
/// <param name="isGiven">Whether he has had it already.</param>
/// <param name="setGiven">Remembers it.</param>
public sealed class LessonGift(ConsumableRuleVariableDefinition booster, UITag button, Func<FTUEData, bool> isGiven, Action<FTUEData, bool> setGiven)
{
    private static FTUEData Record => PlayerDataService.Instance.PlayerData.Ftue;

    public UITag Button => button;

    public void Give()
    {
        if (!isGiven(Record) && booster.WalletVariable.Credit(1, TransactionsContextKeys.TUTORIAL))
        {
            setGiven(Record, true);
        }
    }

    /// <summary>The next lesson brings another one.</summary>
    public void TakeBack() => setGiven(Record, false);

    /// <summary>Presses the booster's button, unless that would buy one.</summary>
    public bool TryUse()
    {
        if (!booster.IsInStock || UIMark.GetComponentInTag<Button>(button) is not { } found)
        {
            return false;
        }

        found.Click();
        return true;
    }
}
