/*
 * Runs the promotion system in a headless game, with delegates that answer at once and supply
 * nothing. Add keeps an offer's JSON and loads it; Play then works through steps that move the
 * clock, publish events or end the game. Restart opens the game again and loads the kept files, so
 * offers go on from what was saved. Offers are found through the static PromoSystem, so a test
 * should ask Find again after a restart.
 */
using System.Text.Json;
using Korvelin.PromoSystem;

namespace Tests.Game.Promotions;

/// <summary>Offers as their files would make them, without the rest of the game. Time passes as the test wants it.</summary>
internal sealed class OfferStage : IDisposable
{
    private readonly HeadlessGame game = new();
    /// <summary>
    /// The JSON by offer name. It outlives the game, so that Restart can load the same offers;
    /// adding a name again replaces its text.
    /// </summary>
    private readonly Dictionary<string, string> files = [];

    public OfferStage() => Open();

    public HeadlessGame Game => game;

    /// <summary>
    /// Keeps growing over restarts, since it belongs to the stage and not to the game.
    /// </summary>
    public List<string> Log { get; } = [];

    public static T Read<T>(string json) => JsonSerializer.Deserialize<T>(json, ContentJson.Options)!;

    public Offer Add(string name, string json)
    {
        files[name] = json;
        Load(name);
        return Find(name);
    }

    public static Offer Find(string name) => PromoSystem.Instance.GetOffer(name)!;

    /// <param name="steps">Parted by blanks or underscores. "+90" lets minutes pass, "-90" sets the clock back, "restart" and "kill" end the game, all else are events.</param>
    public void Play(string steps)
    {
        // Underscores part steps too, so an event played here can't have one in its name. They let
        // a test play several steps as one, as in "Z_+1".
        foreach (var step in steps.Split([' ', '_'], StringSplitOptions.RemoveEmptyEntries))
        {
            switch (step)
            {
                case ['+' or '-', ..]:
                    Application.Clock.Shift += TimeSpan.FromMinutes(int.Parse(step));
                    // Moving the clock is not enough: the promotion system has to take over the
                    // new time.
                    PromoManager.UpdateCurrentTimestamp();
                    break;
                case "restart":
                    PromoManager.SaveAllDataAndCleanup();
                    Restart(game.Close);
                    break;
                case "kill":
                    // What was saved lies on the disk a second later.
                    game.Pass(1.5);
                    // Nothing is saved on purpose here, unlike in "restart", so the offers must
                    // live with what the game had stored by itself.
                    Restart(() => game.Kill());
                    break;
                default:
                    PromoManager.Publish(step);
                    break;
            }
        }
    }

    public void Dispose() => game.Dispose();

    private void Restart(Action end)
    {
        var now = Application.Clock.GetLocalNow();
        end();
        Open();
        // Puts the clock back to where it stood before the end. If it was 13:00 and the new game
        // starts at 12:00, the shift grows by an hour. Without this, steps would not add up across
        // restarts.
        Application.Clock.Shift += now - Application.Clock.GetLocalNow();
        PromoManager.UpdateCurrentTimestamp();
        foreach (var name in files.Keys)
        {
            Load(name);
        }

        PromoManager.ProcessFocusedOffersState();
        PromoManager.UpdateCurrentTimestamp();
        // Empties the queue before the next step, so that events left from loading don't mix with
        // it.
        PromoManager.PublishQueuedEvents();
    }

    private void Open()
    {
        game.Open();
        Application.Log.Written += entry => Log.Add(entry.Text);
        PromoManager.Initialize(new(new(), new Products(), new(), new(), new Delivery(), new Layouts(), new(), new()));
        PromoManager.PublishQueuedEvents();
    }

    private void Load(string name)
    {
        // Read anew for each load, so no config object is carried from one game into the next.
        var config = Read<OfferConfig>(files[name]);
        (config.name, config.CampaignId) = (name, "test");
        PromoManager.LoadCampaign([config]);
    }

    private sealed class Delivery : DeliveryDelegate
    {
        /// <summary>
        /// Reports completion before it returns, with no layout, so no offer is left waiting for
        /// one.
        /// </summary>
        public override void LoadLayoutForOffer(string campaignName, string offerId, string layoutName, DisplayType displayType, LayoutLoadCompleted onLayoutLoadCompleted) =>
            onLayoutLoadCompleted(null, offerId, displayType);

        public override void UnloadLayout(string campaignName, string layoutName)
        {
        }

        public override Task<T?> LoadGameAsset<T>(string assetName) where T : class => Task.FromResult<T?>(null);

        public override void UnloadGameAsset(string assetName)
        {
        }
    }

    private sealed class Layouts : LayoutDelegate
    {
        public override IReadOnlyDictionary<int, string> GetPromotionDisplayTypes() => new Dictionary<int, string>();
    }

    private sealed class Products : ProductInfoDelegate
    {
        public override string GetPrice(string? productId, string? transactionId) => "";

        public override string GetTransactionDescription(string? productId, string? transactionId) => "";

        public override string GetProductDescription(string? productId, string? transactionId) => "";

        public override string GetAmount(string? productId, string? transactionId) => "";

        public override IList<string> GetTransactionProductIds(string transactionId) => [];
    }
}
