using System.Diagnostics;
using Microsoft.Xna.Framework;

namespace Runa.Desktop;

/// <summary>The window, and the loop that shows frame after frame in it.</summary>
internal sealed class WindowLoop : Game
{
    private readonly WindowOptions options;
    private readonly Action<Application> open;
    private readonly Folders folders;
    private readonly LogFile log;
    private readonly string placeFile;
    private readonly WindowPlace place;
    private readonly FramePace pace = new();
    private readonly CloseSignals signals = new();

    // Opens while the window does. There is no game yet whose workers could do it.
    private readonly Task<SoundOutput?> sound = Task.Factory.StartNew(SoundOutput.Open, CancellationToken.None, TaskCreationOptions.None, TaskScheduler.Default);
    private RunningGame? game;
    private long lastFrame;

    public WindowLoop(WindowOptions options, Folders folders, LogFile log, Action<Application> open)
    {
        this.options = options;
        this.folders = folders;
        this.log = log;
        this.open = open;
        placeFile = Path.Combine(folders.Config, "window.txt");
        place = WindowPlace.Load(placeFile);
        GraphicsSettings.Apply(this, place.Width, place.Height);
        Window.Title = options.Title;
        Window.AllowUserResizing = true;
        IsMouseVisible = true;

        // The game has its own pace, with or without the focus.
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;
    }

    /// <summary>Returns when all is saved.</summary>
    public void EndGame()
    {
        // It may have something to finish: for the player it ends now.
        Sdl.Hide(Window.Handle);

        // First what must not be lost, should the other fail.
        game?.Dispose();
        game = null;
        place.Save(placeFile);
    }

    protected override void LoadContent()
    {
        place.Restore(Window);

        // Without a graphics card a frame still has the size that the window had at the one before: MonoGame opens it small.
        GraphicsDevice.Present();
        OpenGame(sound.GetAwaiter().GetResult());
    }

    protected override void Draw(Microsoft.Xna.Framework.GameTime gameTime)
    {
        var now = Stopwatch.GetTimestamp();
        game!.Step(Stopwatch.GetElapsedTime(lastFrame, now).TotalSeconds);
        lastFrame = now;
        place.Follow(Window);
        if (game.Application.WantsToQuit || signals.WantClose)
        {
            Exit();
        }
        else if (game.Application.WantsToRestart)
        {
            game.Dispose();
            OpenGame(SoundOutput.Open());
        }
    }

    protected override void EndDraw()
    {
        if (game!.WantsPresent)
        {
            base.EndDraw();
        }

        if (Application.Time.FrameCount == 1)
        {
            var sinceStart = TimeProvider.System.GetLocalNow() - Process.GetCurrentProcess().StartTime;
            Application.Log.Message($"First picture after {sinceStart.TotalMilliseconds:F0} ms.");
        }

        pace.WaitForNextFrame(Sdl.RefreshRate(Window.Handle), game.WantsPresent, game.IsAtRest);
    }

    private void OpenGame(SoundOutput? sound)
    {
        game = new(GraphicsDevice, Window.Handle, options, folders, log, sound);
        open(game.Application);
        lastFrame = Stopwatch.GetTimestamp();
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            if (game is not null)
            {
                EndGame();
            }

            signals.Dispose();
        }

        base.Dispose(disposing);
    }
}
