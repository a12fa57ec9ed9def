using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>The column names a product.</summary>
public sealed class NamesProductAttribute() : NamesAttribute("product")
{
    public override bool IsThere(object name) => EconomyWrapper.GetProduct((string)name) is not null;
}

/// <summary>The column names a bundle.</summary>
public sealed class NamesBundleAttribute() : NamesAttribute("bundle")
{
    public override bool IsThere(object name) => EconomyWrapper.GetBundle((string)name) is not null;
}

/// <summary>The column names a purchase.</summary>
public sealed class NamesTransactionAttribute() : NamesAttribute("transaction")
{
    public override bool IsThere(object name) => EconomyWrapper.GetTransaction((string)name) is not null;
}
