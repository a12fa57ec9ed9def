namespace Korvelin.PromoSystem;

/// <summary>A part of a card that needs to know whose card it is.</summary>
public interface IOfferDependent
{
    /// <returns>False when it doesn't take the offer.</returns>
    bool SetOffer(Offer offer);
}
