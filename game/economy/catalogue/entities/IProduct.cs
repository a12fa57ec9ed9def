namespace Korvelin.Wallet;

/// <summary>An entry of the catalogue. Two objects that stand for the same entry are equal.</summary>
public interface IBaseEntity : IEquatable<IBaseEntity>
{
    int Id { get; }

    /// <summary>What the game and saves call it.</summary>
    string TextId { get; }
}

/// <summary>Something that a player can own.</summary>
public interface IProduct : IBaseEntity
{
    /// <summary>"cue", "consumable" and so on.</summary>
    string Type { get; }

    /// <summary>What reports call it.</summary>
    string AnalyticsTag { get; }
}

public interface IProductAmount
{
    IProduct Product { get; }

    long Amount { get; }
}

public interface IProductAmountChange
{
    IProduct Product { get; }

    long FromAmount { get; }

    long ToAmount { get; }

    long DeltaAmount { get; }
}
