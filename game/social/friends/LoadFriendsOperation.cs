using System.Collections;
using Rackmoor;

namespace Korvelin.Rackmoor.Social;

/// <summary>Asks how far the player's friends are. Nobody waits for the answer.</summary>
public sealed class LoadFriendsOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator()
    {
        FacebookFriendsService.Instance.UpdateFriendsFromServerAsync().ReportErrors(this);
        yield break;
    }
}
