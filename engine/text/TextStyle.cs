namespace Runa;

/// <summary>How a text looks. Its size is in units of the interface; the other lengths are shares of the size.</summary>
public sealed record TextStyle
{
    /// <summary>A family that fonts/families.json lists.</summary>
    public string Font { get; init; } = "text";

    public float Size { get; init; } = 30;

    public Color Color { get; init; } = Color.White;

    /// <summary>The lower end of a gradient that begins with <see cref="Color"/>.</summary>
    public Color? LowerColor { get; init; }

    public Color? Outline { get; init; }

    public float OutlineWidth { get; init; } = 0.16f;

    /// <summary>How far the outline is drawn once more below, so that the letters look thick.</summary>
    public float Thickness { get; init; } = 0.065f;

    /// <summary>A soft shadow below the text.</summary>
    public Color? Shadow { get; init; }

    public float ShadowOffset { get; init; } = 0.08f;

    public float ShadowBlur { get; init; } = 0.06f;

    /// <summary>All letters are shown as capitals, however the text is written.</summary>
    public bool HasCapitals { get; init; }

    /// <summary>Added between letters.</summary>
    public float Spacing { get; init; }

    /// <summary>All digits are equally wide: a number that counts up then stands still.</summary>
    public bool HasEvenDigits { get; init; }

    /// <summary>From one line to the next.</summary>
    public float LineHeight { get; init; } = 1.25f;
}
