namespace Rackmoor;

/// <summary>What lies over what on a table. It needs one sorting layer for all.</summary>
internal static class TableOrder
{
    public const int Floor = -10;
    public const int Table = -5;
    public const int SinkingBalls = -4;
    public const int PocketShade = -3;
    public const int PocketHighlight = -2;
    public const int Shadows = -1;

    /// <summary>Ways of balls are drawn on the cloth: balls that lie on them hide them.</summary>
    public const int Ways = -1;

    /// <summary>They point away from a cue ball that can be moved, and cover no ball beside it.</summary>
    public const int MoveArrows = -1;

    // Balls lie at 0.
    public const int Marks = 1;
    public const int PocketRewards = 2;
    public const int Cue = 5;

    /// <summary>It beckons to move the cue ball.</summary>
    public const int Hand = 8;
}
