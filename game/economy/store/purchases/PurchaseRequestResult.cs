namespace Korvelin.InAppPurchases;

/// <summary>Whether the store takes up a purchase.</summary>
public enum PurchaseRequestResult
{
    OK,
    Invalid,
    Unknown,
    NotAllowed,
    Error,
}
