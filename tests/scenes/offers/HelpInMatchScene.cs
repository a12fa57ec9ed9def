using Korvelin.Rackmoor.Promos;

namespace Rackmoor.Scenes;

/// <summary>Who can't pay for an undo is offered coins. The next click leads to the shop, and both lead back to the same table.</summary>
public sealed class HelpInMatchScene : TestScene
{
    private static StateIdentifier Help => StateIdentifier.GameplayPromoPopupState;

    private static StateIdentifier Shop => StateIdentifier.ShopPopupState;

    private static bool CanShoot => BoosterTable.IsPlayersTurn && StateIdentifier.GameplayState.IsFocused() && !Application.Scenes.FindAll<PromoPopup>().Any();

    protected override void Build()
    {
        LoadGame();
        Do("open a level without coins", () =>
        {
            StateIdentifier.GameplayState.Enter();
            BoosterTable.Enter(turns: 5);
            TestWallet.Debit(ProductIds.Coins, 1000);
            TestWallet.Debit(ProductIds.Undo, 3);
        });
        Until("the first turn begins", () => CanShoot && CueVariables.Instance.currentCue.Value is { IsPrepared: true });
        Do("shoot", () => CueHand.Strike(new(23, 0), 0.5f));
        Until("the balls rest", () => CanShoot);
        Do("want to take it back", BoosterTable.Press<RedoTurnButton>);
        Until("coins are offered", () => Popup.IsOpen(Help));
        Check("the shop stays closed", () => !Shop.IsOpen());
        Do("decline", () => Player.Tap(KeyCode.Escape));
        Until("the table is there", () => CanShoot);
        Do("want it again", BoosterTable.Press<RedoTurnButton>);
        Until("the shop is there", () => Shop.StateSceneNode?.GetComponent<CanvasGroup>() is { Alpha: 1 });
        Check("no offer lies over it", () => !Help.IsOpen());
        Do("leave it", () => Player.Tap(KeyCode.Escape));
        Until("the same table is there", () => CanShoot && BoosterTable.State == MatchState.Ongoing);
    }
}
