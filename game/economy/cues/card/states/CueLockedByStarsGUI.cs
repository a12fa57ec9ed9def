/*
 * Shows a pill with a star and the number SetData works out: 50 stars required and 42 owned give
 * 8. The text stays as it is until SetData runs again.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells how many stars the player still needs.</summary>
public sealed class CueLockedByStarsGUI : CueStatusGUI
{
    public readonly Label unlockLabel = new();

    public override CueState CueState => CueState.LockedByStars;

    public override void SetData(CueData cue)
    {
        base.SetData(cue);
        var missing = CuesService.Instance.GetStarRequirements(cue) - PlayerDataService.Instance.PlayerData.Profile.TotalStars;
        unlockLabel.Text = LocalizationKeys.CUE_FRAME_UNLOCK_STAR.FormatLocalized(missing);
    }

    protected override void Compose(SceneNode node) => node.Add(CreatePill(unlockLabel, Icons.Star));
}
