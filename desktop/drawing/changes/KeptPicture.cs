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
    /// <param name="areas">Where it differs from the last one.</param>
    /// <param name="isNew">It is built differently from the last one. Such frames are presented: with that the card frees what is used no more.</param>
    /// <returns>Whether it waits to be presented; else it is in the window already.</returns>
    public bool Draw(DrawList frame, ReadOnlySpan<Rect> areas, bool isNew)
    {
        if (parts is null)
        {
            FitStage();
        }

        display.Show(frame, isKept && !isNew ? areas : []);
        if (parts is null)
        {
            display.ShowStage();
            isKept = true;
            return true;
        }

        isKept = !isNew;
        if (isKept)
        {
            parts.Show(areas);
        }

        return isNew;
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
