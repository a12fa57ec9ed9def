using Korvelin.Localization;
using Korvelin.PurchaseComplete;
using Rackmoor;

namespace Korvelin.Rackmoor.PurchaseComplete;

/// <summary>Thanks for a purchase, and shows card by card what it has brought.</summary>
public sealed class RKMPurchaseCompleteManager : PurchaseCompleteManager
{
    private const float Width = 1520;
    private const float LeastWidth = 620;
    private const float Height = 676;

    /// <summary>Between the panel's edge and the cards.</summary>
    private const float Margin = 62;

    private const float Gap = 16;

    /// <summary>A card that lies there alone.</summary>
    private const float LargeScale = 1.3f;

    public required RKMProductTextComponent transactionComponent;
    public required Popup popup;

    public static SceneNode Compose()
    {
        var popup = new PurchaseCompletePopup();
        var name = new ProductGlyphTextComponent { Operation = RKMProductInfoOperation.GetTransactionDescription };
        var list = new PurchaseCompleteRcy
        {
            defaultConfigurationData = PurchaseCompleteCards.CreateDefault(),
            paramsConfiguration = PurchaseCompleteCards.CreateSpecial(),
            Spacing = Gap,
            Padding = new(14, 14),
        };
        RKMPurchaseCompleteManager? manager = null;
        var listPlace = new SceneNode("List", Place.Middle(PurchaseCompleteCards.Height, 20)) { list };
        var panel = Panel.Create(LocalizationKeys.PURCHASE_COMPLETE_LABEL, () => manager!.ExitPurchaseComplete(), Place.Centre(Width, Height, 0, -16),
            new SceneNode("Name", CreateNamePlace()) { new Label { Style = TextStyles.Headline with { Size = 44 }, MinSize = 24 }, name },
            listPlace,
            GameButton.Create(LocalizationKeys.OK_BUTTON_LABEL, ButtonColor.Green, () => manager!.ExitPurchaseComplete(), Place.At(0.5f, 0, 260, 84, 0, 26)));
        manager = new()
        {
            popup = popup,
            transactionComponent = name,
            purchaseCompleteRcy = list,
            backgroundTransform = panel.Rect,
            shouldToggleSizeWithNumberOfCards = true,
        };
        panel.Add(manager);
        return PopupScreen.Create(popup,
            new SceneNode("Light", Place.Centre(2200, 2200)) { new TurningRays { Color = Color.Hex("#FFB32E"), Cover = 0.6f } },
            new SceneNode("Confetti", Place.Centre(10, 10, 0, -40)) { new ParticleSystem { Effect = Confetti.Burst }, new ParticleGraphic() },
            panel);
    }

    public override void ExitPurchaseComplete() => popup.ClosePopup();

    protected override void OnStart()
    {
        var transactionId = RKMPurchaseCompleteSettings.Instance!.TransactionId;
        transactionComponent.SetTransactionId(transactionId);
        MakeRoom(PromoManager.ProductInfoDelegate.GetTransactionProductIds(transactionId).Count);
        InitializePurchaseComplete(transactionId);
        transactionComponent.ReloadComponentAsync().ReportErrors(this);
    }

    private static RectTransform CreateNamePlace()
    {
        var place = Place.Top(62, -46);
        place.SizeDelta = new(-60, 62);
        return place;
    }

    /// <summary>The panel is as wide as its cards need, and one alone is larger than the others.</summary>
    private void MakeRoom(int cards)
    {
        narrowVersionWidth = Math.Clamp(cards * (PurchaseCompleteCards.Width + Gap) - Gap + 2 * Margin, LeastWidth, Width);
        if (cards == 1)
        {
            purchaseCompleteRcy.Transform.LocalScale = new(LargeScale);
            backgroundTransform.SetSize(new(Width, Height + PurchaseCompleteCards.Height * (LargeScale - 1)));
        }
    }
}

/// <summary>Its cards are made anew each time. Bought coins are counted when it has closed, before the player's eyes.</summary>
public sealed class PurchaseCompletePopup : Popup
{
    protected override void OnWake()
    {
        base.OnWake();
        WalletVariables.Instance.canUpdateCurrency.Value = false;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        WalletVariables.Instance.canUpdateCurrency.Value = true;
    }
}
