/*
 * Composes the popup that follows a purchase and fits it to what was bought. Compose builds the
 * tree and puts the manager on the panel. OnStart then reads the transaction's id from the
 * settings, sizes the panel and the list by the number of products, places the line about a cue,
 * adds the buttons and at last lets the base class show the cards. Leaving goes through the popup,
 * which also holds back the wallet's display for as long as it exists.
 */
using System.Numerics;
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

    /// <summary>So long may a row of cards be.</summary>
    private const float Room = 1424;

    private const float CuePlaceWidth = 500;
    private const float ButtonWidth = 260;

    /// <summary>A card that lies there alone.</summary>
    private const float LargeScale = 1.3f;

    public required RKMProductTextComponent transactionComponent;
    public required Popup popup;

    /// <summary>Says where a bought cue lies.</summary>
    public required SceneNode cuePlace;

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
        // The panel's close action needs the manager, and the manager needs the panel. The lambda
        // captures the variable, which is filled before anyone can click.
        RKMPurchaseCompleteManager? manager = null;
        var listPlace = new SceneNode("List", Place.Middle(PurchaseCompleteCards.Height, 20)) { list };
        var cuePlace = new SceneNode("Cue's place", Place.At(0.5f, 0, CuePlaceWidth, 32, 0, 124)) { new Label { Style = TextStyles.Body with { Size = 26 }, MinSize = 16 }, new GTX_LocalizedKey(LocalizationKeys.CUE_BOUGHT) };
        var panel = Panel.Create(LocalizationKeys.PURCHASE_COMPLETE_LABEL, () => manager!.ExitPurchaseComplete(), Place.Centre(Width, Height, 0, -16),
            new SceneNode("Name", CreateNamePlace()) { new Label { Style = TextStyles.Headline with { Size = 44 }, MinSize = 24 }, name },
            listPlace,
            cuePlace);
        manager = new()
        {
            popup = popup,
            transactionComponent = name,
            cuePlace = cuePlace,
            purchaseCompleteRcy = list,
            backgroundTransform = panel.Rect,
            shouldToggleSizeWithNumberOfCards = true,
        };
        // Makes the panel the manager's Node, the one in which AddButtons looks for "Paper".
        panel.Add(manager);
        return PopupScreen.Create(popup,
            new SceneNode("Light", Place.Centre(2200, 2200)) { new TurningRays { Color = Color.Hex("#FFB32E"), Cover = 0.6f } },
            new SceneNode("Confetti", Place.Centre(10, 10, 0, -40)) { new ParticleSystem { Effect = Confetti.Burst }, new ParticleGraphic() },
            panel);
    }

    /// <summary>
    /// Closes the whole popup, where the base method would just switch off the list.
    /// </summary>
    public override void ExitPurchaseComplete() => popup.ClosePopup();

    protected override void OnStart()
    {
        // The id must have been stored by LoadPurchaseComplete before this screen starts.
        var transactionId = RKMPurchaseCompleteSettings.Instance!.TransactionId;
        transactionComponent.SetTransactionId(transactionId);
        var products = PromoManager.ProductInfoDelegate.GetTransactionProductIds(transactionId);
        // Goes first: it sets narrowVersionWidth and the list's scale, which PlaceBelowCue reads,
        // and the former is used again when InitializePurchaseComplete narrows the panel.
        MakeRoom(products.Count);
        PlaceBelowCue([.. products]);
        // With several cues the first is the one offered for use, the same one PlaceBelowCue
        // points at.
        AddButtons(products.FirstOrDefault(ProductIds.IsCue));
        InitializePurchaseComplete(transactionId);
        transactionComponent.ReloadComponentAsync().ReportErrors(this);
    }

    private static RectTransform CreateNamePlace()
    {
        var place = Place.Top(62, -46);
        place.SizeDelta = new(-60, 62);
        return place;
    }

    private void PlaceBelowCue(List<string> products)
    {
        // Gives -1 if no cue was bought; the label is then hidden, and where it is moved doesn't
        // matter.
        var cue = products.FindIndex(ProductIds.IsCue);
        cuePlace.IsActive = cue >= 0;
        // The distance of the cue's card from the middle of the row. As the first of three cards
        // at full scale it lies at (0 - 1) * 240 = -240.
        var card = (cue - (products.Count - 1) / 2f) * (PurchaseCompleteCards.Width + Gap) * purchaseCompleteRcy.Transform.LocalScale.X;
        // How far the label may move and still stay within the panel. Three cards give a width of
        // 828 and so (828 - 500) / 2 - 16 = 148, which cuts the -240 above to -148. At the least
        // width of 620 it is still 44, so the lower bound of Math.Clamp never passes the upper.
        var aside = (narrowVersionWidth - CuePlaceWidth) / 2 - Gap;
        cuePlace.Rect.AnchoredPosition += new Vector2(Math.Clamp(card, -aside, aside), 0);
    }

    /// <summary>A new cue can be taken into the hand at once.</summary>
    private void AddButtons(string? cueId)
    {
        var hasNewCue = CuesService.TryGetCueDataByProductId(cueId, out var cue) && !cue.IsInUse;
        // Two buttons stand (260 + 16) / 2 = 138 to either side of the middle; a single one stands
        // in the middle itself.
        var aside = hasNewCue ? (ButtonWidth + Gap) / 2 : 0;
        var ok = GameButton.Create(LocalizationKeys.OK_BUTTON_LABEL, hasNewCue ? ButtonColor.Blue : ButtonColor.Green, ExitPurchaseComplete, Place.At(0.5f, 0, ButtonWidth, 84, -aside, 26));
        var paper = Node.FindChild("Paper")!;
        paper.Add(ok);
        if (hasNewCue)
        {
            paper.Add(GameButton.Create(LocalizationKeys.CUE_FRAME_USE, ButtonColor.Green, UseCue, Place.At(0.5f, 0, ButtonWidth, 84, aside, 26)));
        }

        void UseCue()
        {
            // The cue is known here, since the button that calls this is made just when hasNewCue
            // holds.
            CuesService.Instance.SetCurrentCue(cue!);
            ExitPurchaseComplete();
        }
    }

    /// <summary>The panel is as wide as its cards need. One alone is larger, and many are smaller, so that all are seen.</summary>
    private void MakeRoom(int cards)
    {
        // There is one gap fewer than cards: three take 3 * 240 - 16 = 704. With the margins that
        // makes a panel of 828.
        var length = cards * (PurchaseCompleteCards.Width + Gap) - Gap;
        narrowVersionWidth = Math.Clamp(length + 2 * Margin, LeastWidth, Width);
        if (cards == 1)
        {
            purchaseCompleteRcy.Transform.LocalScale = new(LargeScale);
            // The card grows by 330 * 0.3 = 99, and the panel's height with it, to 775. The full
            // width set here is provisional: AdjustPopupSize later replaces X alone and keeps this
            // height.
            backgroundTransform.SetSize(new(Width, Height + PurchaseCompleteCards.Height * (LargeScale - 1)));
        }
        else if (length > Room)
        {
            // Six cards take exactly 1424 and stay as they are. Seven take 1664 and are scaled by
            // about 0.86.
            var (list, scale) = (purchaseCompleteRcy.Node.Rect, Room / length);
            list.LocalScale = new(scale);
            // Shrinking would also narrow the window onto the cards, so it is widened beforehand:
            // for seven cards by about 256, and 1776 * 0.86 is again about 1520.
            list.SizeDelta += new Vector2(Width / scale - Width, 0);
        }
    }
}

/// <summary>Its cards are made anew each time. Bought coins are counted when it has closed, before the player's eyes.</summary>
public sealed class PurchaseCompletePopup : Popup
{
    protected override void OnWake()
    {
        base.OnWake();
        // Stays false until OnDestroy, so the two methods must remain a pair.
        WalletVariables.Instance.canUpdateCurrency.Value = false;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        WalletVariables.Instance.canUpdateCurrency.Value = true;
    }
}
