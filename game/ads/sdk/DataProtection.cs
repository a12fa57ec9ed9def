namespace Kv.Ads;

/// <summary>A law about the player's data, and what he has agreed to under it.</summary>
public interface IDataProtection;

public sealed record GDPRDataProtection(bool Consent) : IDataProtection;

public sealed record CCPADataProtection(bool Consent) : IDataProtection;
