using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What each video in a row brings.</summary>
[TableSchema("progressiveVideoRewardsPrizes")]
public sealed class ProgressiveVideoRewardsPrizes() : Table<ProgressiveVideoRewardsPrizes.Key, ProgressiveVideoRewardsPrize>(row => new(row.Step, row.Reward))
{
    public override object ParsePrimaryKey(IReadOnlyDictionary<string, object?> keyDict) => new Key((int)keyDict["step"]!, (string)keyDict["reward"]!);

    public sealed record Key(int Step, string Reward);
}

public sealed class ProgressiveVideoRewardsPrize
{
    [AtLeast(1)]
    public int Step { get; init; }

    /// <summary>A product's id.</summary>
    public required string Reward { get; init; }

    [AtLeast(1)]
    public int Amount { get; init; }

    [NamesBundle]
    public string RewardBundleID { get; init; } = "";

    /// <summary>"required": always given. "random": one of these is.</summary>
    [NamesOneOf("mode", "required", "random")]
    public string Mode { get; init; } = "";

    /// <summary>How it is shown: "single_product" or "box".</summary>
    [NamesOneOf("type", "single_product", "box")]
    public string RewardType { get; init; } = "";
}
