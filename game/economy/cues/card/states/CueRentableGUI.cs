/*
 * Lays three controls on the same spot of the card, and SetData switches on the one that fits the
 * cue. The clicks go to RentalCuesService, which keeps the count of matches.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The player can rent it, or has done so: then it counts his matches.</summary>
public sealed class CueRentableGUI : CueStatusGUI
{
    public readonly Label usagesAmountLabel = new() { Style = Hint, MinSize = 12 };

    private readonly SceneNode rentCueButton;
    private readonly SceneNode useCueButton;
    private readonly SceneNode usingContainer = CreateInUse();

    public CueRentableGUI()
    {
        // No cue is known yet in the constructor, so both actions read cueData when they are
        // clicked.
        rentCueButton = CreateButton(LocalizationKeys.CUE_RENTAL_RENT_AGAIN_POPUP_BUTTON, ButtonColor.Orange, () => Rentals.RentCueWithAd(cueData!)).WithSign(Glyphs.Play);
        useCueButton = CreateButton(LocalizationKeys.CUE_FRAME_USE, ButtonColor.Green, () => Rentals.UseRentalCue(cueData!));
    }

    public override CueState CueState => CueState.Rentable;

    private static RentalCuesService Rentals => RentalCuesService.Instance;

    public override void SetData(CueData cue)
    {
        base.SetData(cue);
        var isRented = Rentals.GetActiveRentalCues().TryGetValue(cue, out var left);
        // These three conditions exclude each other, and being in use wins. During the last match
        // no tries are left, so the cue is no longer found among the active rentals: the sign
        // stays, but the count is empty.
        usingContainer.IsActive = cue.IsInUse;
        rentCueButton.IsActive = !isRented && !cue.IsInUse;
        useCueButton.IsActive = isRented && !cue.IsInUse;
        usagesAmountLabel.Text = isRented ? LocalizationKeys.CUE_RENTAL_USAGES_LABEL.FormatLocalized(left, cue.DefaultRentalTries) : "";
    }

    protected override void Compose(SceneNode node)
    {
        var usages = Place.Bottom(28, 88);
        usages.SizeDelta = new(-34, 28);
        node.Add([rentCueButton, useCueButton, usingContainer, new SceneNode("Usages", usages) { usagesAmountLabel }]);
    }
}
