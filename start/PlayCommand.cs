using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>Opens the game.</summary>
internal static class PlayCommand
{
    /// <param name="level">Begins with a match of this level, and saves nothing; the first is 1.</param>
    public static int Run(int? level = null) =>
        GameWindow.Run(GameIdentity.Window with { OwnsFolders = level is null }, _ =>
        {
            if (level is null)
            {
                GameStart.Play(environment: GameIdentity.Servers, server: Environment.GetEnvironmentVariable("RACKMOOR_SERVER"), asksPlayer: true);
            }
            else
            {
                GameStart.Play(level - 1);
            }
        });
}
