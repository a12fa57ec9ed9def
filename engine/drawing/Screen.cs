using System.Numerics;

namespace Runa;

/// <summary>The window's inside, in pixels.</summary>
public sealed class Screen
{
    private Rect? safeArea;

    public Vector2 Size { get; private set; } = new(1600, 900);

    public float Width => Size.X;

    public float Height => Size.Y;

    public float DotsPerInch { get; set; } = 96;

    /// <summary>The window fills the whole screen. It follows what is set here with the next frame.</summary>
    public bool IsFullScreen { get; set; }

    /// <summary>The part that no notch or rounded corner covers; on a desktop all of it.</summary>
    public Rect SafeArea => safeArea ?? new(0, 0, Width, Height);

    /// <summary>The size or the safe area is another one.</summary>
    public event Action? Resized;

    public void Resize(int width, int height)
    {
        // A minimised window has no size; what is shown keeps its last one.
        if (width > 0 && height > 0 && Size != new Vector2(width, height))
        {
            Size = new(width, height);
            TellResized();
        }
    }

    public void SetSafeArea(Rect? area)
    {
        if (safeArea != area)
        {
            safeArea = area;
            TellResized();
        }
    }

    private void TellResized() => Guard.Run(this, static screen => screen.Resized?.Invoke());
}
