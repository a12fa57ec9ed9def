namespace Rackmoor;

/// <summary>The game's lettering.</summary>
public static class TextStyles
{
    /// <summary>On panels and cards.</summary>
    public static readonly TextStyle Body = new() { Font = "text", Size = 28, Color = Color.Hex("#22408F") };

    public static readonly TextStyle Headline = Heading(50, Color.Hex("#2F7FEA"), Color.White) with { OutlineWidth = 0.2f };

    /// <summary>Numbers and short words on dark glass.</summary>
    public static readonly TextStyle Counter = Heading(27, Color.White, Color.Hex("#0A1233")) with { OutlineWidth = 0.14f };

    /// <summary>Numbers on a card.</summary>
    public static readonly TextStyle Amount = Heading(30, Color.White, Color.Hex("#244B92"));

    /// <summary>The option that is chosen, and those that are not: equally wide.</summary>
    public static readonly TextStyle Chosen = Heading(24, Color.White, ButtonColor.Blue.Shade(6, 1.05f, 0.40f));

    public static readonly TextStyle NotChosen = new() { Font = "heading", Size = 24, Color = Color.Hex("#3D5C9E") };

    public static readonly TextStyle Speech = new() { Font = "heading", Size = 31, Color = Color.Hex("#22408F") };

    /// <summary>White letters with an outline of the button's own hue.</summary>
    public static TextStyle OnButton(Color button, float size) => Heading(size, Color.White, button.Shade(6, 1.05f, 0.40f)) with { HasCapitals = true };

    public static TextStyle OnRibbon(Color ribbon, float size) =>
        Heading(size, Color.White, ribbon.Shade(-4, 1, 0.5f)) with { LowerColor = Color.Hex("#FFE9D6"), OutlineWidth = 0.15f, HasCapitals = true };

    public static TextStyle Heading(float size, Color color, Color outline) =>
        new() { Font = "heading", Size = size, Color = color, Outline = outline };
}
