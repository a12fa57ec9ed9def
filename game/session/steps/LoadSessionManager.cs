using System.Collections;

namespace Rackmoor;

/// <summary>Lets the player's session with the server begin: his wallet is there by now.</summary>
public sealed class LoadSessionManager : LoadOperation
{
    public required SessionManager sessionManager;

    protected override IEnumerator LoadInternalEnumerator()
    {
        sessionManager.Begin();
        yield break;
    }
}
