using Korvelin.Framework.Pooling;

namespace Rackmoor;

/// <summary>Keeps the cards ready that show rules, as long as levels are described.</summary>
public sealed partial class RulesDatabase
{
    private readonly List<RuleNodeBlueprint> pooledItems = [];

    public void CreateBlueprintsPool()
    {
        pooledItems.Clear();
        pooledItems.AddRange(ChosenRules.Select(rule => rule.RuleNodeBlueprint).OfType<RuleNodeBlueprint>());
        pooledItems.ForEach(blueprint => SimplePool.Preload(blueprint, 1));
    }

    /// <summary>Cards that still show go as well.</summary>
    public void DestroyBlueprintsPool()
    {
        pooledItems.ForEach(SimplePool.DestroyPool);
        pooledItems.Clear();
    }
}
