namespace Rackmoor;

/// <summary>How the boxes look.</summary>
public sealed class RewardBoxesVisuals : AssetCollection<RewardBoxVisual>
{
    protected override IEnumerable<RewardBoxVisual> CreateItems() =>
    [
        Create("big"),
        Create("small"),
        Create("coin"),
        Create("midCityRandom"),
        Create("midCityCue"),
    ];

    private static RewardBoxVisual Create(string id) => new() { name = id, Sprite = new(Icons.Chest, new(256)) };
}

public sealed class RewardBoxVisual : CollectionItem<RewardBoxVisual>
{
    public string BoxID => name;

    public required Sprite Sprite { get; init; }
}
