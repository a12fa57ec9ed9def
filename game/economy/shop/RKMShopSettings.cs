using Korvelin.FetchableAssets;
using Korvelin.Shop;
using Rackmoor;

namespace Korvelin.Rackmoor.Shop;

/// <summary>Whether the shop may open, where it opens and how it looks.</summary>
public sealed class RKMShopSettings : SingletonDataAsset<RKMShopSettings>
{
    /// <summary>Stands in for a city's own look that can't be read.</summary>
    public string defaultShopItems = "shop_paris";

    /// <summary>Where the shop opens; null for its start.</summary>
    public ShopRedirectOptions? ShopRedirectOptions { get; set; }

    /// <summary>Off: who lacks coins isn't led to the shop. Other offers are shown to him.</summary>
    public bool ShouldEnterShop { get; set; } = true;

    /// <summary>Lets testers see a shop whose own look can't be read.</summary>
    public bool LosesNextLook { get; set; }

    /// <summary>The look of the city that the player has reached.</summary>
    public ShopItems? ShopItems { get; private set; }

    /// <summary>The shop is open, or opens.</summary>
    public bool EnteringShop { get; private set; }

    private static StateIdentifier State => StateIdentifier.ShopPopupState;

    public void LoadShop()
    {
        if (!EnteringShop)
        {
            EnteringShop = true;
            LoadAndEnter().ReportErrors(this);
        }
    }

    /// <summary>Brings the look of the city that the player has reached; if that can't be read, another one.</summary>
    public async Task LoadShopItems()
    {
        var own = LosesNextLook ? null : FindCurrentShopItems();
        LosesNextLook = false;
        foreach (var key in new[] { own, defaultShopItems }.OfType<string>())
        {
            ShopItems ??= await KVFetchables.LoadAssetAsync<ShopItems>(key).Task;
        }
    }

    /// <summary>The shop is closed.</summary>
    public void ReleaseHandle()
    {
        ShopItems = null;
        EnteringShop = false;
    }

    protected override void OnWake()
    {
        base.OnWake();
        WalletVariables.Instance.LeadToCoins = EnterUnlessOffered;
    }

    private static string? FindCurrentShopItems()
    {
        var world = WorldLayoutService.Instance.WorldLayoutData;
        return world?.GetLevel(PlayerDataService.Instance.PlayerData.Profile.MaximumUnlockedLevelIndex) is { } level ? world.FindCity(level)?.ShopItems : null;
    }

    private void EnterUnlessOffered()
    {
        if (ShouldEnterShop)
        {
            new OpenShop().Execute();
        }
    }

    private async Task LoadAndEnter()
    {
        try
        {
            await LoadShopItems();
            if (ShopItems is not null)
            {
                State.Enter();
            }
        }
        finally
        {
            if (!State.IsOpen())
            {
                // The next click tries again.
                ReleaseHandle();
            }
        }
    }
}
