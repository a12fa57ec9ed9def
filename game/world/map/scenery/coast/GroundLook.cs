namespace Rackmoor;

/// <summary>The colours of a city's land.</summary>
/// <param name="Grass">From the top to the bottom of the map.</param>
internal sealed record GroundLook((Color High, Color Middle, Color Low) Grass)
{
    /// <summary>The cliff's edge and its foot.</summary>
    public (Color Edge, Color Foot) Cliff { get; init; } = (Color.Hex("#DFA06A"), Color.Hex("#9C5B3B"));

    /// <summary>Soft spots on the grass.</summary>
    public required Color[] Meadows
    {
        get; init;
    }

    public required Color[] Flowers
    {
        get; init;
    }

    /// <summary>The grass behind the beach lies lower.</summary>
    public required Color Hollow
    {
        get; init;
    }

    public (Color High, Color Low) Sand { get; init; } = (Color.Hex("#FFF4D2"), Color.Hex("#FFDF9E"));

    public Color Surf { get; init; } = Color.Hex("#BDF1FF");

    /// <summary>Dry blades that stand out of the grass; clear for none.</summary>
    public Color Blades { get; init; } = Color.Clear;
}
