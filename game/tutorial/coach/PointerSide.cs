namespace Rackmoor;

/// <summary>Where a bubble's tail is: on the side of the speaker.</summary>
public enum PointerSide
{
    Left = 0,
    Right = 1,
}
