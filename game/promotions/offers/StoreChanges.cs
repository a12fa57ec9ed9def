namespace Korvelin.PromoSystem;

/// <summary>While an offer runs, the shop sells one product in place of another.</summary>
public sealed record StoreChanges(string ProductToActivate, string ProductToDeactivate);
