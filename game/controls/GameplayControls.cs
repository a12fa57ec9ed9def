using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Which controls the player has: those he chose, or else those that the game chooses.</summary>
public sealed class GameplayControls : DataAsset
{
    private const string ChosenByGame = "default";

    public bool NewControlsEnabled => Options.ControlTypeSetByUser ? Options.NewControlSetByUser : Config.NewControlsEnabled;

    public bool UsingClassicControls => !NewControlsEnabled;

    /// <summary>From this level on a turn may begin with the cue at any ball that counts, not just at the easiest.</summary>
    public int RandomAimMinLevel => Config.RandomAimMinLevel;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    private static GameplayControlsConfig Config =>
        ConfigurationService.Get<GameplayControlsConfigs>()[ConfigurationService.Get<GameplayControlsABTest>()[ChosenByGame].GameplayControls];
}
