/*
 * Shows the upgrade notice once for each type: the suggested one closes with Esc, while the forced
 * and the emergency one must keep the focus.
 */
using Korvelin.Core;

namespace Rackmoor.Scenes;

/// <summary>The three ways in which the game says that there is a newer version.</summary>
public sealed class UpgradeNoticeScene : TestScene
{
    private static StateIdentifier Notice => StateIdentifier.VersionUpdatePopupState;

    protected override void Build()
    {
        LoadGame();
        Show("suggested");
        Do("close it", () => Player.Tap(KeyCode.Escape));
        Until("it is closed", () => !Notice.IsOpen());
        foreach (var demand in new[] { "forced", "emergency" })
        {
            Show(demand);
            Do("try to close it", () => Player.Tap(KeyCode.Escape));
            Check("it stays", Notice.IsFocused);
            // Esc has no effect here, so the step leaves the state directly and skips its custom
            // exit callback.
            Do("take it away", () => Notice.Exit(ignoreCustomExitCallback: true));
            Until("it is gone", () => !Notice.IsOpen());
        }
    }

    private void Show(string type)
    {
        Do($"see one that is {type}", () =>
        {
            // With two dollar signs, single braces are plain text and double ones insert: "forced"
            // gives {"upgradeType": "forced"}. The value is set before Enter, so the notice opens
            // with it.
            UpgradeVariables.Instance.appUpgradeConfig.Value = AppUpgrade.Config.Read($$"""{"upgradeType": "{{type}}"}""");
            Notice.Enter();
        });
        Until("it shows", Notice.IsFocused);
    }
}
