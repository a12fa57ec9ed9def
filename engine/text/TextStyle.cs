namespace Runa;

/// <summary>How a text looks. Lengths are in units of the interface; outline and thickness are shares of the size.</summary>
public sealed record TextStyle
{
    /// <summary>A family that the game registered.</summary>
    public string Font { get; init; } = "text";

    public float Size { get; init; } = 30;

    public Color Color { get; init; } = Color.White;

    /// <summary>The lower end of a gradient that begins with <see cref="Color"/>.</summary>
    public Color? LowerColor { get; init; }

    public Color? Outline { get; init; }

    public float OutlineWidth { get; init; } = 0.16f;

    /// <summary>How far the outline is drawn once more below, so that the letters look thick.</summary>
    public float Thickness { get; init; } = 0.065f;
}

public enum TextAlign
{
    Left,
    Centre,
    Right,
}
