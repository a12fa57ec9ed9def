namespace Runa;

/// <summary>An end of a track that can be bound to an object, under its source object.</summary>
public sealed record TrackOutput(object SourceObject);
