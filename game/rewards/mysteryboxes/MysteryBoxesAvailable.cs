using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What the mystery boxes may hold.</summary>
[TableSchema("mysteryBoxesAvailable")]
public sealed class MysteryBoxesAvailable() : Table<MysteryBoxesAvailable.Key, MysteryBoxesAvailableEntity>(row => new(row.BoxID, row.Reward))
{
    public override object ParsePrimaryKey(IReadOnlyDictionary<string, object?> keyDict) => new Key((string)keyDict["boxID"]!, (string)keyDict["reward"]!);

    public sealed record Key(string BoxID, string Reward);
}

public sealed class MysteryBoxesAvailableEntity
{
    public required string BoxID { get; init; }

    /// <summary>A product's id.</summary>
    public required string Reward { get; init; }

    [AtLeast(1)]
    public int RewardAmount { get; init; }

    [NamesBundle]
    public string RewardBundleID { get; init; } = "";

    /// <summary>"required": always in it. "random": one of these is. "random-independent": each has a chance of its own.</summary>
    [NamesOneOf("type", MysteryBoxesService.RewardTypeRequiredPrize, MysteryBoxesService.RewardTypeRandomPrize, MysteryBoxesService.RewardTypeRandomIndependentPrize)]
    public string RewardType { get; init; } = "";

    public float PrizeChance { get; init; }
}
