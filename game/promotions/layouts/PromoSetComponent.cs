namespace Korvelin.PromoSystem;

/// <param name="MethodName">One of <see cref="PromoSetters"/>.</param>
/// <param name="Target">A part of the card, or one of its scene objects.</param>
public sealed record SetNodeItemInformation(string MethodName, object Target);

/// <summary>Fills a card with what its offer's file says: each name there stands for one or more parts of the card.</summary>
public sealed class PromoSetComponent : SceneComponent
{
    public Dictionary<string, SetNodeItemInformation[]> PromoSetDictionary { get; init; } = [];

    /// <summary>The card can be seen.</summary>
    public bool SetIsReady { get; private set; }

    /// <summary>Names that the card doesn't know are passed over, and parts that aren't named stay as they are.</summary>
    /// <returns>Whether all that was named is there.</returns>
    public async Task<bool> ProcessPromoSet(IReadOnlyDictionary<string, object?>? setsInformation)
    {
        SetIsReady = false;
        try
        {
            var reloads = GetReloadableComponents(setsInformation ?? new Dictionary<string, object?>()).Select(component => component.ReloadComponentAsync()).ToArray();
            return Array.TrueForAll(await Task.WhenAll(reloads), isThere => isThere);
        }
        finally
        {
            SetIsReady = true;
        }
    }

    private List<ReloadableComponent> GetReloadableComponents(IReadOnlyDictionary<string, object?> setsInformation)
    {
        var changed = new List<ReloadableComponent>();
        foreach (var (key, value) in setsInformation)
        {
            foreach (var (method, target) in PromoSetDictionary.GetValueOrDefault(key, []))
            {
                PromoSetters.Set(method, target, value);
                if (target is ReloadableComponent component && !changed.Contains(component))
                {
                    changed.Add(component);
                }
            }
        }

        return changed;
    }
}
