namespace Rackmoor;

/// <summary>When in the day a robot plays: the share of his final score over the tournament's time.</summary>
public sealed class ProgressionCurve : CollectionItem<ProgressionCurve>
{
    public required AnimationCurve curve;
}

/// <summary>Most of it is done by nine in the evening: who goes to bed finds himself near the same place in the morning.</summary>
public sealed class ProgressionCurves : AssetCollection<ProgressionCurve>
{
    public const string Id = "efdc06126d415c3e82c83f0f2ff90018";

    public override string Identifier => Id;

    protected override IEnumerable<ProgressionCurve> CreateItems() =>
    [
        Create("morning", (0, 0), (0.1f, 0.15f), (0.35f, 0.7f), (0.6f, 0.95f), (1, 1)),
        Create("afternoon", (0, 0), (0.3f, 0.1f), (0.5f, 0.7f), (0.65f, 0.95f), (1, 1)),
        Create("all day", (0, 0), (0.2f, 0.2f), (0.7f, 0.9f), (1, 1)),
        Create("evening", (0, 0), (0.45f, 0.2f), (0.65f, 0.85f), (0.8f, 1), (1, 1)),
        Create("noon", (0, 0), (0.25f, 0.1f), (0.4f, 0.75f), (0.7f, 0.9f), (1, 1)),
        Create("twice", (0, 0), (0.15f, 0.45f), (0.5f, 0.5f), (0.7f, 0.9f), (0.8f, 1), (1, 1)),
    ];

    private static ProgressionCurve Create(string name, params (float Time, float Share)[] points) => new() { name = name, curve = AnimationCurve.Lines(points) };
}
