using System.Collections;

namespace Rackmoor;

/// <summary>Asks whether this build is still good, and stops the start when it must not be played any more.</summary>
public sealed class LoadEmergencyPopupOperation : LoadOperation
{
    private const string StoredConfig = "StoredAppUpgrade_";
    private const string Filename = "app_upgrade_config.json";

    private static readonly TimeSpan Timeout = TimeSpan.FromSeconds(6);

    /// <summary>For so long the start waits. A later answer counts at the next one.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1.5);

    private readonly UpgradeVariables upgrade = UpgradeVariables.Instance;

    private static EnvironmentSettings Settings => ((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings;

    /// <summary>What one server demands is nothing to another.</summary>
    public static string GetVersionKey() => $"{StoredConfig}{Settings.PlayerBuildNumber}_{ServerName.Of(Settings.KVFetchablesRemoteLoadUrl)}";

    /// <summary>The answer is stored: a build that must not be played stays so without a network.</summary>
    public async Task LoadForceUpgrade()
    {
        var answer = Ask();
        await Task.WhenAny(answer, Task.Delay(Patience, Application.Clock));
        upgrade.appUpgradeConfig.Value = (answer.IsCompleted ? await answer : null) ?? ReadStored() ?? new();
        if (upgrade.appUpgradeConfig.Value.UpgradeType == AppUpgrade.Type.Emergency)
        {
            StateIdentifier.VersionUpdatePopupState.Enter();
        }
        else
        {
            upgrade.didDismissUpgradePopup.Value = true;
        }
    }

    protected override IEnumerator LoadInternalEnumerator()
    {
        upgrade.didDismissUpgradePopup.Value = false;
        LoadForceUpgrade().ReportErrors(this);
        while (!upgrade.didDismissUpgradePopup.Value)
        {
            yield return null;
        }
    }

    private static async Task<AppUpgrade.Config?> Ask()
    {
        var server = Settings.KVFetchablesRemoteLoadUrl;
        if (server.Length == 0)
        {
            return null;
        }

        var address = string.Join('/', server.TrimEnd('/'), AppUpgrade.GetPlatformSuffix(), Settings.PlayerBuildNumber, Filename);
        var answer = await AppUpgrade.RequestUpdateTypeForThisAppVersionAsync(address, Timeout);
        if (answer.AppUpgradeConfig is { } config)
        {
            Application.Preferences.Set(GetVersionKey(), config.Write());
        }
        else if (answer.IsAbsent)
        {
            // It was taken back.
            Application.Preferences.Delete(GetVersionKey());
        }

        return answer.AppUpgradeConfig;
    }

    private static AppUpgrade.Config? ReadStored()
    {
        if (!Application.Preferences.Has(GetVersionKey()))
        {
            return null;
        }

        try
        {
            return AppUpgrade.Config.Read(Application.Preferences.GetText(GetVersionKey()));
        }
        catch (Exception e)
        {
            // Left there, it would stop every start without a network.
            Application.Log.Warning($"The stored upgrade notice can't be read: {e.Message}");
            Application.Preferences.Delete(GetVersionKey());
            return null;
        }
    }
}
