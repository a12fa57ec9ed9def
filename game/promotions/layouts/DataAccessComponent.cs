namespace Korvelin.PromoSystem;

/// <summary>Fills a part of the card with what fits this player.</summary>
public sealed class DataAccessComponent : ReloadableComponent
{
    /// <summary>What decides it, by the names of <see cref="PromoSetters"/>.</summary>
    public required IReadOnlyDictionary<string, DataNode> DataAccessDictionary { get; init; }

    public required ReloadableComponent TargetComponent { get; init; }

    public override async Task<bool> ReloadComponentAsync()
    {
        foreach (var (method, tree) in DataAccessDictionary)
        {
            PromoSetters.Set(method, TargetComponent, tree.Resolve());
        }

        return IsReady = await TargetComponent.ReloadComponentAsync();
    }
}
