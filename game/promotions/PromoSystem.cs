namespace Korvelin.PromoSystem;

/// <summary>Knows all offers and their clock, which of them run, and which component shows them in which place.</summary>
/// <remarks>
/// From its file to its card an offer goes this way:
/// <see cref="PromoSystemFetchablesSupport.FetchablesDeliveryDelegate"/> reads the file as an <see cref="OfferConfig"/>;
/// <see cref="LoadStateWithConfiguration"/> makes an <see cref="Offer"/> of it, or lets a saved one go on;
/// the offer's triggers begin it, and it joins <see cref="ActiveOffers"/>;
/// <see cref="AddOfferToComponents"/> gives it to the <see cref="PromotionComponent"/>s of its places, which choose what they show;
/// such a component makes the card that the file names, a template in <see cref="FetchableAssets.FetchableBlueprints"/>;
/// the card's <see cref="PromoSetComponent"/> fills it with the file's "setsData";
/// and a click on it runs an <see cref="ActionComponent"/>, whose purchase the <see cref="ActionDelegate"/> makes.
/// </remarks>
public sealed partial class PromoSystem
{
    private static readonly PerGame<PromoSystem> instance = new(() => new());

    private readonly List<Offer> activeOffers = [];

    /// <summary>Another list takes its place when one comes or goes: somebody may be going through it.</summary>
    private Offer[] offers = [];

    public static PromoSystem Instance => instance.Value;

    /// <summary>All there are, whatever their state.</summary>
    public IReadOnlyList<Offer> Offers => offers;

    /// <summary>Those that run, in their order.</summary>
    public IReadOnlyList<Offer> ActiveOffers => activeOffers;

    /// <summary>What the shop is to sell in place of something else, as long as those run.</summary>
    public IEnumerable<StoreChanges> ActiveStoreChanges => activeOffers.SelectMany(offer => offer.Config.StoreChanges.Process());

    public DataAccessPersistenceManager DataAccessPersistenceManager { get; } = new();

    /// <summary>What the player's clock has shown at most.</summary>
    public long CurrentTimestamp { get; private set; }

    public Offer? GetOffer(string offerName) => Offers.FirstOrDefault(offer => offer.Config.OfferName == offerName);

    /// <summary>Offers that the player has already go on where they were saved.</summary>
    public void LoadStateWithConfiguration(IEnumerable<OfferConfig> offerConfigs)
    {
        foreach (var config in offerConfigs.Where(config => config.ShouldInstanceOffer.Process()))
        {
            if (Restore(config) is { } saved)
            {
                AddOffer(saved);
                if (saved is { IsEnabled: true, OfferState: OfferState.Active })
                {
                    PromoManager.DeliveryDelegate.RequestVisualAssets(config);
                }
            }
            else
            {
                var offer = new Offer(config);
                AddOffer(offer);

                // The clock may have been set back: then nothing moves until it has caught up, and a new offer would wait for that too.
                TryWith(offer, static (offer, now) => offer.SetCurrentTimestamp(now));
            }
        }
    }

    /// <summary>A time before the last one counts for nothing.</summary>
    public void SetCurrentTimestamp(long timestamp)
    {
        if (timestamp < CurrentTimestamp)
        {
            return;
        }

        CurrentTimestamp = timestamp;
        foreach (var offer in offers)
        {
            if (offer.CurrentTimestamp < timestamp && !offer.IsOfferKilled)
            {
                TryWith(offer, static (offer, now) => offer.SetCurrentTimestamp(now));
            }
        }
    }

    public void UpdateIsEnabled()
    {
        foreach (var offer in offers)
        {
            if (!offer.IsOfferKilled)
            {
                TryWith(offer, static (offer, now) => offer.UpdateIsEnabled(now));
            }
        }
    }

    public void ProcessFocusedOffersState()
    {
        foreach (var offer in activeOffers.ToArray())
        {
            offer.ProcessPendingDismissEvents();
        }
    }

    public void SetIsReady(bool isReady, string offerName) => GetOffer(offerName)?.SetIsReady(isReady);

    /// <summary>Something is wrong with the offer: it is gone until the next start.</summary>
    public void Drop(Offer offer, string reason)
    {
        Application.Log.Warning($"The offer {offer.Config.OfferName} is left out: {reason}");
        Remove(offer);
    }

    /// <summary>For developers: it begins from the beginning, as for a player who never had it.</summary>
    public void Forget(Offer offer)
    {
        Remove(offer);
        StorageUtils.DeleteFromDisk(offer.Config.OfferId, offer.Config.CampaignId);
        LoadStateWithConfiguration([offer.Config]);
    }

    /// <summary>So do all, and their clock is that of the player again.</summary>
    public void ForgetAll()
    {
        CurrentTimestamp = WallClock.Now;
        Array.ForEach(offers, Forget);
    }

    internal void OfferActivated(Offer offer)
    {
        if (offer.IsOpen && !activeOffers.Contains(offer))
        {
            activeOffers.Add(offer);
            activeOffers.Sort(new OfferPriorityComparer());
        }
    }

    internal void OfferDeactivated(Offer offer)
    {
        activeOffers.Remove(offer);
        RemoveOfferFromComponents(offer);
    }

    internal void Cleanup()
    {
        foreach (var offer in offers)
        {
            foreach (var display in offer.Displays)
            {
                PromoManager.DeliveryDelegate.UnloadLayout(offer.Config.CampaignId, display.DisplayName);
            }
        }

        foreach (var component in ComponentPerDisplayType.Values.Distinct().ToArray())
        {
            component.CloseDisplay();
        }

        PromoEventDispatcher.CleanUp();
        offers = [];
        activeOffers.Clear();
        ComponentPerDisplayType.Clear();
        DataAccessPersistenceManager.ClearPersistenceKeys();
        ActionManager.ClearWaitingActions();
        CurrentTimestamp = 0;
    }

    private static Offer? Restore(OfferConfig config)
    {
        if (!StorageUtils.LoadFromDisk<Offer>(config.OfferId, config.CampaignId, out var saved))
        {
            return null;
        }

        try
        {
            saved.SetConfigAfterLoad(config);
            return saved;
        }
        catch (FormatException e)
        {
            saved.Abandon();
            Application.Log.Warning($"The offer {config.OfferName} begins anew: {e.Message}");
            return null;
        }
    }

    private void Remove(Offer offer)
    {
        offer.Abandon();
        offers = [.. offers.Where(other => other != offer)];
        OfferDeactivated(offer);
    }

    private void AddOffer(Offer offer)
    {
        offers = [.. offers, offer];
        OfferActivated(offer);
    }

    /// <summary>One broken offer costs neither the others nor whoever tells of an event.</summary>
    private void TryWith(Offer offer, Action<Offer, long> action)
    {
        try
        {
            action(offer, CurrentTimestamp);
        }
        catch (Exception e)
        {
            Application.Log.Exception(e, offer.Config);
            Drop(offer, "it is broken");
        }
    }
}
