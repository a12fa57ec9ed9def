using System.Collections;
using Korvelin.Holdry;

namespace Rackmoor;

/// <summary>Tells the game where the players' accounts are. Without an address there are none, and nobody waits for an answer.</summary>
public sealed class SetHoldryEnvironmentOperation : LoadOperation
{
    public required GameSession gameSession;

    protected override IEnumerator LoadInternalEnumerator()
    {
        if (((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings.Holdryurl is { Length: > 0 } address)
        {
            HoldryService.SetURL(address);
            gameSession.IsHoldryInitialized = true;
        }

        yield break;
    }
}
