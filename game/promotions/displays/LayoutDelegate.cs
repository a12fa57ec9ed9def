namespace Korvelin.PromoSystem;

/// <summary>Knows the places where offers are shown, and which of them can be seen together.</summary>
public abstract class LayoutDelegate
{
    public abstract IReadOnlyDictionary<int, string> GetPromotionDisplayTypes();

    /// <summary>What covers other things waits until nobody else shows an offer.</summary>
    public virtual bool CanShowPromotionDisplayForComponent(PromotionComponent component) =>
        component is not CoveringComponent || GetPromotionComponents().All(other => other == component || !other.IsShowingDisplay);

    public void RefreshPromotionComponents()
    {
        foreach (var component in GetPromotionComponents())
        {
            component.Refresh();
        }
    }

    private static PromotionComponent[] GetPromotionComponents() => [.. Application.Scenes.FindAll<PromotionComponent>()];
}
