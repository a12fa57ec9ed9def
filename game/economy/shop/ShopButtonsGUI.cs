using Korvelin.Rackmoor.Shop;

namespace Rackmoor;

/// <summary>The coins and the hearts in the bar of the menus. The first lessons hide them, and fill them before the player's eyes.</summary>
public sealed class ShopButtonsGUI : SceneComponent
{
    private const float FadeDuration = 0.5f;

    public required LivesGUI livesGUI;
    public required CurrencyNode currencyNode;

    private CanvasGroup CanvasGroup => this.GetOrAddComponent<CanvasGroup>();

    /// <param name="place">At its upper left corner both begin.</param>
    public static SceneNode Create(RectTransform place)
    {
        var (coins, lives) = (CurrencyNode.Create(Place.At(0, 1, 172, 46), new OpenShop().Execute), LivesGUI.Create(Place.At(0, 1, 172, 46, 210)));
        coins.FindChild("Icon")!.Add(new UIMark(UITag.WalletCoinIcon));
        return new("Bar", place)
        {
            new UIMark(UITag.ShopButtonsContainer),
            new ShopButtonsGUI { livesGUI = lives.GetComponent<LivesGUI>()!, currencyNode = coins.GetComponent<CurrencyNode>()! },
            coins,
            lives,
        };
    }

    public void Hide() => CanvasGroup.Alpha = 0;

    public void FadeIn() => CanvasGroup.FadeTo(1, FadeDuration);

    public void HideText()
    {
        livesGUI.HideText();
        currencyNode.HideText();
    }

    public void ShowText()
    {
        livesGUI.ShowText();
        currencyNode.ShowText();
    }

    /// <summary>Counts the coins up from nothing.</summary>
    public void FillCoinsGUI() => currencyNode.AnimateValueChange(0, 0);
}
