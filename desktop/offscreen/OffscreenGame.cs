using SkiaSharp;

namespace Runa.Desktop;

/// <summary>
/// A whole game that needs no display: stepped by hand, on a clock that jumps, and its frames can be read. For pictures,
/// tests and measurements. One runs in a process, always on the same thread.
/// </summary>
public sealed class OffscreenGame : IDisposable
{
    public const double Frame = 1 / 60.0;

    private readonly string folder = Directory.CreateTempSubdirectory("offscreen-game-").FullName;
    private readonly HiddenWindow window = HiddenWindow.Open();
    private readonly Display display;
    private readonly Application application;

    /// <param name="width">Pixels of the window that it does without.</param>
    /// <param name="height">Pixels too.</param>
    /// <param name="start">Starts the program with the scene of this name; left out, there is the engine alone.</param>
    /// <param name="waitsForWork">Every run gives the same frames. Off, work on other threads goes on beside them, as in a window.</param>
    /// <param name="language">The computer's.</param>
    public OffscreenGame(int width, int height, Action<string>? start = null, bool waitsForWork = true, string language = "en")
    {
        display = new(window.GraphicsDevice);
        application = new(new()
        {
            ContentFolder = Path.Combine(AppContext.BaseDirectory, "content"),
            DataFolder = Path.Combine(folder, "data"),
            ConfigFolder = Path.Combine(folder, "config"),
            CacheFolder = Path.Combine(folder, "cache"),
            Display = display,
            WaitsForWork = waitsForWork,
            IsDevelopmentBuild = true,
            Language = language,
        });
        Resize(width, height);
        Application.Scenes.Register(new("", () => []));
        start ??= scene => application.Start(scene);
        start("");
    }

    internal Microsoft.Xna.Framework.Graphics.GraphicsDevice Device => window.GraphicsDevice;

    internal int DrawCount => display.DrawCount;

    /// <summary>As if the player had resized the window.</summary>
    public void Resize(int width, int height)
    {
        display.Stage?.Dispose();
        display.Stage = DeviceTextures.Target(window.GraphicsDevice, width, height);
        Application.Screen.Resize(width, height);
    }

    /// <summary>Runs a frame and draws it to the end.</summary>
    public void Step(double seconds = Frame)
    {
        application.Step(seconds);
        window.GraphicsDevice.Present();
        Sdl.FinishDrawing();
    }

    /// <summary>Reads the frame that was drawn last.</summary>
    public SKBitmap Read()
    {
        var stage = display.Stage!;
        var pixels = new byte[stage.Width * stage.Height * 4];
        stage.GetData(pixels);
        var bitmap = new SKBitmap(new SKImageInfo(stage.Width, stage.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        pixels.CopyTo(bitmap.GetPixelSpan());
        return bitmap;
    }

    public void Save(string path)
    {
        using var bitmap = Read();
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    public void Dispose()
    {
        application.Dispose();
        display.Stage?.Dispose();
        display.Dispose();
        window.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
