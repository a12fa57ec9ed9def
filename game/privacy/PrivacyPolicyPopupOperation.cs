using System.Collections;

namespace Rackmoor;

/// <summary>Asks the player at the start what may be done with his data.</summary>
public sealed class PrivacyPolicyPopupOperation : LoadOperation
{
    /// <summary>Off: it isn't his own game, and counts as answered.</summary>
    public bool asks;

    protected override IEnumerator LoadInternalEnumerator()
    {
        if (asks)
        {
            yield return GDPRService.TryToShowPrivacyPolicyPopupEnumerator();
        }
    }
}
