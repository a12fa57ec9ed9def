/*
 * Stands in for a display and records what the promotion system tells it, so that a test can read
 * which offers it got, which ended and whether it was closed. It draws nothing and answers the
 * system's questions with fixed values.
 */
using Korvelin.PromoSystem;

namespace Tests.Game.Promotions;

/// <summary>Shows offers in the shop's places, as the shop does.</summary>
internal sealed class TestDisplay(params DisplayType[] displayTypes) : IPromotionComponent
{
    /// <summary>
    /// Replaced by a fresh copy at each call, so it holds the latest list and not a history, unlike
    /// Ended.
    /// </summary>
    public List<Offer> Offers { get; private set; } = [];

    public List<Offer> Ended { get; } = [];

    public int NumberOfDisplays { get; init; } = -1;

    public bool IsClosed { get; private set; }

    public PromoAnalytics.DisplayGenerationType DisplayGenerationType => PromoAnalytics.DisplayGenerationType.Manual;

    public DisplayType[] DisplayTypes => displayTypes;

    public bool ShowsAutoDisplays => false;

    public bool IsShowingDisplay => true;

    public bool isActiveAndEnabled => true;

    public bool ShouldSendAnalyticsEvents => false;

    public void OnOfferIsReady(Offer offer, IList<Offer> offers) => Offers = [.. offers];

    public void OnOfferDeactivated(Offer offer) => Ended.Add(offer);

    public void OnRegister(IList<Offer> offers) => Offers = [.. offers];

    public bool OfferMeetsRequirementsToShow(Offer offer) => true;

    public bool ShowOffer(Offer offer) => false;

    /// <summary>
    /// Needs at least one type passed to the constructor, as an empty array would throw here.
    /// </summary>
    public DisplayType GetMainDisplayType(bool isAnalyticsDisplayType) => displayTypes[0];

    public void CloseDisplay() => IsClosed = true;
}
