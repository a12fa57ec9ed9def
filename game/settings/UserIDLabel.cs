using Korvelin.Localization;
using Korvelin.User;

namespace Rackmoor;

/// <summary>Writes by what helpers find the player: his number if a server knows him, and his name in reports.</summary>
public sealed class UserIDLabel : SceneComponent
{
    protected override void OnStart()
    {
        var id = PlayerDataService.Instance.PlayerData.VandrelUserID;
        GetComponent<Label>()!.Text = UserService.User?.UserDisplayName is { Length: > 0 } name ? $"{LocalizationKeys.SETTINGS_USERID.FormatLocalized(name)}\n{id}" : id;
    }
}
