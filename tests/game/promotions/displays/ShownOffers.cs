using Korvelin.FetchableAssets;
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Promos;
using Rackmoor;

namespace Tests.Game.Promotions;

/// <summary>A game with offers whose displays show nothing but that they are there.</summary>
internal sealed class ShownOffers : IDisposable
{
    private readonly HeadlessGame game = new();

    public ShownOffers() => Open(game.OpenWhole);

    public HeadlessGame Game => game;

    /// <summary>The names of the offers that can be seen.</summary>
    public static IEnumerable<string> Seen => Application.Scenes.FindAll<PromotionComponent>().Where(component => component.IsShowingDisplay).Select(component => component.CurrentOffer!.Config.OfferName);

    /// <summary>Offers have to be added again.</summary>
    public void Restart()
    {
        var now = Application.Clock.GetLocalNow();
        Open(game.RestartWhole);
        Application.Clock.Shift += now - Application.Clock.GetLocalNow();
        PromoManager.UpdateCurrentTimestamp();
    }

    private void Open(Action open)
    {
        new StoreCustomer(game).Start(open);
        FetchableBlueprints.Instance.Items =
        [
            .. FetchableBlueprints.Instance.Items,
            new("Popup", () => PopupScreen.Create(new PromoPopup { exitButtonParent = new("Exit", Place.Fill()) })),
            new("Card", () => new("Card", Place.Centre(100, 100)) { BadgeMoves.CreateAnimator() }),
            new("Failing", () => throw new InvalidOperationException("There is nothing to compose.")),
            new("Broken", () => new("Card", Place.Fill()) { new PromoSetComponent { PromoSetDictionary = { ["a"] = [new("SetAssetName", new SceneNode("no asset"))] } } }),
            new("Endless", () => new("Card", Place.Fill()) { new PromoSetComponent { PromoSetDictionary = { ["a"] = [new("SetAssetName", new Endless())] } } }),
        ];
    }

    /// <param name="name">Its own.</param>
    /// <param name="place">Where it is shown.</param>
    /// <param name="card">The template of its display.</param>
    /// <param name="more">Other lines of its file.</param>
    /// <param name="keeps">It stays for as long as the player sees it.</param>
    public static Offer Add(string name, DisplayType place, string card = "Card", string more = "", TernaryBoolean keeps = TernaryBoolean.Default)
    {
        var config = OfferStage.Read<OfferConfig>(
            $$"""{ {{more}} "isAuto": true, "displayConfigs": [{ "type": "{{place.GetName()}}", "assetPath": "{{card}}", "keepInFocusIfDeactivatedWhileOnFocus": "{{keeps}}", "setsData": { "a": "x" } }, """
            + """{ "type": "ShopDeals", "assetPath": "Card" }] }""");
        (config.name, config.CampaignId) = (name, "test");
        PromoManager.LoadCampaign([config]);
        PromoManager.UpdateCurrentTimestamp();
        return OfferStage.Find(name);
    }

    public void Dispose() => game.Dispose();

    private sealed class Endless : AssetComponent
    {
        protected override Task<Sprite?> LoadAsset(string name) => new TaskCompletionSource<Sprite?>().Task;
    }
}
