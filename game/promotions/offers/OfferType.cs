namespace Korvelin.PromoSystem;

/// <summary>Why there is an offer. The higher one is shown first.</summary>
public enum OfferType
{
    None = 0,
    Information = 50,
    TimeBased = 100,
    Triggered = 150,
}
