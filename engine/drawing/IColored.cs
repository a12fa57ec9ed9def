namespace Runa;

/// <summary>Has a colour that tints all of it, and fades it with its alpha.</summary>
public interface IColored
{
    Color Color { get; set; }
}
