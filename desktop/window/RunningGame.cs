/*
 * Builds an Application out of the machine's folders, display, sound and desktop notes, then
 * advances it one frame at a time. Each Step corrects the game's clock, passes on the window's
 * size and what WindowEvents has noticed, and only then lets the game run, so that it works with
 * the window as it is now. The focus, minimised and full-screen fields remember the last known
 * state, by which a change is recognised. WindowLoop disposes of one before it builds the next for
 * a restart.
 */
using System.Diagnostics;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Runa.Desktop;

/// <summary>The game in its window: what it gets of the machine, and how it hears what happens to the window.</summary>
internal sealed class RunningGame : IDisposable
{
    private readonly GraphicsDevice device;
    private readonly nint window;
    private readonly Display display;
    private readonly ChangedFrames frames;
    private readonly SoundOutput? sound;
    private readonly SystemNotes? notes;
    private readonly Application application;
    private readonly WindowEvents events;
    private bool hasFocus = true;
    private bool isMinimised;
    private bool isFullScreen;

    public RunningGame(GraphicsDevice device, nint window, WindowOptions options, Folders folders, LogFile log, SoundOutput? sound)
    {
        this.device = device;
        this.window = window;
        display = new(device);
        frames = new(device, display);
        this.sound = sound;
        notes = OperatingSystem.IsLinux() ? new(options.Title, () => Sdl.BringBack(window)) : null;
        application = new(new()
        {
            ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"),
            DataFolder = folders.Data,
            HeldFiles = [FolderLock.FileName, LogFile.FileName],
            ConfigFolder = folders.Config,
            CacheFolder = folders.Cache,
            Display = frames,
            FontFolders = FontFolders.Find(),
            Sound = sound,
            Clipboard = new SystemClipboard(),
            Notes = notes ?? new DesktopNotes(),
            OpenAddress = AddressOpener.Open,
            Language = SystemLanguage.Find(),
            StartTime = TimeProvider.System.GetUtcNow(),
            ComputerName = Environment.MachineName,
            TimeZone = TimeZoneInfo.Local,
            Seed = (int)Stopwatch.GetTimestamp(),
            IsDevelopmentBuild = options.IsDevelopmentBuild,
        });
        // Connected before the warning below, which would otherwise miss the log file.
        Application.Log.Written += log.Write;
        if (sound is null)
        {
            Application.Log.Warning("There is no sound device: the game is silent.");
        }

        events = new();
        Application.Screen.Resized += frames.DrawAnew;
        FitScreen();
        ShowIcon(options.Icon);
    }

    public Application Application => application;

    /// <summary>Whether the last step has drawn a frame that is not in the window yet.</summary>
    public bool WantsPresent => !isMinimised && frames.WantsPresent;

    /// <summary>Nothing moves that the player would miss if the next frame came a little later.</summary>
    public bool IsAtRest => frames.IsAtRest;

    public void Step(double seconds)
    {
        // The next step adds its seconds: after a sleep of the computer, hours.
        var past = TimeSpan.FromSeconds(seconds);
        // Both times go back by the same span. For a step of 2 seconds at 12:00:10, with the
        // machine up for 500, the clock is told 12:00:08 and 498.
        Application.Clock.KeepDate(TimeProvider.System.GetUtcNow() - past, MachineUptime.Now - past);
        FitScreen();
        TellChanges();
        if (isMinimised)
        {
            application.StepPaused(seconds);
        }
        else
        {
            application.Step(seconds);
            events.FollowTyping();
        }
    }

    public void Dispose()
    {
        // Silence comes first, as ending the game can take a while. The sound output is closed
        // only after the game that was given it; the graphics device stays open, for the next game
        // may use it.
        sound?.Silence();
        events.Dispose();
        application.Dispose();
        notes?.Dispose();
        frames.Dispose();
        display.Dispose();
        sound?.Dispose();
    }

    private void ShowIcon(string address)
    {
        try
        {
            // Decode gives null for bytes it can't read; the exception made of that is caught
            // below, so a broken icon is reported and the game goes on. Sdl.SetIcon expects this
            // layout: four bytes a pixel, alpha not multiplied in.
            using var icon = SKBitmap.Decode(Application.Content.ReadBytes(address), new SKImageInfo(128, 128, SKColorType.Rgba8888, SKAlphaType.Unpremul))
                ?? throw new ContentException(address, "it is no picture that can be read");
            Sdl.SetIcon(window, icon.GetPixels(), icon.Width, icon.Height);
        }
        catch (ContentException e)
        {
            Application.Content.ReportBroken(e);
        }
    }

    private void FitScreen()
    {
        var inside = device.PresentationParameters;
        Application.Screen.Resize(inside.BackBufferWidth, inside.BackBufferHeight);
        Application.Screen.DotsPerInch = Sdl.DotsPerInch(window);
    }

    /// <summary>Keys, the game and the desktop can each want another one.</summary>
    private void FollowMode(Screen screen)
    {
        // A change made by the desktop is taken over first, then a key reverses the mode that the
        // window really has, and last the window follows the game's wish. If the game sets
        // IsFullScreen in a normal window, only that last step applies: true differs from false.
        var mode = Sdl.IsFullScreen(window);
        if (mode != isFullScreen)
        {
            screen.IsFullScreen = mode;
        }

        if (events.WantsOtherMode)
        {
            events.WantsOtherMode = false;
            screen.IsFullScreen = !mode;
        }

        if (screen.IsFullScreen != mode)
        {
            Sdl.SetFullScreen(window, screen.IsFullScreen);
        }

        // The desktop may have refused.
        isFullScreen = screen.IsFullScreen = Sdl.IsFullScreen(window);
    }

    private void TellChanges()
    {
        if (events.HasLostPicture)
        {
            events.HasLostPicture = false;
            frames.DrawAnew();
        }

        FollowMode(Application.Screen);

        if (hasFocus != events.HasFocus)
        {
            hasFocus = events.HasFocus;
            application.SetFocus(hasFocus);
        }

        // Settled before Step chooses between Step and StepPaused, so a pause holds from the same
        // frame on.
        if (isMinimised != events.IsMinimised)
        {
            isMinimised = events.IsMinimised;
            application.SetPaused(isMinimised);
        }
    }
}
