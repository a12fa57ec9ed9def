using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Which controls the player has: those he chose, or else those that the game chooses.</summary>
public sealed class GameplayControls : DataAsset
{
    private const string ChosenByGame = "default";

    public bool NewControlsEnabled => Options.ControlTypeSetByUser ? Options.NewControlSetByUser : Config.NewControlsEnabled;

    public bool UsingClassicControls => !NewControlsEnabled;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    private static GameplayControlsConfig Config =>
        ConfigurationService.Get<GameplayControlsConfigs>()[ConfigurationService.Get<GameplayControlsABTest>()[ChosenByGame].GameplayControls];
}
