namespace Korvelin.Shop;

/// <summary>Leads to a section of the shop.</summary>
public abstract class ShopTab : SceneComponent
{
    private Action? onTabButtonPressCallback;

    public DisplayType? DisplayType { get; private set; }

    /// <summary>The key of the section's name.</summary>
    public string SectionNameTag { get; private set; } = "";

    /// <summary>Lights it, or not, and goes nowhere.</summary>
    public abstract void ToggleTabWithoutButtonPress(bool value);

    public virtual void SetTabSettings(DisplayType displayType, SceneNode parent, string sectionNameTag, Action onTabButtonPress)
    {
        (DisplayType, SectionNameTag) = (displayType, sectionNameTag);
        onTabButtonPressCallback += onTabButtonPress;
    }

    public virtual void OnTabButtonPress(bool isOn)
    {
        if (isOn)
        {
            onTabButtonPressCallback?.Invoke();
        }
    }

    public virtual void UnsubscribeToOnTabButtonPress() => onTabButtonPressCallback = null;
}
