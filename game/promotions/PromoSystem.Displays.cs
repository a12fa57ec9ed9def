/*
 * Links offers with the components that show them, by way of a table that gives each display type
 * to one component. A component that registers gets its offers at once through
 * GetOffersForComponent. Later, AddOfferToComponents and RemoveOfferFromComponents tell the
 * components concerned when an offer comes or goes.
 */
namespace Korvelin.PromoSystem;

/// <summary>Gives the offers to those who show them.</summary>
public partial class PromoSystem
{
    public Dictionary<DisplayType, IPromotionComponent> ComponentPerDisplayType { get; } = [];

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
        // Only places that this component holds are freed; one that belongs to another stays.
        // Removing while going through is fine, because the loop runs over the component's types
        // and not over the table.
        foreach (var displayType in component.DisplayTypes.Where(type => ComponentPerDisplayType.GetValueOrDefault(type) == component))
        {
            ComponentPerDisplayType.Remove(displayType);
        }
    }

    /// <returns>False when nobody shows single offers in a place of this name.</returns>
    public bool ShowOfferForDisplayType(string displayType, Offer offer) =>
        GetComponentsWithDisplayTypesOfOffer(offer).FirstOrDefault(component => component.GetMainDisplayType(false).GetName() == displayType) is { } found && found.ShowOffer(offer);

    /// <summary>The first ones in their order that can be had and that the component wants.</summary>
    public List<Offer> GetOffersForComponent(IPromotionComponent component)
    {
        if (component.NumberOfDisplays == 0)
        {
            return [];
        }

        // The loop needs a copy: an offer that throws is dropped by TryWith, which takes it out of
        // activeOffers. The refresh comes before the choice because order, displays and visibility
        // all depend on it.
        foreach (var offer in activeOffers.ToArray())
        {
            TryWith(offer, static (offer, _) =>
            {
                offer.UpdateOfferPriority();
                offer.UpdateDisplayConfigs();
                offer.UpdateIsVisible();
            });
        }

        var chosen = activeOffers.Order(new OfferPriorityComparer())
            .Where(offer => offer is { IsVisible: true, IsReady: true } && component.DisplayTypes.Any(type => offer.GetDisplay(type) is not null) && component.OfferMeetsRequirementsToShow(offer));
        // A negative number means no limit: of four suitable offers, -1 gives all four and 2 the
        // first two.
        return [.. component.NumberOfDisplays < 0 ? chosen : chosen.Take(component.NumberOfDisplays)];
    }

    internal void AddOfferToComponents(Offer offer)
    {
        foreach (var component in GetComponentsWithDisplayTypesOfOffer(offer))
        {
            // An offer that others of higher priority crowd out isn't announced. The pattern with
            // var matches in any case and only names the list.
            if (GetOffersForComponent(component) is var chosen && chosen.Contains(offer))
            {
                component.OnOfferIsReady(offer, chosen);
            }
        }
    }

    internal void RemoveOfferFromComponents(Offer offer)
    {
        foreach (var component in GetComponentsWithDisplayTypesOfOffer(offer))
        {
            component.OnOfferDeactivated(offer);
        }
    }

    /// <summary>
    /// Distinct makes sure that a component holding two of the offer's places is told once. The
    /// array is complete before anyone is told, so components may register or unregister meanwhile.
    /// </summary>
    private IPromotionComponent[] GetComponentsWithDisplayTypesOfOffer(Offer offer) =>
        [.. offer.Displays.Select(display => ComponentPerDisplayType.GetValueOrDefault(display.DisplayType)).OfType<IPromotionComponent>().Distinct()];
}
