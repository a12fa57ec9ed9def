using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>
/// The store asks whether the player really buys. It is no screen of the game: it lies over all of them, and they stay as they
/// are.
/// </summary>
internal sealed class PurchaseDialog : SceneComponent
{
    /// <summary>Also over the black of a scene change.</summary>
    private const int SortingOrder = 950;

    private readonly CanvasGroup group = new();
    private readonly SceneNode sheet = new("Content", Place.Fill());

    /// <summary>Null once the player has answered.</summary>
    private Action<StoreAnswer>? answered;

    /// <param name="product">What is offered.</param>
    /// <param name="money">What is in the purse.</param>
    /// <param name="answered">Called once; never when the game ends before.</param>
    public static void Open(StoreProduct product, int money, Action<StoreAnswer> answered)
    {
        var dialog = new PurchaseDialog { answered = answered };
        var layer = new ToolLayer();
        layer.WentBack += () => dialog.Answer(StoreAnswer.No);
        dialog.sheet.Add(dialog.CreatePanel(product, money));
        dialog.sheet.Add(dialog.CreateTesterRow(money >= product.Price));
        var node = new SceneNode("Purchase", Place.Fill())
        {
            new Canvas { SortingOrder = SortingOrder },
            new KVCanvasScaler(),
            dialog.group,
            layer,
            dialog,
            Dimmer.Create(),
            dialog.sheet,
        };
        node.KeepAcrossLoads();
    }

    protected override void OnWake()
    {
        EventSystem.Current?.CancelPresses();
        AudioEvents.PopupIn.Trigger(1);
        group.Alpha = 0;
        group.FadeTo(1, Popup.FadeDuration).IgnoringTimeScale();
        sheet.Transform.LocalScale = new(0.9f);
        sheet.Transform.ScaleTo(1, 2 * Popup.FadeDuration).WithEase(Ease.OutBack).IgnoringTimeScale();
    }

    /// <param name="canPay">Off: it can only fail.</param>
    private SceneNode CreateTesterRow(bool canPay) => TesterRow.Create(
        Place.At(0.5f, 0, 1000, 52, 0, 44),
        ("Fail", () => Answer(StoreAnswer.Fail), true),
        ("Pay later", () => Answer(StoreAnswer.PayLater), canPay),
        ("Deliver twice", () => Answer(StoreAnswer.DeliverTwice), canPay),
        ("No answer until the next start", () => Answer(StoreAnswer.Silence), canPay));

    private SceneNode CreatePanel(StoreProduct product, int money)
    {
        var refuse = GameButton.Create(LocalizationKeys.STORE_REFUSE, ButtonColor.Blue, () => Answer(StoreAnswer.No), Place.At(0.5f, 0, 280, 92, -152, 30));
        var buy = GameButton.Create(LocalizationKeys.STORE_BUY, ButtonColor.Green, () => Answer(StoreAnswer.Buy), Place.At(0.5f, 0, 280, 92, 152, 30));
        var purse = new Label { Text = LocalizationKeys.STORE_PLAY_MONEY.FormatLocalized(Price.Write(money / 100.0)), Style = TextStyles.Body, Align = TextAlign.Left, Wraps = true, MinSize = 20 };
        var panel = Panel.Create(product.Name, null, Place.Centre(720, 520, 0, 20),
            new SceneNode("Price", Place.At(0.5f, 1, 500, 100, 0, -62)) { new Label { Text = product.PriceText, Style = TextStyles.Headline with { Size = 84 } } },
            Card.Create(Place.At(0.5f, 1, 584, 120, 0, -178),
                new SceneNode("Money", Place.At(0, 0.5f, 104, 76, 30, 0)) { new Image { Picture = new Banknote() } },
                new SceneNode("Text", Place.Fill(160, 10, 24, 10)) { purse }),
            refuse,
            buy);
        if (money < product.Price)
        {
            buy.GetComponent<Button>()!.Interactable = false;
            panel.Rect.SizeDelta += new Vector2(0, 52);
            var more = new Label { Text = LocalizationKeys.STORE_TOO_LITTLE.Localize(), Style = TextStyles.Body with { Size = 25, Color = Color.Hex("#C4213B") }, MinSize = 18 };
            panel.FindChild("Paper")!.Add(new SceneNode("Too little", Place.At(0.5f, 1, 600, 40, 0, -327)) { more });
        }

        panel.Add(GameButton.EqualizeWords(refuse, buy));
        return panel;
    }

    private void Answer(StoreAnswer answer)
    {
        if (answered is not { } tell)
        {
            return;
        }

        answered = null;
        AudioEvents.PopupOut.Trigger(1);
        group.Interactable = false;
        group.FadeTo(0, Popup.FadeDuration).IgnoringTimeScale().Then(Node.Destroy);
        tell(answer);
    }
}
