/*
 * Builds the shop step by step and keeps its tabs in line with the list of offers. Build asks
 * which sections have offers, makes their tabs, waits for the blueprints, fills the list, jumps to
 * a wanted section and then reports that the shop is ready. After that the list leads: its events
 * light the tab of the section in front and remove the tab of a section that is gone. In the other
 * direction, a click on a tab scrolls the list.
 */
using System.Collections;

namespace Korvelin.Shop;

/// <summary>Builds a shop of its sections, and keeps a tab for each of them that has offers.</summary>
public class ShopManager : SceneComponent
{
    public ShopSection[] sections = [];
    public bool hasTabs;

    /// <summary>The template of the first tab.</summary>
    public Blueprint? beginningTab;

    public Blueprint? middleTab;
    public Blueprint? endingTab;
    public SceneNode? tabsParent;
    public required ShopDisplayComponent displayComponent;

    /// <summary>Of the way to a section whose tab was clicked, in seconds.</summary>
    public float normalizedPositionDuration = 0.5f;

    private readonly List<ShopTab> shopTabs = [];
    /// <summary>
    /// Null until the list first reports a section; remembered so that a tab which changes its
    /// section can be lit rightly.
    /// </summary>
    private DisplayType? sectionInFront;

    /// <summary>The shop can be seen.</summary>
    public event Action? OnShopInitialized;

    /// <summary>In their order on the screen.</summary>
    public IReadOnlyList<ShopTab> ShopTabs => shopTabs;

    /// <summary>
    /// Returns before the shop is ready, since Build may wait over several frames;
    /// OnShopInitialized marks the end.
    /// </summary>
    public void InitializeShop(ShopRedirectOptions redirectOptions) => ResumableSurrogate.StartResumable(Build(redirectOptions), this);

    /// <summary>Leads there, as its tab does.</summary>
    public void ShowSection(DisplayType displayType) => displayComponent.RedirectToShopSection(displayType, 0, null, skipAnimation: false, normalizedPositionDuration);

    public virtual void ExitShop() => displayComponent.Node.IsActive = false;

    protected override void OnWake()
    {
        displayComponent.OnFocusedSectionChanged += ToggleShopTab;
        displayComponent.OnSectionRemoved += RemoveSection;
    }

    protected override void OnDestroy()
    {
        displayComponent.OnFocusedSectionChanged -= ToggleShopTab;
        displayComponent.OnSectionRemoved -= RemoveSection;
    }

    private IEnumerator Build(ShopRedirectOptions redirectOptions)
    {
        var displaysWithOffers = displayComponent.ProcessShopOffers(sections.Select(section => section.displayType));
        if (hasTabs)
        {
            InitializeShopTabs(displaysWithOffers);
        }

        displayComponent.LoadShopBlueprints();
        // Looks again each frame; the models are added once the blueprints are there.
        while (!displayComponent.ShopBlueprintsAreInitialized)
        {
            yield return null;
        }

        displayComponent.AddPromoModelsToRcy(sections.ToDictionary(section => section.displayType, section => section.segments));
        if (redirectOptions.TargetDisplayType is { } target)
        {
            // Jumps without animation and before the event, so a listener that reveals the shop
            // shows it already at its target.
            displayComponent.RedirectToShopSection(target, redirectOptions.TargetSegmentId, redirectOptions.TargetOffer, skipAnimation: true, 0);
        }

        OnShopInitialized?.Invoke();
    }

    private void InitializeShopTabs(HashSet<DisplayType> displaysWithOffers)
    {
        // Follows the order of sections, not that of the set, which has none to rely on.
        foreach (var section in sections.Where(section => displaysWithOffers.Contains(section.displayType)))
        {
            // With three sections the counts 0, 1 and 2 give the beginning, middle and ending
            // template. A single section gets the beginning one, as that is asked first. The end
            // is found by the size of the set, which must therefore hold no type that is missing
            // from sections.
            var template = shopTabs.Count == 0 ? beginningTab : shopTabs.Count + 1 == displaysWithOffers.Count ? endingTab : middleTab;
            var tab = template!.Create(tabsParent).GetComponent<ShopTab>()!;
            shopTabs.Add(tab);
            SetTab(tab, section.displayType, section.nameTag);
        }
    }

    private void SetTab(ShopTab tab, DisplayType displayType, string nameTag) =>
        tab.SetTabSettings(displayType, tabsParent!, nameTag, () => ShowSection(displayType));

    private void ToggleShopTab(DisplayType displayType)
    {
        sectionInFront = displayType;
        // Exactly the tabs of this type are lit, and without a press, so the list isn't sent
        // scrolling by its own report.
        shopTabs.ForEach(tab => tab.ToggleTabWithoutButtonPress(tab.DisplayType == displayType));
    }

    private void RemoveSection(DisplayType displayType)
    {
        // Finds nothing if the shop has no tabs or the section never had one.
        var index = shopTabs.FindIndex(tab => tab.DisplayType == displayType);
        if (index < 0)
        {
            return;
        }

        var (tab, last) = (shopTabs[index], shopTabs.Count - 1);
        // Applies from three tabs on. With two, the outer tab is simply destroyed and the other
        // keeps its look.
        if (last > 1 && (index == 0 || index == last))
        {
            // The outer tabs have a look of their own: they stay, and take over from their neighbours.
            var taken = index == 0 ? 1 : last - 1;
            var neighbour = shopTabs[taken];
            // Take tabs for A, B and C, and A goes: the first tab moves to place 1 and now stands
            // for B, B's old tab is destroyed, and RemoveAt(0) leaves B and C. Until then the
            // first tab is in the list twice.
            shopTabs[taken] = tab;
            // The old click action has to go before SetTab hands over the new one, or a click
            // could still lead to the removed section.
            tab.UnsubscribeToOnTabButtonPress();
            SetTab(tab, neighbour.DisplayType!, neighbour.SectionNameTag);
            // The tab still shows the state of its former section, so it is set anew for the one
            // it has taken over.
            tab.ToggleTabWithoutButtonPress(tab.DisplayType == sectionInFront);
            tab = neighbour;
        }

        // By now this is either the removed section's own tab or the neighbour whose section was
        // taken over.
        tab.Node.Destroy();
        shopTabs.RemoveAt(index);
    }
}
