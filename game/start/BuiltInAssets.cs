/*
 * Gathers the objects that exist from the start of the game, and sets up the list of its services.
 * GameStart creates one instance, adjusts environment and privacy on it, and then loads it, so
 * those settings must be made before loading. The field initialisers run first; the constructor
 * then adds what depends on the first level. StartUp is the link between the parts: several
 * services receive operations that belong to it. The services are only created here, and are
 * initialised later, once the first scene is up.
 */
using Korvelin.FetchableAssets;
using Korvelin.Framework.Pooling;
using Korvelin.Privacy;
using Korvelin.Rackmoor.AppleSignIn;
using Korvelin.Rackmoor.Connectivity;
using Korvelin.Rackmoor.Promos;
using Korvelin.Rackmoor.PurchaseComplete;
using Korvelin.Rackmoor.RatePopup;
using Korvelin.Rackmoor.Shop;
using Korvelin.Rackmoor.Social;
using Korvelin.Rackmoor.TimeManagement;
using Rackmoor.Highscores;

namespace Rackmoor;

/// <summary>The assets with which every game starts. Each is found by its class.</summary>
public sealed class BuiltInAssets
{
    /// <summary>
    /// This and the settings below have no initialiser, because both depend on the constructor's
    /// parameter.
    /// </summary>
    public StartUp startUp;
    public BootstrapSettings bootstrapSettings;
    public AudioManager audioManager = new()
    {
        sampleDictionary = SoundList.Create(),
        soundEffectSources = new(AudioSourcePoolType.SoundEffect) { tally = 16 },
    };
    public SimplePoolSettings simplePoolSettings = new();
    /// <summary>
    /// The constructor looks up two states in here by name, "SagaMapState" and "InfoPopupState".
    /// Whoever renames one must change the text there too, as the compiler does not notice.
    /// </summary>
    public StateIdentifiers stateIdentifiers = new();
    public BallIdentifiers ballIdentifiers = new();
    public RewardBoxesVisuals rewardBoxesVisuals = new();
    public SagamapItemIdentifiers sagamapItemIdentifiers = new();
    public CuesData cuesData = new();
    public RulesDatabase rulesDatabase = new();
    public RewardVideoAdPlacements rewardVideoAdPlacements = new();
    public InterstitialAdPlacements interstitialAdPlacements = new();
    public FTUETrackers ftueTrackers = new();
    public AnimationSequences animationSequences = new();
    public TimeMachineConditions timeMachineConditions = new();
    public TournamentTypes tournamentTypes = new();
    public ProgressionCurves progressionCurves = new();
    public Leagues leagues = new();
    public StarRoadSystem starRoadSystem = new();
    public ScoringSystem scoringSystem = new();
    public MatchHistory matchHistory = new();
    public RKMShopSettings shopSettings = new();
    public RKMPurchaseCompleteSettings purchaseCompleteSettings = new();
    /// <summary>
    /// Puts the templates of the shop cards and those of the deals into one list.
    /// </summary>
    public FetchableBlueprints fetchableBlueprints = new() { Items = [.. ShopCards.CreateTemplates(), .. DealTemplates.Create()] };

    /// <param name="firstLevel">The game begins with a match of this level. Counts from 0.</param>
    public BuiltInAssets(int? firstLevel = null)
    {
        // Has to come first: the list below takes the way back to the map, the detour to a content
        // update, the starting wallet and the configuration step from it, and would fail on null.
        // A level of 0 is the first level, not "none"; that is what null says.
        startUp = new(firstLevel);
        // The services share the operations of the one StartUp created above, so a second StartUp
        // would leave them with objects that the scene loader does not use. The debug services
        // come after the game's own, and the scene loader closes the list. A new service therefore
        // belongs above it.
        bootstrapSettings = new(
        [
            new EventSystemBootstrap(),
            new FontFallbackBootstrap(),
            new StateMachine(),
            new PopupCacheService(),
            new BlackOverlayService { fadeDuration = 0.25f },
            new SaveNotes(),
            new TimeService(),
            new ConnectivityService(),
            new PlayerDataService(),
            new PrivacyManager(),
            new WorldLayoutService(),
            new LevelService(),
            new SagaMapService(),
            new HighscoreService(),
            new LivesService { sceneLoaderTransition = startUp.backToMap, detour = startUp.matchToContentUpdate, loadStartingWalletOperation = startUp.startingWallet },
            new RewardService(),
            new BoxRewardService(),
            new MysteryBoxesService(),
            new CrownsService(),
            new TournamentsService(),
            new LeaguesService(),
            new AppleSignInService(),
            new FacebookFriendsService(),
            new RackmoorRatePopupService(),
            new Invitations(),
            new GameplayService(),
            new CuesService(),
            new RentalCuesService(),
            new AdsService { adsImplementation = new KVAdsImplementation { initializeConfigurationOperation = startUp.configuration } },
            new InitializeFTUETrackers(),
            new PoolLocalNotifications(),
            .. DebugTools.CreateServices(),

            // Begins to load as soon as it is initialised: all others must be there by then.
            startUp.CreateSceneLoader(stateIdentifiers["SagaMapState"], stateIdentifiers["InfoPopupState"]),
        ]);
    }

    // An empty address means that there is no such server: what would ask it goes on without an answer.
    public EnvironmentVariable environment = new()
    {
        SettingsArray =
        [
            new EnvironmentSettings
            {
                // The one entry with addresses, all on the player's own machine, so a server must
                // run there for it to be of use. The other three leave them out. The name shown
                // and the name used in reports are separate: Testing reports as "development",
                // just like this one, and its reports can't be told apart by that name.
                DisplayName = "Development",
                holdryURL = "http://127.0.0.1:4715/accounts/",
                pemmixUrl = "http://127.0.0.1:4715/accounts/",
                DataStorageEndPoint = "http://127.0.0.1:4715/content/",
                vandrelURL = "http://127.0.0.1:4715/reports",
                vandrelEnvironmentName = "development",
            },
            new EnvironmentSettings { DisplayName = "Testing", vandrelEnvironmentName = "development" },
            new EnvironmentSettings { DisplayName = "Staging", vandrelEnvironmentName = "staging" },
            new EnvironmentSettings { DisplayName = "Production", vandrelEnvironmentName = "production" },
        ],
    };
}
