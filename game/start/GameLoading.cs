/*
 * Sets up the gameplay sounds, waits for all configuration, and only then loads language and world
 * layout side by side; it is done when both are.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Loads what every screen of the game needs.</summary>
public static class GameLoading
{
    public static async Task LoadAsync()
    {
        DataAsset.Load(new GameplaySoundHandler(WalletVariables.Instance.canPlayCoinSound, MatchVariables.Instance.isMatchRunning)).Initialize();
        await ConfigurationService.PreloadAllAsync();
        await Task.WhenAll(InitializeLocalizationOperation.LoadLanguageAsync(), WorldLayoutService.Instance.LoadWorldLayoutAsync());
    }
}
