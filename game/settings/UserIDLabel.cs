using Korvelin.User;

namespace Rackmoor;

/// <summary>Writes the number by which helpers find the player, and his name if a server knows him.</summary>
public sealed class UserIDLabel : SceneComponent
{
    protected override void OnStart()
    {
        var id = PlayerDataService.Instance.PlayerData.VandrelUserID;
        GetComponent<Label>()!.Text = UserService.User?.UserDisplayName is { Length: > 0 } name ? $"{name}\n{id}" : id;
    }
}
