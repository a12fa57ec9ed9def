/*
 * Shows an offer with its price and the player's play money, and hands back one StoreAnswer. Open
 * builds the panel and the row for testers, and both, like dismissing the dialog, end in the local
 * function Answer. LocalStore opens it and turns down further offers until the answer arrives, so
 * every way out of the dialog has to go through Answer.
 */
using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The store asks whether the player really buys.</summary>
internal static class PurchaseDialog
{
    /// <param name="product">What is offered.</param>
    /// <param name="money">What is in the purse.</param>
    /// <param name="answered">Called once; never when the game ends before.</param>
    public static void Open(StoreProduct product, int money, Action<StoreAnswer> answered)
    {
        // Leaving the dialog without a button counts as a refusal, so the store still hears an
        // answer.
        OuterDialog.Open("Purchase", dialog => Answer(dialog, StoreAnswer.No), dialog =>
        [
            CreatePanel(product, money, answer => Answer(dialog, answer)),
            CreateTesterRow(money >= product.Price, answer => Answer(dialog, answer)),
        ]);

        void Answer(OuterDialog dialog, StoreAnswer answer)
        {
            // Only the call that really closes the dialog passes its answer on; a second click
            // while it goes away is dropped, and nothing is sold twice.
            if (dialog.Close())
            {
                answered(answer);
            }
        }
    }

    /// <param name="canPay">Off: it can only fail.</param>
    /// <param name="answer">Ends the dialog.</param>
    private static SceneNode CreateTesterRow(bool canPay, Action<StoreAnswer> answer) => TesterRow.Create(
        Place.At(0.5f, 0, 1000, 52, 0, 44),
        ("Fail", () => answer(StoreAnswer.Fail), true),
        ("Pay later", () => answer(StoreAnswer.PayLater), canPay),
        ("Deliver twice", () => answer(StoreAnswer.DeliverTwice), canPay),
        ("No answer until the next start", () => answer(StoreAnswer.Silence), canPay));

    /// <summary>
    /// Money is the amount read before the dialog opened. Text and buttons are set from it once and
    /// don't follow the purse afterwards.
    /// </summary>
    private static SceneNode CreatePanel(StoreProduct product, int money, Action<StoreAnswer> answer)
    {
        // The buttons are 280 wide and stand 152 to either side of the middle, which leaves a gap
        // of 24 between them.
        var refuse = GameButton.Create(LocalizationKeys.STORE_REFUSE, ButtonColor.Blue, () => answer(StoreAnswer.No), Place.At(0.5f, 0, 280, 92, -152, 30));
        var buy = GameButton.Create(LocalizationKeys.STORE_BUY, ButtonColor.Green, () => answer(StoreAnswer.Buy), Place.At(0.5f, 0, 280, 92, 152, 30));
        var purse = new Label { Text = Purse.Describe(money), Style = TextStyles.Body, Align = TextAlign.Left, Wraps = true, MinSize = 20 };
        var panel = Panel.Create(product.Name, null, Place.Centre(720, 520, 0, 20),
            new SceneNode("Price", Place.At(0.5f, 1, 500, 100, 0, -62)) { new Label { Text = product.PriceText, Style = TextStyles.Headline with { Size = 84 } } },
            Card.Create(Place.At(0.5f, 1, 584, 120, 0, -178),
                new SceneNode("Money", Place.At(0, 0.5f, 104, 76, 30, 0)) { new Image { Picture = new Banknote() } },
                new SceneNode("Text", Place.Fill(160, 10, 24, 10)) { purse }),
            refuse,
            buy);
        // Exactly enough is enough: with a price of 100, 100 can buy and 99 can't. Refusing stays
        // possible in both cases.
        if (money < product.Price)
        {
            buy.GetComponent<Button>()!.Interactable = false;
            // Makes room for the extra line: the panel grows from 520 to 572.
            panel.Rect.SizeDelta += new Vector2(0, 52);
            var more = new Label { Text = LocalizationKeys.STORE_TOO_LITTLE.Localize(), Style = TextStyles.Body with { Size = 25, Color = Color.Hex("#C4213B") }, MinSize = 18 };
            // Relies on the panel having a child named "Paper"; if that name changes, this fails,
            // and only for players with too little money.
            panel.FindChild("Paper")!.Add(new SceneNode("Too little", Place.At(0.5f, 1, 600, 40, 0, -327)) { more });
        }

        panel.Add(GameButton.EqualizeWords(refuse, buy));
        return panel;
    }
}
