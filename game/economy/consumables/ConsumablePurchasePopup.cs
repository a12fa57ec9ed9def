using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Explains a booster, and offers it at its price.</summary>
public sealed class ConsumablePurchasePopup : Popup
{
    public required ConsumableProductCommand consumableProductCommand;
    public required Label transactionCostLabel;

    /// <summary>Says how many come for that price.</summary>
    public required Label transactionAmountLabel;

    public static SceneNode ComposeUndo() =>
        Compose(Boosters.Instance.undo, Icons.Undo, LocalizationKeys.PURCHASE_POPUP_UNDO_TITLE, LocalizationKeys.PURCHASE_POPUP_UNDO_DESCRIPTION);

    public static SceneNode ComposeReposition() =>
        Compose(Boosters.Instance.reposition, Icons.MoveBall, LocalizationKeys.PURCHASE_POPUP_REPOSITION_TITLE, LocalizationKeys.PURCHASE_POPUP_REPOSITION_DESCRIPTION);

    public static SceneNode ComposeAimBoost() =>
        Compose(Boosters.Instance.aimBoost, Icons.AimBoost, LocalizationKeys.PURCHASE_POPUP_AIMBOOST_TITLE, LocalizationKeys.PURCHASE_POPUP_AIMBOOST_DESCRIPTION);

    public override void ShowPopup()
    {
        ShowPrice(consumableProductCommand.Consumable.WalletVariable);
        transactionAmountLabel.Text = LocalizationKeys.GENERIC_AMOUNT_X.FormatLocalized(consumableProductCommand.Consumable.AmountPerUse);
        base.ShowPopup();
    }

    protected override void OnWake()
    {
        base.OnWake();
        consumableProductCommand.Ended += OnEnded;
        AtEnd(() => consumableProductCommand.Ended -= OnEnded);

        // The player may get some while he reads.
        var stock = consumableProductCommand.Consumable.WalletVariable;
        stock.OnUntypedValueSet += ShowPrice;
        AtEnd(() => stock.OnUntypedValueSet -= ShowPrice);
    }

    private static SceneNode Compose(ConsumableProductCommand command, Picture icon, LocalizedKey title, LocalizedKey description)
    {
        var buy = GameButton.Create("Buy", ButtonColor.Green, command.Execute, Place.Centre(380, 96, 0, -150));
        buy.Add(new LockWhileBuying());
        var amount = new Label { Style = TextStyles.Amount with { Size = 40 } };
        var popup = new ConsumablePurchasePopup
        {
            consumableProductCommand = command,
            transactionCostLabel = buy.GetComponentInChildren<Label>(includeInactive: true)!,
            transactionAmountLabel = amount,
        };
        var text = new Label { Text = description.Localize(), Style = TextStyles.Body with { Size = 30 }, Wraps = true, MinSize = 20 };
        return PopupScreen.Create(popup, Panel.Create(title, popup.ClosePopup, Place.Centre(600, 500, 0, -20),
            new SceneNode("Icon", Place.Centre(170, 170, 0, 92)) { new Image { Picture = icon } },
            new SceneNode("Amount", Place.Centre(90, 50, 92, 36)) { amount },
            new SceneNode("Text", Place.Centre(500, 80, 0, -42)) { text },
            buy));
    }

    private void ShowPrice(BaseVariable stock) => transactionCostLabel.Text = consumableProductCommand.Consumable.PriceText;

    private void OnEnded(bool hasSucceeded)
    {
        if (hasSucceeded)
        {
            ClosePopup();
        }
    }
}
