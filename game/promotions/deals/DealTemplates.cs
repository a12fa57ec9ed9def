namespace Korvelin.Rackmoor.Promos;

/// <summary>The templates that deals are shown with. A deal's file chooses one for each place, and fills it.</summary>
public static class DealTemplates
{
    public static Blueprint[] Create() =>
    [
        new("StarterPack1", StarterPackLook.ComposeOne),
        new("StarterPack2", StarterPackLook.ComposeTwo),
        new("DealPopup", DealPopupLook.Compose),
        new("DealBadge", DealBadgeLook.Compose),
        new("DealBanner", DealBannerLook.Compose),
    ];
}
