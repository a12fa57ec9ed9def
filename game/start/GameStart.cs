namespace Rackmoor;

/// <summary>Brings up the core of the game, in the order on which everything else relies.</summary>
public static class GameStart
{
    /// <param name="firstScene">The name of a registered scene. Its objects wake before any service is initialised.</param>
    /// <param name="assets">The game's built-in assets, the list of services among them.</param>
    public static void Run(string firstScene, BuiltInAssets assets)
    {
        RunaThreadDispatcher.Initialize();
        SharedHttp.Initialize();
        Icons.AddToTexts();
        Application.Assets.LoadAll(assets);
        StateScreens.TieToStates();
        Application.Current.Start(firstScene, RKMBootstrap.Initialize);
    }
}
