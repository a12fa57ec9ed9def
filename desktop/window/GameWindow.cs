using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>Shows a game in a window until the player closes it.</summary>
public static class GameWindow
{
    /// <summary>There is something to open a window on.</summary>
    public static bool HasDisplay => Sdl.HasDisplay();

    /// <param name="options">What the window is called, and where its files lie.</param>
    /// <param name="open">Starts the game's first scene.</param>
    /// <returns>The program's exit code.</returns>
    public static int Run(WindowOptions options, Action<Application> open)
    {
        if (!HasDisplay)
        {
            Console.Error.WriteLine($"{options.Title} needs a display to open its window on, and there is none here.");
            return 1;
        }

        using var folderLock = options.OwnsFolders ? FolderLock.Take(new Folders(options.FolderName).Data) : null;
        if (options.OwnsFolders && folderLock is null)
        {
            Console.Error.WriteLine($"{options.Title} is running already.");
            return 1;
        }

        try
        {
            using var loop = new WindowLoop(options, open);
            loop.Run();
            loop.EndGame();

            // The graphics card takes its time to let go, but nothing is written any more.
            folderLock?.Dispose();
            return 0;
        }
        catch (NoSuitableGraphicsDeviceException e)
        {
            Console.Error.WriteLine($"{options.Title} can't draw here: it needs OpenGL 2.1 or newer ({e.InnerException?.Message ?? e.Message}).");
            return 1;
        }
        catch (Exception e)
        {
            // The loop is closed by now, and with it the game: what it was saving is saved.
            Console.Error.WriteLine(e);
            return 1;
        }
    }
}
