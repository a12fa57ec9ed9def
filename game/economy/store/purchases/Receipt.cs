namespace Korvelin.InAppPurchases;

/// <summary>With what a store proves a purchase.</summary>
public interface Receipt;

public sealed record GooglePlayReceipt(string Data, string Signature) : Receipt;

public sealed record AppleReceipt(byte[] Data) : Receipt;

/// <summary>Of a store that has nothing to prove.</summary>
public sealed record StubReceipt : Receipt
{
    public string Data => "stub_receipt";

    public string Signature => "stub_signature";
}
