using Korvelin.PromoSystem;

namespace Tests;

public sealed class OfferContentTests
{
    /// <summary>Every offer that ships is shown, and whatever its card asks for is there.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EachOfferFillsItsCard()
    {
        using var game = new HeadlessGame();
        new StoreCustomer(game).Start(game.OpenWhole);
        Assert.Equal(Directory.GetFiles(Path.Combine(DamagedContent.Shipped, "promotions"), "*", SearchOption.AllDirectories).Length - 1, PromoSystem.Instance.Offers.Count);
        foreach (var (config, display) in PromoSystem.Instance.Offers.SelectMany(offer => offer.Config.DisplayConfigs.Value, (offer, display) => (offer.Config, display)))
        {
            PromoManager.DeliveryDelegate.LoadLayoutForOffer(config.CampaignId, config.OfferId, display.AssetPath, display.Type, (card, _, _) =>
            {
                var shown = card!.Create(new SceneNode("Canvas", Place.Fill()) { new Canvas() }.Enter());
                var filling = game.Call(() => shown.GetComponent<PromoSetComponent>()!.ProcessPromoSet(display.setsData));
                game.StepUntil(() => filling.IsCompleted);
                Assert.True(filling.Result, $"{config.OfferName} asks its card for something that isn't there.");
                Assert.DoesNotContain(shown.GetComponentsInChildren<Label>(), label => label.Text.StartsWith('['));
                shown.DestroyNow();
            });
        }
    }

    [Theory]
    [InlineData("\"assetPath\": \"ShopCoinsCard\"", "\"assetPath\": \"NoCard\"", "22_coins_stack: there is no card NoCard")]
    [InlineData("\"picture\": \"coins_stack\"", "\"picture\": \"nothing\"", "22_coins_stack: there is no picture nothing")]
    [InlineData("\"parameter\": \"coins_stack\"", "\"parameter\": \"free_coins\"", "22_coins_stack: free_coins has no price")]
    [InlineData("\"parameter\": \"coins_stack\"", "\"parameter\": \"enter_level\"", "22_coins_stack: enter_level has no name")]
    [InlineData("\"type\": \"ShopCoins\"", "\"type\": \"Nowhere\"", "there is no display type Nowhere")]
    [InlineData("{", "", "22_coins_stack.json")]
    public void OnlyADamagedOfferIsMissingAndTheLogNamesIt(string text, string with, string fault)
    {
        using var content = new DamagedContent();
        content.Replace("promotions/shop/22_coins_stack.json", text, with);
        var log = new List<string>();
        using var game = new HeadlessGame(content: content.Folder);
        Application.Log.Written += entry => log.Add(entry.ToString());
        new StoreCustomer(game).Start(game.OpenWhole);
        Assert.Contains(log, entry => entry.Contains(fault, StringComparison.Ordinal));
        Assert.Null(PromoSystem.Instance.GetOffer("22_coins_stack"));
        Assert.NotNull(PromoSystem.Instance.GetOffer("23_coins_pile"));
    }
}
