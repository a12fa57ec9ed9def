namespace Runa;

public enum TextAlign
{
    Left,
    Centre,
    Right,
}

public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,
}

/// <summary>What happens to a text that is too long for its rectangle.</summary>
public enum TextOverflow
{
    /// <summary>It goes on beyond the rectangle.</summary>
    Show,

    /// <summary>It ends with three dots.</summary>
    Ellipsis,
}
