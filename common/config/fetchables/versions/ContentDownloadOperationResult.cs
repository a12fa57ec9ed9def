namespace Korvelin.FetchableAssets;

/// <summary>A version that is whole on this machine.</summary>
/// <param name="Version">Its number.</param>
/// <param name="ContentCatalogData">Null for the one that came with the build.</param>
/// <param name="Count">So many files had to be fetched.</param>
/// <param name="Size">Their bytes.</param>
public sealed record ContentDownloadOperationResult(int Version, ContentCatalogData? ContentCatalogData = null, int Count = 0, long Size = 0);
