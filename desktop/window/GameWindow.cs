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

        return Play(options, open) is { } failure ? Fail(options, failure) : 0;
    }

    /// <summary>Returns when all is saved and the next game can start. Null when the player has ended it, else the reason.</summary>
    private static string? Play(WindowOptions options, Action<Application> open)
    {
        var texts = new WindowTexts(options.Title);
        var folders = new Folders(options.FolderName);
        using var folderLock = options.OwnsFolders ? FolderLock.Take(folders.Data) : null;
        if (options.OwnsFolders && folderLock is null)
        {
            return texts.RunsAlready;
        }

        using var log = new LogFile(Path.Combine(folders.Data, LogFile.FileName));
        var crash = new CrashFile(Path.Combine(folders.Data, "crash.txt"), options, log);
        AppDomain.CurrentDomain.UnhandledException += (_, end) =>
        {
            crash.Write((Exception)end.ExceptionObject);
            Fail(options, texts.EndedByFault(crash.Written));
        };

        try
        {
            using var loop = new WindowLoop(options, folders, log, open);
            loop.Run();
            loop.EndGame();

            // The graphics card takes its time to let go, but nothing is written any more.
            log.Dispose();
            folderLock?.Dispose();
            return null;
        }
        catch (NoSuitableGraphicsDeviceException e)
        {
            log.Write(new(LogLevel.Error, e.ToString(), null));
            return texts.CannotDraw;
        }
        catch (Exception e) when (crash.Write(e))
        {
            // The loop is closed by now, and with it the game: what it was saving is saved.
            return texts.EndedByFault(crash.Written);
        }
    }

    private static int Fail(WindowOptions options, string reason)
    {
        Console.Error.WriteLine(reason);
        if (!options.IsDevelopmentBuild)
        {
            // Who started the game by a click sees no console.
            Sdl.ShowMessage(options.Title, reason);
        }

        return 1;
    }
}
