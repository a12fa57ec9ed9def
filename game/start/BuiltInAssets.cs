using Korvelin.FetchableAssets;
using Korvelin.Framework.Pooling;
using Rackmoor.Highscores;

namespace Rackmoor;

/// <summary>The assets with which every game starts. Each is found by its class.</summary>
public sealed class BuiltInAssets
{
    public BootstrapSettings bootstrapSettings = new(
    [
        new EventSystemBootstrap(),
        new FontFallbackBootstrap(),
        new StateMachine(),
        new PopupCacheService(),
        new BlackOverlayService(),
        new PlayerDataService(),
        new AudioManagerLoadOperation(),
        new WorldLayoutService(),
        new LevelService(),
        new HighscoreService(),
        new LivesService(),
        new CrownsService(),
        new TournamentsService(),
        new GameplayService(),
        .. DebugTools.CreateServices(),
    ]);
    public AudioManager audioManager = new()
    {
        sampleDictionary = SoundList.Create(),
        soundEffectSources = new(AudioSourcePoolType.SoundEffect) { tally = 16 },
    };
    public SimplePoolSettings simplePoolSettings = new();
    public StateIdentifiers stateIdentifiers = new();
    public BallIdentifiers ballIdentifiers = new();
    public CuesData cuesData = new();
    public RulesDatabase rulesDatabase = new();
    public ScoringSystem scoringSystem = new();
    public MatchHistory matchHistory = new();
    public FetchableBlueprints fetchableBlueprints = new();

    // No address is filled in while there are no servers: what would ask one goes on without an answer.
    public BuildEnvironmentRouter buildEnvironmentRouter = new()
    {
        SettingsArray =
        [
            new() { DisplayName = "Development" },
            new() { DisplayName = "Testing" },
            new() { DisplayName = "Staging" },
            new() { DisplayName = "Production" },
        ],
    };
}
