/*
 * Composes the credits popup around a CreditsListAdapter and, once started, fills it from the
 * configured team.
 */
using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Names those whose pictures, fonts and sounds the game uses, as their licences ask.</summary>
public sealed class CreditsPopup : Popup
{
    private readonly CreditsListAdapter creditsListAdapter = new() { Spacing = 10, Padding = new(0, 0, 14, 20) };

    public static SceneNode Compose()
    {
        var popup = new CreditsPopup();
        var list = new SceneNode("Names", Place.Fill(34, 6, 34, 40)) { popup.creditsListAdapter, new RectMask() };
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.SETTINGS_CREDITS, popup.ClosePopup, Place.Centre(900, 730), list));
    }

    /// <summary>
    /// The adapter keeps the order it is given, so the sort by role sets the order of the headings,
    /// and the sort by name that of the people below them.
    /// </summary>
    protected override void OnStart() =>
        creditsListAdapter.Setup(ConfigurationService.Get<CreditsTeam>().Values.OrderBy(member => member.RoleRef.Order).ThenBy(member => member.Name, StringComparer.Ordinal));
}
