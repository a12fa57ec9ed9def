/*
 * Holds the colour sets of a table as immutable records, each named set built once from hex
 * strings when its type is initialised. A TableColors picks one set for each material, and
 * TablePicture hands the parts on to the painters of rails, cloth and collars.
 */
namespace Rackmoor;

/// <summary>The cloth from its lit middle to its corners, the wood from its grain to its shine, and the metal of the collars.</summary>
public sealed record TableColors(ClothColors Cloth, WoodColors Wood, MetalColors Metal);

/// <summary>
/// The cloth shader blends from Dark through Plain to Lit as the lamplight grows.
/// </summary>
public sealed record ClothColors(Color Lit, Color Plain, Color Dark)
{
    public static readonly ClothColors Teal = Of("#2CC7AE", "#0E9C8E", "#055A62");

    public static readonly ClothColors Red = Of("#F0647F", "#C93A5C", "#75173A");

    public static readonly ClothColors Blue = Of("#5FB6FF", "#2F8FE0", "#104C96");

    public static readonly ClothColors Green = Of("#8BD850", "#5FB82E", "#1A602A");

    public static readonly ClothColors Violet = Of("#B98BFA", "#8F60DE", "#45248F");

    public static readonly ClothColors Orange = Of("#F5A466", "#CC7838", "#78380F");

    /// <summary>
    /// Takes the shades from light to dark; WoodColors.Of takes them from dark to light, so a row
    /// moved between the two must be turned round.
    /// </summary>
    private static ClothColors Of(string lit, string plain, string dark) => new(Color.Hex(lit), Color.Hex(plain), Color.Hex(dark));
}

public sealed record WoodColors(Color Dark, Color Plain, Color Light)
{
    public static readonly WoodColors Cherry = Of("#4A1D10", "#8E4120", "#D0803E");

    public static readonly WoodColors Walnut = Of("#2A1712", "#5B3524", "#A06B42");

    public static readonly WoodColors Oak = Of("#3B2413", "#7C5230", "#C99A5E");

    public static readonly WoodColors Slate = Of("#1F2436", "#465078", "#8E9BC8");

    private static WoodColors Of(string dark, string plain, string light) => new(Color.Hex(dark), Color.Hex(plain), Color.Hex(light));
}

public sealed record MetalColors(Color Plain, Color Light)
{
    public static readonly MetalColors Gold = new(Color.Hex("#C98A2B"), Color.Hex("#FFE08A"));

    public static readonly MetalColors Silver = new(Color.Hex("#B9BED0"), Color.Hex("#FFFFFF"));
}
