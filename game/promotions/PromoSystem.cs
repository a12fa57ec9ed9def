namespace Korvelin.PromoSystem;

/// <summary>Knows all offers, and which component shows them in which place.</summary>
public sealed class PromoSystem
{
    private static readonly PerGame<PromoSystem> instance = new(() => new());

    private readonly List<Offer> offers = [];

    public static PromoSystem Instance => instance.Value;

    /// <summary>Those that haven't ended.</summary>
    public IReadOnlyList<Offer> Offers => offers;

    public Dictionary<DisplayType, IPromotionComponent> ComponentPerDisplayType { get; } = [];

    public Offer? GetOffer(string offerName) => offers.Find(offer => offer.Config.OfferName == offerName);

    public void LoadStateWithConfiguration(IEnumerable<OfferConfig> offerConfigs)
    {
        var added = offerConfigs.Select(config => new Offer(config)).ToArray();
        offers.AddRange(added);
        offers.Sort(new OfferPriorityComparer());
        foreach (var offer in added)
        {
            AddOfferToComponents(offer);
        }
    }

    /// <summary>A component that wants a place where another one stands gets nothing.</summary>
    public void RegisterDisplayComponent(IPromotionComponent component)
    {
        foreach (var displayType in component.DisplayTypes)
        {
            if (!ComponentPerDisplayType.TryAdd(displayType, component))
            {
                return;
            }
        }

        component.OnRegister(GetOffersForComponent(component));
    }

    public void UnregisterDisplayComponent(IPromotionComponent component)
    {
        foreach (var displayType in component.DisplayTypes.Where(type => ComponentPerDisplayType.GetValueOrDefault(type) == component))
        {
            ComponentPerDisplayType.Remove(displayType);
        }
    }

    /// <returns>False when nobody shows single offers in a place of this name.</returns>
    public bool ShowOfferForDisplayType(string displayType, Offer offer) =>
        GetComponentsWithDisplayTypesOfOffer(offer).FirstOrDefault(component => component.GetMainDisplayType(false).GetName() == displayType) is { } found && found.ShowOffer(offer);

    internal void OfferDeactivated(Offer offer)
    {
        offers.Remove(offer);
        foreach (var component in GetComponentsWithDisplayTypesOfOffer(offer))
        {
            component.OnOfferDeactivated(offer);
        }
    }

    internal void Cleanup()
    {
        foreach (var component in ComponentPerDisplayType.Values.Distinct().ToArray())
        {
            component.CloseDisplay();
        }

        PromoEventDispatcher.CleanUp();
        offers.Clear();
        ComponentPerDisplayType.Clear();
        ActionManager.ClearWaitingActions();
    }

    /// <summary>The first ones in their order that can be had and that the component wants.</summary>
    private List<Offer> GetOffersForComponent(IPromotionComponent component)
    {
        var chosen = offers.Where(offer => component.DisplayTypes.Any(type => offer.GetDisplay(type) is not null) && offer.IsVisible && component.OfferMeetsRequirementsToShow(offer));
        return [.. component.NumberOfDisplays < 0 ? chosen : chosen.Take(component.NumberOfDisplays)];
    }

    private IPromotionComponent[] GetComponentsWithDisplayTypesOfOffer(Offer offer) =>
        [.. offer.Displays.Select(display => ComponentPerDisplayType.GetValueOrDefault(display.DisplayType)).OfType<IPromotionComponent>().Distinct()];

    private void AddOfferToComponents(Offer offer)
    {
        foreach (var component in GetComponentsWithDisplayTypesOfOffer(offer))
        {
            if (GetOffersForComponent(component) is var chosen && chosen.Contains(offer))
            {
                component.OnOfferIsReady(offer, chosen);
            }
        }
    }
}
