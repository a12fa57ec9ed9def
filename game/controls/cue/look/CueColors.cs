namespace Rackmoor;

/// <summary>What a cue is made of.</summary>
public sealed record CueColors(Color Shaft, Color Sleeve, Color Inlay, Color Wrap, Color Metal)
{
    public static readonly CueColors Classic = new(
        Color.Hex("#E9BE7C"), Color.Hex("#8E1F3A"), Color.Hex("#FFE9B0"), Color.Hex("#23263A"), Color.Hex("#F5C542"));
}
