using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>
/// The last frame as it was drawn, so that the next one is drawn only where it differs. A window forgets its frame when it
/// is presented: it is kept on a stage of our own, or, where parts can be brought into the window, by not presenting it.
/// </summary>
internal sealed class KeptPicture(GraphicsDevice device, Display display) : IDisposable
{
    private readonly WindowParts? parts = WindowParts.Find();
    private RenderTarget2D? stage;
    private bool isKept;

    /// <param name="frame">What is to be seen.</param>
    /// <param name="areas">Where it differs from the last one; none is everywhere.</param>
    /// <returns>Whether it waits to be presented; else it is in the window already.</returns>
    public bool Draw(DrawList frame, ReadOnlySpan<Rect> areas)
    {
        if (parts is null)
        {
            FitStage();
        }

        display.Show(frame, isKept ? areas : []);
        if (parts is null)
        {
            display.ShowStage();
            isKept = true;
            return true;
        }

        isKept = areas.Length > 0;
        parts.Show(areas);
        return !isKept;
    }

    public void Dispose() => stage?.Dispose();

    private void FitStage()
    {
        var (width, height) = ((int)Application.Screen.Width, (int)Application.Screen.Height);
        if (stage is null || stage.Width != width || stage.Height != height)
        {
            stage?.Dispose();
            stage = display.Stage = DeviceTextures.Target(device, width, height);
            isKept = false;
        }
    }
}
