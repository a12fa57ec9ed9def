using Runa;

namespace Rackmoor.Start;

/// <summary>The game with all its services, without a window. Nothing of it reaches the player's folders.</summary>
internal static class WholeGame
{
    public static Application Open(string folder)
    {
        var game = new Application(new()
        {
            ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"),
            DataFolder = folder,
            ConfigFolder = folder,
            CacheFolder = folder,
            WaitsForWork = true,
        });
        Application.Scenes.Register(new("", () => []));
        GameStart.Run("", new BuiltInAssets(), isTrial: true);
        for (var loading = StartUp.Instance.Load(); !loading.IsCompleted;)
        {
            game.Step(1 / 12.0);
        }

        return game;
    }
}
