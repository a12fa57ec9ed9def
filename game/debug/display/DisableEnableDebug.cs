/*
 * Turns the given canvas groups on and off with a button, and shows the state by the colour of a
 * bullet. It needs a Button and an Image on its own node.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Fades parts of the debug display out, and in again.</summary>
public sealed class DisableEnableDebug : SceneComponent
{
    public Picture bulletRed = new Bullet(Color.Hex("#E5484D"));
    public Picture bulletGreen = new Bullet(Color.Hex("#46A758"));
    public CanvasGroup[] debugElementsCanvasGroup = [];

    private bool isEnable = true;

    public void ToggleDebugEnable()
    {
        isEnable = !isEnable;
        Show();
    }

    protected override void OnWake()
    {
        GetComponent<Button>()!.Clicked += ToggleDebugEnable;
        Show();
    }

    private void Show()
    {
        GetComponent<Image>()!.Picture = isEnable ? bulletRed : bulletGreen;
        // Only the alpha changes: the nodes stay active, so their labels are up to date when they
        // reappear.
        Array.ForEach(debugElementsCanvasGroup, group => group.Alpha = isEnable ? 1 : 0);
    }

    private sealed record Bullet(Color Color) : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var fill = Brush.Fill(Color);
            // At a width of 24 the radius is 7.2, which leaves a margin of 4.8 on either side.
            canvas.DrawCircle(size.X / 2, size.Y / 2, size.X * 0.3f, fill);
        }
    }
}
