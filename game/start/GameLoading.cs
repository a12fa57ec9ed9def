using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Loads what every screen of the game needs.</summary>
public static class GameLoading
{
    public static Task LoadAsync()
    {
        var variables = MatchVariables.Instance;
        DataAsset.Load(new GameplaySoundHandler(WalletVariables.Instance.canPlayCoinSound, variables.isMatchRunning)).Initialize();
        return Task.WhenAll(StartLanguage.LoadAsync(), WorldLayoutService.Instance.LoadWorldLayoutAsync());
    }
}
