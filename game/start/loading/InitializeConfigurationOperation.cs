using System.Collections;
using Korvelin.ABTest;
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Reads the tables by which the game is tuned, and opens the player's wallet, which needs them.</summary>
public sealed class InitializeConfigurationOperation : LoadOperation
{
    public BoolVariable configurationInitialized = new();
    public required KVFetchablesController kvFetchablesController;

    protected override void OnWake() => Load(configurationInitialized);

    protected override IEnumerator LoadInternalEnumerator()
    {
        ConfigurationService.ClearEntireCache();
        ABTestService.RegisterConfigurationABTestPlugin();
        yield return ConfigurationService.PreloadAllAsync().AsResumable();
        EconomyStart.Run();
        configurationInitialized.Value = true;
        kvFetchablesController.CheckForUpdates();
    }
}
