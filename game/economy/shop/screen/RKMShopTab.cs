/*
 * Builds a tab from two faces, one for the quiet and one for the lit state, and lets a KVToggle
 * choose between them. CreateTemplate composes the node, OnWake connects the toggle with the click
 * action, and SetTabSettings gives both faces the section's name and icon. The manager sets the
 * tab's state without a click whenever another section comes to the front.
 */
using Korvelin.Localization;
using Korvelin.Rackmoor.Promos;
using Korvelin.Shop;
using Rackmoor;

namespace Korvelin.Rackmoor.Shop;

/// <summary>A tab of the bar below the shop's cards: an icon and the section's name.</summary>
public sealed class RKMShopTab : ShopTab
{
    private const float Height = 82;

    private static readonly TextStyle Quiet = TextStyles.Heading(30, Color.Hex("#D5E2FF"), Color.Hex("#0A1233")) with { HasCapitals = true };

    /// <summary>
    /// Place 0 belongs to the quiet face and place 1 to the lit one, here and in icons. Both are
    /// filled alike, so name and icon stay the same when the face changes.
    /// </summary>
    private readonly LocalizedText[] localizedTexts = [new(), new()];
    private readonly Image[] icons = [new(), new()];
    /// <summary>
    /// Found in OnWake, so the tab must have woken before its state is set.
    /// </summary>
    private KVToggle kvToggle = null!;

    /// <param name="color">Of the tab that is lit.</param>
    /// <param name="isFirst">Its left end is round.</param>
    /// <param name="isLast">Its right end is round.</param>
    public static Blueprint CreateTemplate(Color color, bool isFirst = false, bool isLast = false) => new("Tab", () =>
    {
        // Runs for each tab that is created, so no two tabs share texts, icons or faces.
        var tab = new RKMShopTab();
        var off = tab.CreateFace(0, new TabFace(isFirst, isLast), Quiet, 58, Place.Fill(4, 6, 4, 6));
        var on = tab.CreateFace(1, new ButtonFace(color), TextStyles.OnButton(color, 34), 66, Place.Fill(2, -3, 2, -5));
        return new("", Place.Centre(380, Height))
        {
            new NonDrawingGraphic(),
            new Toggle(),
            new KVToggle { objectOff = off, objectOn = on },
            new ClickSound(),
            tab,
            off,
            on,
        };
    });

    /// <summary>
    /// Raises no change. Otherwise a section scrolled to the front would count as a click on its
    /// tab, and the list would be sent there again.
    /// </summary>
    public override void ToggleTabWithoutButtonPress(bool value) => kvToggle.SetIsOnWithoutNotify(value);

    public override void SetTabSettings(DisplayType displayType, SceneNode parent, string sectionNameTag, Action onTabButtonPress)
    {
        base.SetTabSettings(displayType, parent, sectionNameTag, onTabButtonPress);
        // Can run again on a tab in use, when it takes over a neighbour's section, so both texts
        // and both icons are overwritten.
        Array.ForEach(localizedTexts, text => text.LocalizationKey = sectionNameTag);
        Array.ForEach(icons, icon => icon.Picture = FindIcon(displayType));
        // Tabs below the same parent share its ToggleGroup, so that lighting one puts out the
        // others.
        GetComponent<Toggle>()!.Group = parent.GetComponentInChildren<ToggleGroup>();
    }

    protected override void OnWake()
    {
        kvToggle = GetComponent<KVToggle>()!;
        var toggle = GetComponent<Toggle>()!;
        toggle.Changed += OnTabButtonPress;
        // Takes the handler off again at the tab's end.
        AtEnd(() => toggle.Changed -= OnTabButtonPress);
    }

    /// <summary>
    /// A type that isn't named here gets the coin.
    /// </summary>
    private static Picture FindIcon(DisplayType displayType) =>
        displayType == RKMLayoutDelegateDisplayTypes.ShopPacks ? Icons.Gift :
        displayType == RKMLayoutDelegateDisplayTypes.ShopDeals ? Icons.Star :
        displayType == RKMLayoutDelegateDisplayTypes.ShopLives ? Icons.Heart :
        displayType == RKMLayoutDelegateDisplayTypes.ShopCues ? new CrossedCues() :
        Icons.Coin;

    /// <summary>
    /// The index picks the text and icon that SetTabSettings fills later; it must be 0 or 1.
    /// </summary>
    private SceneNode CreateFace(int index, Picture face, TextStyle style, float icon, RectTransform place) => new("Face", place)
    {
        new Image { Picture = face, IsHitTarget = false },
        new SceneNode("Icon", Place.Centre(icon, icon, -86, 3)) { icons[index] },
        new SceneNode("Text", new RectTransform { AnchorMin = new(0.5f, 0), AnchorMax = new(1, 1), OffsetMin = new(-46, 0), OffsetMax = new(-22, 6) })
        {
            new Label { Style = style, MinSize = 18, Align = TextAlign.Left },
            localizedTexts[index],
        },
    };
}
