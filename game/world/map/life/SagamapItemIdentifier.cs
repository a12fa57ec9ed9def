namespace Rackmoor;

/// <summary>A kind of small life on the map: smoke, gulls, boats.</summary>
public sealed class SagamapItemIdentifier : CollectionItem<SagamapItemIdentifier>
{
    /// <summary>What shows it.</summary>
    public Blueprint<SagamapItemControllerBase>? ParticleBlueprint { get; init; }

    /// <summary>As many as one view rarely needs more of.</summary>
    public int InitialPoolSize { get; init; }
}

public sealed record SagamapParticleIdentifierIndirectReference(string Identifier) : IndirectReference<SagamapItemIdentifier>(Identifier);
