namespace Korvelin.PromoSystem;

/// <summary>Knows the places where offers are shown.</summary>
public abstract class LayoutDelegate
{
    public abstract IReadOnlyDictionary<int, string> GetPromotionDisplayTypes();
}
