using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Loads what every screen of the game needs.</summary>
public static class GameLoading
{
    public static Task LoadAsync() => Task.WhenAll(StartLanguage.LoadAsync(), WorldLayoutService.Instance.LoadWorldLayoutAsync());
}
