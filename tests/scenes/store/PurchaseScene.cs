using Korvelin.DebugTools;
using Korvelin.Localization;
using Korvelin.Qel;

namespace Rackmoor.Scenes;

/// <summary>Packs that are paid in the store. With the debug tools (F2) a purchase can also fail, be paid later, come twice or not at all.</summary>
public sealed class PurchaseScene : TestScene
{
    private readonly Label result = new() { Style = TextStyles.Counter with { Size = 34 } };

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Add(CurrencyNode.Create(Place.At(0, 1, 190, 44, 60, -40)));
        Add(new SceneNode("Result", Place.Centre(900, 60, 0, -250)) { result });
        Do("see the offers", ShowOffers);

        Do("want a handful of coins", () => Want("coins_handful"));
        Until("the store asks", () => Find(LocalizationKeys.STORE_BUY.Localize()) is { IsOperable: true });
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        Until("nothing is bought", () => result.Text == "coins_handful: no" && Find(LocalizationKeys.STORE_BUY.Localize()) is null);
        Do("want it after all", () => Want("coins_handful"));
        Until("the store asks again", () => Find(LocalizationKeys.STORE_BUY.Localize()) is { IsOperable: true });
        Do("buy", () => Player.Click(Find(LocalizationKeys.STORE_BUY.Localize())!.Node));
        Until("the coins are there", () => result.Text == "coins_handful: yes" && TestWallet.GetAmount(ProductIds.Coins) == 1500 && Find(LocalizationKeys.STORE_BUY.Localize()) is null);

        Do("want what is too dear", () => Want("pack_super"));
        Until("it can't be bought", () => Find(LocalizationKeys.STORE_BUY.Localize()) is { IsOperable: false } && Find(LocalizationKeys.STORE_REFUSE.Localize()) is { IsOperable: true });
        Do("refuse", () => Player.Click(Find(LocalizationKeys.STORE_REFUSE.Localize())!.Node));
        Until("the store is gone", () => Find(LocalizationKeys.STORE_BUY.Localize()) is null);

        Do("show the debug tools", () => Player.Tap(KeyCode.F2));
        Do("fill the purse", () => DebugMenu.ExecuteCommandByName("Fill the purse"));
        Do("close the menu", () => Player.Tap(KeyCode.Escape));
        Do("want a pile of coins", () => Want("coins_pile"));
        Until("testers can choose", () => Find("Pay later") is { IsOperable: true });
        Do("pay later", () => Player.Click(Find("Pay later")!.Node));
        Until("the store is gone", () => Find(LocalizationKeys.STORE_BUY.Localize()) is null);
        Check("nothing is given yet", () => TestWallet.GetAmount(ProductIds.Coins) == 1500);
        Do("pay", () => DebugMenu.ExecuteCommandByName("Deliver what waits"));
        Until("the coins are there", () => result.Text == "coins_pile: yes" && TestWallet.GetAmount(ProductIds.Coins) == 4500);
    }

    private static Button? Find(string text) =>
        Application.Scenes.FindNode("Purchase")?.GetComponentsInChildren<Button>().Find(button => button.Node.GetComponentInChildren<Label>()?.Text.Equals(text, StringComparison.OrdinalIgnoreCase) ?? false);

    private void ShowOffers()
    {
        string[] offers = ["coins_handful", "coins_pile", "pack_fun", "pack_super"];
        for (var i = 0; i < offers.Length; i++)
        {
            var offer = offers[i];
            Add(Card.Create(Place.Centre(300, 330, -495 + 330 * i, 20),
                new SceneNode("Picture", Place.Centre(130, 130, 0, 50)) { new Image { Picture = i < 2 ? Icons.Coin : Chest.Blue } },
                new SceneNode("Name", Place.Centre(270, 40, 0, 130)) { new Label { Text = offer, Style = TextStyles.Body } },
                GameButton.Create(EconomyWrapper.GetPriceForTransaction(offer), ButtonColor.Green, () => Want(offer), Place.Centre(210, 80, 0, -95))));
        }
    }

    private void Want(string offer)
    {
        result.Text = $"{offer}: …";
        EconomyWrapper.PerformTransaction(offer, TransactionsContextKeys.SHOP, Show);

        void Show(TransactionResult? ended) => result.Text = $"{offer}: {(ended is { Success: true } ? "yes" : "no")}";
    }
}
