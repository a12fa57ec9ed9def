/*
 * Builds the loading steps, ties them together by their dependencies and joins the scenes by
 * transitions, all in the constructor. The start runs from the steps in `needed` to
 * contentUpdateCheck, which depends on that whole list, and then to the step that opens the first
 * scene. Steps, scene identifiers and the content controller are shared objects: what one step or
 * transition changes in them, the others see. CreateSceneLoader hands the finished transitions to
 * a SceneLoader, while Load runs the steps of the start without its last one.
 */
using Korvelin.Privacy;
using Korvelin.Rackmoor.Promos;
using Korvelin.Rackmoor.RatePopup;
using Korvelin.Rackmoor.Social;

namespace Rackmoor;

/// <summary>
/// How the game comes up: the steps of the loading scene in their order, and the ways between the scenes. A new player comes to
/// the first level before he sees the map: his first lesson holds that back.
/// </summary>
public sealed class StartUp : ResourceDataAssetSingleton<StartUp>
{
    /// <summary>
    /// One controller for the whole start: the steps that read, check and install content hold it,
    /// and LoadingFailure asks it to go back to older content.
    /// </summary>
    public readonly KVFetchablesController content = new();
    /// <summary>
    /// Assigned in the constructor, because a field initializer can't read `content`.
    /// OpenFirstSceneOperation looks at its HasLeft to learn whether the start has gone off to
    /// install content.
    /// </summary>
    public readonly ContentUpdateCheckOperation contentUpdateCheck;
    public readonly AppSessionOperation appSession = new() { oneShot = true };
    public readonly AudioManagerLoadOperation sound = new() { oneShot = true };
    public readonly InitializeConfigurationOperation configuration;
    public readonly LoadStartingWalletOperation startingWallet = new() { oneShot = true };
    /// <summary>
    /// The same object is a bootstrap asset, belongs to the session step and lends its gameSession
    /// to two more steps, so it must not be replaced by a second one.
    /// </summary>
    public readonly SessionManager sessionManager = new(new LoadSceneCommand { scene = LoadingScene.Name });
    public readonly LoadVandrelOperation reports = new() { oneShot = true, async = true };
    public readonly InitializeBrakmothOperation crashes = new() { oneShot = true, async = true };
    public readonly LoadTourOperation tour = new() { isNeeded = true };

    public readonly PrivacyPolicyPopupOperation privacy;

    /// <summary>It waits for the map, and nobody for it.</summary>
    public readonly DailyBonusOperation dailyBonus = new() { async = true, waitForCompletion = false };
    /// <summary>
    /// LoadingScene draws its bar from this transition, and LoadingFailure listens to it and starts
    /// it again. The step that opens a scene must stay the last, since Load cuts off just that one.
    /// </summary>
    public readonly SceneLoaderTransition transition;

    /// <summary>From a match.</summary>
    public readonly SceneLoaderTransition backToMap;

    /// <summary>From a match to the scene in which new content is put in place. The map follows.</summary>
    public readonly SceneLoaderTransition matchToContentUpdate;

    private readonly SceneLoaderTransition startToContentUpdate;
    private readonly SceneLoaderTransition mapToContentUpdate;

    private readonly SceneIdentifier background = new("Background");
    private readonly SceneIdentifier loading = new(LoadingScene.Name);
    private readonly SceneIdentifier map = new(SagaMapScene.Name);
    private readonly SceneIdentifier gameplay = new(GameplayScene.Name);

