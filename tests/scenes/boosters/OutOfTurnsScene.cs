using Korvelin.Localization;

namespace Rackmoor.Scenes;

/// <summary>The only turn is lost: more are to be had, at first for nothing and then for coins, before the match is given up.</summary>
public sealed class OutOfTurnsScene : TestScene
{
    protected override void Build()
    {
        var match = BoosterTable.Match;
        LoadGame();
        Do("open a level with one turn", () => BoosterTable.Enter(turns: 1));
        Until("it can be played", () => BoosterTable.IsPlayersTurn);
        Do("waste it", () => CueHand.Strike(new(-61, 40), 0.2f));
        Until("more turns are offered", () => Find<OutOfTurnsPopup>(LocalizationKeys.CONSUMABLES_FREE.Localize()) is { IsOperable: true });
        Do("take them", () => Player.Click(Find<OutOfTurnsPopup>(LocalizationKeys.CONSUMABLES_FREE.Localize())!.Node));
        Until("the match goes on", () => BoosterTable.IsPlayersTurn && BoosterTable.State == MatchState.Ongoing);
        Check("there are three turns", () => match.currentRuleset.Value!.TurnRule.RemainingTurns() == 3 && TurnVariables.Instance.turnsLeftVisualModifier.Value == 0);

        Do("lose them all", () => TurnVariables.Instance.currentTurn.Value += 2);
        Do("waste the last one", () => CueHand.Strike(new(-61, -40), 0.2f));
        Until("more turns have a price", () => Find<OutOfTurnsPopup>($"{EconomyWrapper.CoinPrice("buy_shots")}") is { IsOperable: true });
        Do("give up", () => Player.Click(Find<OutOfTurnsPopup>(LocalizationKeys.OUT_OF_TURNS_END.Localize())!.Node));
        Until("it asks first", () => Find<LeaveConfirmationPopup>(LocalizationKeys.LEAVE_CONFIRMATION_KEEP.Localize()) is { IsOperable: true });
        Do("play on after all", () => Player.Click(Find<LeaveConfirmationPopup>(LocalizationKeys.LEAVE_CONFIRMATION_KEEP.Localize())!.Node));
        Until("the match goes on", () => BoosterTable.IsPlayersTurn && BoosterTable.State == MatchState.Ongoing);
        Check("the turns are paid for", () => WalletVariables.Instance.coins.Value == 1000 - EconomyWrapper.CoinPrice("buy_shots"));
    }

    /// <summary>The button of an open popup that says this.</summary>
    private static Button? Find<T>(string text) where T : Popup
    {
        var state = typeof(T) == typeof(OutOfTurnsPopup) ? StateIdentifier.OutOfTurnsState : StateIdentifier.LeaveConfirmationState;
        return state.StateSceneNode?.GetComponentsInChildren<Button>().Find(button => button.Node.GetComponentInChildren<Label>()?.Text.StartsWith(text, StringComparison.OrdinalIgnoreCase) ?? false);
    }
}
