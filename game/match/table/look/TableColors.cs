namespace Rackmoor;

/// <summary>The cloth from its lit middle to its corners, the wood from its grain to its shine, and the metal of the collars.</summary>
public sealed record TableColors(ClothColors Cloth, WoodColors Wood, MetalColors Metal);

public sealed record ClothColors(Color Lit, Color Plain, Color Dark)
{
    public static readonly ClothColors Teal = Of("#2CC7AE", "#0E9C8E", "#055A62");

    public static readonly ClothColors Red = Of("#EE5068", "#C22747", "#6E0F35");

    public static readonly ClothColors Blue = Of("#4AA4FF", "#1F6FD6", "#0C3788");

    public static readonly ClothColors Green = Of("#63CF57", "#2E9E3F", "#0F5A32");

    public static readonly ClothColors Violet = Of("#AA6EF5", "#7B3FD0", "#3F1B86");

    public static readonly ClothColors Orange = Of("#F2924E", "#CC5F28", "#7C2E12");

    private static ClothColors Of(string lit, string plain, string dark) => new(Color.Hex(lit), Color.Hex(plain), Color.Hex(dark));
}

public sealed record WoodColors(Color Dark, Color Plain, Color Light)
{
    public static readonly WoodColors Cherry = Of("#4A1D10", "#8E4120", "#D0803E");

    public static readonly WoodColors Walnut = Of("#2A1712", "#5B3524", "#A06B42");

    public static readonly WoodColors Oak = Of("#3B2413", "#7C5230", "#C99A5E");

    public static readonly WoodColors Slate = Of("#1F2436", "#465078", "#8E9BC8");

    public static readonly WoodColors Plum = Of("#301A1E", "#6B3640", "#B0606A");

    private static WoodColors Of(string dark, string plain, string light) => new(Color.Hex(dark), Color.Hex(plain), Color.Hex(light));
}

public sealed record MetalColors(Color Plain, Color Light)
{
    public static readonly MetalColors Gold = new(Color.Hex("#C98A2B"), Color.Hex("#FFE08A"));

    public static readonly MetalColors Silver = new(Color.Hex("#B9BED0"), Color.Hex("#FFFFFF"));
}
