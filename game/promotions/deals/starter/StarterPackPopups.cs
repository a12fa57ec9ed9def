namespace Korvelin.Rackmoor.Promos;

/// <summary>A starter pack reveals itself as it opens, and can be closed or bought meanwhile.</summary>
internal abstract class StarterPackPopup : PromoPopup
{
    public required StarterPackController starterPackController;

    protected override void OnStart() => StartRoutine(starterPackController.StartAnimations());
}

internal sealed class StarterPackDeal1Popup : StarterPackPopup;

internal sealed class StarterPackDeal2Popup : StarterPackPopup;
