using System.Diagnostics;
using Microsoft.Xna.Framework;

namespace Runa.Desktop;

/// <summary>The window and its frames: hands the game time and input, and tells it how the window fares.</summary>
internal sealed class WindowLoop : Game
{
    private readonly WindowOptions options;
    private readonly Action<Application> open;
    private readonly Folders folders;
    private readonly string placeFile;
    private readonly WindowPlace place;
    private readonly LogFile log;
    private readonly FramePace pace = new();
    private readonly CloseSignals signals = new();
    private Display? display;
    private SoundOutput? sound;
    private Application? application;
    private WindowEvents? events;
    private bool hasFocus = true;
    private bool isMinimised;
    private long lastFrame;

    public WindowLoop(WindowOptions options, Action<Application> open)
    {
        this.options = options;
        this.open = open;
        folders = new(options.FolderName);
        log = new(options.IsDevelopmentBuild ? Path.Combine(folders.Data, "log.txt") : null);
        placeFile = Path.Combine(folders.Config, "window.txt");
        place = WindowPlace.Load(placeFile);
        GraphicsSettings.Apply(this, place.Width, place.Height).SynchronizeWithVerticalRetrace = options.IsPaced;
        Window.Title = options.Title;
        Window.AllowUserResizing = true;
        IsMouseVisible = true;

        // The game has its own pace, with or without the focus.
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
    }

    protected override void LoadContent()
    {
        place.Restore(Window);
        display = new(GraphicsDevice);
        sound = SoundOutput.Open();
        application = new(new()
        {
            ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"),
            DataFolder = folders.Data,
            ConfigFolder = folders.Config,
            CacheFolder = folders.Cache,
            Display = display,
            Sound = sound,
            Clipboard = new SystemClipboard(),
            Language = SystemLanguage.Find(),
            StartTime = TimeProvider.System.GetUtcNow(),
            TimeZone = TimeZoneInfo.Local,
            Seed = (int)Stopwatch.GetTimestamp(),
            IsDevelopmentBuild = options.IsDevelopmentBuild,
        });
        Application.Log.Written += log.Write;
        if (sound is null)
        {
            Application.Log.Warning("There is no sound device: the game is silent.");
        }

        events = new();
        FitScreen();
        open(application);
        lastFrame = Stopwatch.GetTimestamp();
    }

    protected override void Draw(Microsoft.Xna.Framework.GameTime gameTime)
    {
        var now = Stopwatch.GetTimestamp();
        var seconds = Stopwatch.GetElapsedTime(lastFrame, now).TotalSeconds;
        lastFrame = now;
        FitScreen();
        TellChanges();
        if (isMinimised)
        {
            application!.StepPaused(seconds);
        }
        else
        {
            application!.Step(seconds);
        }

        if (application.WantsToQuit || signals.WantClose)
        {
            Exit();
        }
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        if (Application.Time.FrameCount == 1)
        {
            var sinceStart = TimeProvider.System.GetLocalNow() - Process.GetCurrentProcess().StartTime;
            Application.Log.Message($"First picture after {sinceStart.TotalMilliseconds:F0} ms.");
        }

        if (options.IsPaced)
        {
            pace.WaitForNextFrame(Sdl.RefreshRate(Window.Handle));
        }
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        place.Save(placeFile);
        events?.Dispose();
        application?.Dispose();
        display?.Dispose();
        sound?.Dispose();
        log.Dispose();
        signals.Dispose();
        base.OnExiting(sender, args);
    }

    private void FitScreen()
    {
        var inside = GraphicsDevice.PresentationParameters;
        Application.Screen.Resize(inside.BackBufferWidth, inside.BackBufferHeight);
        Application.Screen.DotsPerInch = Sdl.DotsPerInch(Window.Handle);
    }

    private void TellChanges()
    {
        if (events!.WantsOtherMode)
        {
            events.WantsOtherMode = false;
            Sdl.SetFullScreen(Window.Handle, !Sdl.IsFullScreen(Window.Handle));
        }

        if (hasFocus != events.HasFocus)
        {
            hasFocus = events.HasFocus;
            application!.SetFocus(hasFocus);
        }

        if (isMinimised != events.IsMinimised)
        {
            isMinimised = events.IsMinimised;
            application!.SetPaused(isMinimised);
        }

        place.Follow(Window);
    }
}
