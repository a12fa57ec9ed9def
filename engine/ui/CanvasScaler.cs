/*
 * Turns the window's size into the scale factor of the canvas beside it. Enabling, a resize and a
 * setting changed while running all lead to Scale, which passes GetScreenSize through GetScale and
 * hands the result to the canvas. A subclass can override GetScreenSize to follow another size.
 */
using System.Numerics;

namespace Runa;

public enum ScreenMatchMode
{
    MatchWidthOrHeight = 0,
    Expand = 1,
    Shrink = 2,
}

/// <summary>Keeps the interface's units equal on every window size.</summary>
public class CanvasScaler : SceneComponent
{
    private Vector2 referenceResolution = new(1600, 900);
    private ScreenMatchMode matchMode = ScreenMatchMode.Expand;
    private float match = 0.5f;

    public Vector2 ReferenceResolution
    {
        get => referenceResolution;
        set => Change(ref referenceResolution, value);
    }

    public ScreenMatchMode MatchMode
    {
        get => matchMode;
        set => Change(ref matchMode, value);
    }

    /// <summary>0 follows the width, 1 the height.</summary>
    public float Match
    {
        get => match;
        set => Change(ref match, value);
    }

    protected internal override void OnEnable()
    {
        Application.Screen.Resized += Scale;
        // Otherwise the screen's event would go on calling this component.
        AtEnd(() => Application.Screen.Resized -= Scale);
        Scale();
    }

    /// <summary>The size that the units follow.</summary>
    protected virtual Vector2 GetScreenSize() => Application.Screen.Size;

    private void Change<T>(ref T field, T value)
    {
        field = value;
        // Until then the value is only stored, and OnEnable applies it.
        if (IsRunning)
        {
            Scale();
        }
    }

    private void Scale()
    {
        if (GetComponent<Canvas>() is { } canvas)
        {
            canvas.ScaleFactor = GetScale(GetScreenSize());
        }
    }

    private float GetScale(Vector2 screen)
    {
        var byWidth = screen.X / ReferenceResolution.X;
        var byHeight = screen.Y / ReferenceResolution.Y;
        // A 1600 x 1200 window at the default reference gives 1 by width and 1.33 by height:
        // Expand takes 1, Shrink 1.33. Matching blends logarithms, so 2 and 0.5 meet at 1, not
        // 1.25.
        return MatchMode switch
        {
            ScreenMatchMode.MatchWidthOrHeight => MathF.Pow(2, float.Lerp(MathF.Log2(byWidth), MathF.Log2(byHeight), Math.Clamp(Match, 0, 1))),
            ScreenMatchMode.Expand => Math.Min(byWidth, byHeight),
            ScreenMatchMode.Shrink => Math.Max(byWidth, byHeight),
            _ => 0,
        };
    }
}
