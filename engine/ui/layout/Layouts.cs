namespace Runa;

/// <summary>Applies the layout rules of the interface, until nothing changes any more.</summary>
public sealed class Layouts
{
    /// <summary>Rules that contradict each other would go on for ever.</summary>
    private const int MostRounds = 10;

    private readonly List<LayoutRule> rules = [];

    /// <summary>Rules are being applied at this moment.</summary>
    public bool IsRebuilding { get; private set; }

    /// <summary>Brings all layouts up to date now, or only those on and below one object.</summary>
    public void Rebuild(SceneNode? root = null)
    {
        if (IsRebuilding)
        {
            return;
        }

        IsRebuilding = true;
        for (var round = 0; round < MostRounds && ApplyAll(root); round++)
        {
        }

        IsRebuilding = false;
    }

    internal void Add(LayoutRule rule) => rules.Add(rule);

    internal void Remove(LayoutRule rule) => rules.Remove(rule);

    private bool ApplyAll(SceneNode? root)
    {
        var hasChanged = false;
        for (var i = 0; i < rules.Count; i++)
        {
            var rule = rules[i];
            if (root is null || rule.Node.IsWithin(root))
            {
                try
                {
                    hasChanged |= rule.Apply();
                }
                catch (Exception e)
                {
                    Application.Log.Exception(e, rule);
                }
            }
        }

        return hasChanged;
    }
}
