using Korvelin.Localization;
using Korvelin.PurchaseComplete;
using Rackmoor;

namespace Korvelin.Rackmoor.PurchaseComplete;

/// <summary>Thanks for a purchase, and shows card by card what it has brought.</summary>
public sealed class RKMPurchaseCompleteManager : PurchaseCompleteManager
{
    private const float SecondsPerTurn = 60;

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
            Spacing = 16,
            Padding = new(14, 14),
        };
        RKMPurchaseCompleteManager? manager = null;
        var listPlace = new SceneNode("List", Place.Middle(PurchaseCompleteCards.Height, 12)) { list };
        var panel = Panel.Create(LocalizationKeys.PURCHASE_COMPLETE_LABEL, () => manager!.ExitPurchaseComplete(), Place.Centre(1520, 656, 0, -16),
            new SceneNode("Name", Place.At(0.5f, 1, 700, 62, 0, -46)) { new Label { Style = TextStyles.Headline with { Size = 44 }, MinSize = 24 }, name },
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
            CreateLight(),
            new SceneNode("Confetti", Place.Centre(10, 10, 0, -40)) { new ParticleSystem { Effect = Confetti.Burst }, new ParticleGraphic() },
            panel);
    }

    public override void ExitPurchaseComplete() => popup.ClosePopup();

    protected override void OnStart()
    {
        var transactionId = RKMPurchaseCompleteSettings.Instance!.TransactionId;
        transactionComponent.SetTransactionId(transactionId);
        InitializePurchaseComplete(transactionId);
        transactionComponent.ReloadComponentAsync().ReportErrors(this);
    }

    private static SceneNode CreateLight()
    {
        // Light may be painted small and shown large.
        var light = new SceneNode("Light", Place.Centre(850, 850)) { new Image { Picture = new Sunburst(Color.Hex("#FFC27A")), IsHitTarget = false } };
        light.Transform.LocalScale = new(2);
        light.Transform.TurnBy(360, SecondsPerTurn).WithEase(Ease.Linear).Looping();
        return light;
    }
}

/// <summary>Its cards are made anew each time.</summary>
public sealed class PurchaseCompletePopup : Popup;