    /// <param name="firstLevel">The first start ends in a match of this level, whether the player has come that far or not. Counts from 0.</param>
    public StartUp(int? firstLevel = null)
    {
        configuration = new() { oneShot = true, isNeeded = true, kvFetchablesController = content };
        contentUpdateCheck = new() { pendingUpdatesReadyToInstall = content.pendingUpdatesReadyToInstall, installScene = new(ContentUpdateScene.Name) };
        // The first check for updates comes at the end of InitializeConfigurationOperation. This
        // adds another when the app's idle time in the background has run out.
        appSession.OnAppBackgroundIdleTimeExpiredEvent += content.CheckForUpdates;
        var emergency = new LoadEmergencyPopupOperation { oneShot = true, async = true };
        var language = new InitializeLocalizationOperation { async = true, isNeeded = true };
        var world = new LoadWorldLayoutOperation { async = true, isNeeded = true };
        tour.dependencies = [world];

        // The language is handed over as a property here, while `privacy` names both this step and
        // the language as dependencies.
        var deletion = new AccountDeletionStatusLoadOperation { async = true, language = language };
        privacy = new() { dependencies = [deletion, language] };
        // A lambda, so both values are read when it is called and not now. If `asks` is false,
        // PrivacyManager isn't touched.
        reports.wasAllowedBefore = () => privacy.asks && PrivacyManager.Instance.HasAllowedReports;

        // The first lives are counted with the wallet.
        var time = new LoadServerDateTimeOperation { oneShot = true, async = true };
        startingWallet.dependencies = [time];
        // Kept in a variable because it stands in two lists: it loads with the start and is
        // restarted when new content has been installed.
        var storeProducts = new LoadInAppPurchasesOperation { oneShot = true, waitForCompletion = false };
        // Another machine learns of the player only after he has read that his game lies there as well.
        var session = new LoadSessionManager { oneShot = true, sessionManager = sessionManager, dependencies = [startingWallet, privacy] };
        reports.dependencies = [startingWallet, deletion];
        // The longest way to here is time, startingWallet, reports, crashes: each names the one
        // before it as a dependency.
        crashes.dependencies = [reports];
        var offers = new LoadRKMPromoManager { async = true };
        // The list is used twice, as the dependencies of contentUpdateCheck and as the body of
        // `transition`. A step named as a dependency must stand here itself, or the start would
        // not contain it. A step that needs another's result must name that step.
        LoadOperation[] needed =
        [
            new LoadAssetsOperation { oneShot = true, bootstrapDataAssets = [new ApplicationSettings(), sessionManager, new GameplaySoundHandler(WalletVariables.Instance.canPlayCoinSound, MatchVariables.Instance.isMatchRunning)] },
            appSession,
            sound,
            new InitializeFetchablesLoadOperation { oneShot = true, kvFetchablesController = content },
            offers.readAhead,
            emergency,
            new SetHoldryEnvironmentOperation { oneShot = true, gameSession = sessionManager.gameSession },
            time,
            deletion,
            configuration,
            startingWallet,
            storeProducts,
            new InitializeHoldryMessageHandlerOperation { oneShot = true, gameSession = sessionManager.gameSession, dependencies = [startingWallet] },
            reports,
            crashes,
            language,
            world,
            new LevelDifficultySettingsOperation(),
            new LeaguesServiceSettingsOperation(),
            new TournamentsServiceSettingsOperation(),
            new LoadCuesOperation(),
            new LoadCityPolaroidsOperation { async = true, dependencies = [world] },
            new LoadStarRoadOperation(),
            tour,
            offers,
            new LoadFriendsOperation(),
            privacy,
            session,
            new LoadUpgradePopupOperation { dependencies = [emergency, privacy] },
            new LoadRemoteCloudSyncOperation(),
            dailyBonus,
        ];
        // The check itself is not in the list, or it would wait for itself.
        contentUpdateCheck.dependencies = needed;
        // It waits for the check because it reads HasLeft first and opens nothing if that is set.
        // A firstLevel of 0 leads to the gameplay scene with the first level and is then cleared,
        // so a later run goes by `scene` again, which is the map.
        var firstScene = new OpenFirstSceneOperation { scene = map, levelScene = gameplay, firstLevel = firstLevel, contentUpdateCheck = contentUpdateCheck, isNeeded = true, dependencies = [contentUpdateCheck] };
        transition = Connect(background, loading, [.. needed, contentUpdateCheck, firstScene]);
        LoadOperation[] update =
        [
            new ContentUpdateInstallOperation { kvFetchablesController = content, contentUpdateCheckOperation = contentUpdateCheck, operationsToBeRestarted = [storeProducts] },
            new LoadSceneOperation { scene = loading },
        ];
        // The target is read from the check, so the scene it leaves for and the scene these three
        // transitions lead to can't differ. All three share the steps in `update`.
        startToContentUpdate = Connect(loading, contentUpdateCheck.installScene, update);
        matchToContentUpdate = Connect(gameplay, contentUpdateCheck.installScene, update);
        mapToContentUpdate = Connect(map, contentUpdateCheck.installScene, update);
        backToMap = Connect(gameplay, map, new LoadFriendsOperation(), new TryShowRatePopupOperation());
    }

    /// <summary>Loads what every screen needs, without going to one.</summary>
    public Routine Load()
    {
        // `[..^1]` leaves out the last step, firstScene, and keeps contentUpdateCheck. The steps
        // are the same objects as in `transition`, not new ones.
        var steps = Connect(background, background, transition.operations[..^1]);
        return ResumableSurrogate.StartResumable(Load(steps).LoadEnumerator())!;
    }

    /// <param name="quietStates">In these the game may start afresh after a long pause.</param>
    public SceneLoader CreateSceneLoader(params StateIdentifier[] quietStates) => new()
    {
        backgroundSceneIdentifier = background,
        appSessionOperation = appSession,
        transitions = [transition, Connect(loading, map), Connect(loading, gameplay), Connect(map, gameplay), Connect(gameplay, gameplay), Connect(map, map), backToMap, startToContentUpdate, matchToContentUpdate, mapToContentUpdate],
        defaultTransition = Connect(background, background, new LoadSceneOperation { scene = loading }),
        reloadAppOnStates = quietStates,
    };

    /// <summary>
    /// An array given for `steps` is taken as it is, so transitions made from one array hold the
    /// same steps.
    /// </summary>
    private static SceneLoaderTransition Connect(SceneIdentifier from, SceneIdentifier to, params LoadOperation[] steps)
    {
        foreach (var step in steps)
        {
            // A step without a name gets that of its type, and one that has a name keeps it. The
            // steps in `update` pass here three times, but only the first pass can change them.
            step.name = step.name.Length > 0 ? step.name : step.GetType().Name;
        }

        return new() { name = SceneLoaderTransition.GenerateKey(from.name, to.name), previousScene = from, newScene = to, operations = steps, printDebugData = Application.Host.IsDevelopmentBuild };
    }
}
