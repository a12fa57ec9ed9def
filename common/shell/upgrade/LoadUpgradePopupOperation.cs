/*
 * Holds the start in a coroutine until didDismissUpgradePopup turns true, which it does at once
 * unless the config forces an update or suggests one for the first time.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>Suggests a newer version, or demands it.</summary>
public sealed class LoadUpgradePopupOperation : LoadOperation
{
    private readonly UpgradeVariables upgrade = UpgradeVariables.Instance;

    private bool MustShow => upgrade.appUpgradeConfig.Value?.UpgradeType switch
    {
        AppUpgrade.Type.Forced => true,
        AppUpgrade.Type.Suggested => !upgrade.hasShownSuggestedUpgradePopup.Value,
        _ => false,
    };

    protected override IEnumerator LoadInternalEnumerator()
    {
        upgrade.didDismissUpgradePopup.Value = !MustShow;
        if (MustShow)
        {
            // Must follow the check above: once this flag is set, MustShow turns false for a
            // suggestion.
            upgrade.hasShownSuggestedUpgradePopup.Value |= upgrade.appUpgradeConfig.Value!.UpgradeType == AppUpgrade.Type.Suggested;
            StateIdentifier.VersionUpdatePopupState.Enter();
        }

        while (!upgrade.didDismissUpgradePopup.Value)
        {
            yield return null;
        }
    }
}
