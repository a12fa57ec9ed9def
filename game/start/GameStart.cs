using CoreAds.API;
using Korvelin.Persistence;
using Korvelin.Rackmoor.Promos;

namespace Rackmoor;

/// <summary>Brings up the core of the game, in the order on which everything else relies.</summary>
public static class GameStart
{
    /// <summary>Starts the game as players get it.</summary>
    /// <param name="firstLevel">
    /// Begins with a match of this level, whether the player has come that far or not. Then his saves are left alone: he only
    /// tries it. Counts from 0.
    /// </param>
    /// <param name="environment">Says which servers the game asks. By itself it asks none.</param>
    /// <param name="server">A host that takes the place of all of them; empty for none.</param>
    /// <param name="asksPlayer">Tells him where his game lies, and asks what may be done with his data. Else that counts as answered.</param>
    public static void Play(int? firstLevel = null, BuildEnvironment environment = BuildEnvironment.Production, string? server = null, bool asksPlayer = false)
    {
        // The first one is where the game begins.
        Application.Scenes.Register(LoadingScene.CreateTemplate());
        Application.Scenes.Register(SagaMapScene.CreateTemplate());
        Application.Scenes.Register(GameplayScene.CreateTemplate(CrownReminderLook.Compose, PromoPlaces.ComposeForMatch));
        Application.Scenes.Register(ContentUpdateScene.CreateTemplate());
        var assets = new BuiltInAssets(firstLevel);
        assets.environment.Value = environment;
        assets.startUp.privacy.asks = asksPlayer;
        CoreAdsSDK.InstanceFactory = new CoreAds.Platforms.Desktop.CoreAdsInstanceFactory();
        if (server is not null)
        {
            assets.environment.UseServer(server);
        }

        Run(LoadingScene.Name, assets, isTrial: firstLevel is not null);
    }

    /// <param name="firstScene">The name of a registered scene. Its objects wake before any service is initialised.</param>
    /// <param name="assets">The game's built-in assets, the list of services among them.</param>
    /// <param name="isTrial">Neither reads nor writes the player's saves, and has the content of its build.</param>
    public static void Run(string firstScene, BuiltInAssets assets, bool isTrial = false)
    {
        if (!isTrial)
        {
            PersistenceUtils.CleanAllLocalData();
        }

        RunaThreadDispatcher.Initialize();
        SharedHttp.Initialize();

        // What is there first ends last: all others can save while they end.
        PersistenceService.Implementation = isTrial ? new VolatilePersistenceService() : null;
        Icons.AddToTexts();
        Application.Assets.LoadAll(assets);
        StateScreens.TieToStates();
        if (!isTrial)
        {
            assets.startUp.crashes.Begin();
            assets.startUp.content.Begin();
        }

        if (isTrial || PersistenceService.ReadAll())
        {
            Application.Current.Start(firstScene, () => Initialize(isTrial));
            return;
        }

        Application.Scenes.Register(SavesScene.CreateTemplate(() => GoOn(firstScene)));
        Application.Current.Start(SavesScene.Name);
    }

    private static void GoOn(string firstScene)
    {
        Application.Scenes.Loaded += Begin;
        Application.Scenes.Load(firstScene);

        void Begin(Scene scene, LoadMode mode)
        {
            Application.Scenes.Loaded -= Begin;
            Initialize(isTrial: false);
        }
    }

    private static void Initialize(bool isTrial)
    {
        SessionVariables.Instance.isTrial.Value = isTrial;
        RKMBootstrap.Initialize();
        if (isTrial)
        {
            FTUETrackers.CompleteAll();
        }
    }
}
