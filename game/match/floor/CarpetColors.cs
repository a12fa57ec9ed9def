namespace Rackmoor;

/// <param name="Lit">Under the table's lamp.</param>
/// <param name="Dark">In the corners.</param>
public sealed record CarpetColors(Color Lit, Color Dark)
{
    public static readonly CarpetColors Blue = new(Color.Hex("#3B53C7"), Color.Hex("#18226B"));
}
