namespace Rackmoor;

/// <summary>The layers by which casts and the pointer tell things on the table apart.</summary>
public static class TableLayers
{
    public const int Cushions = 8;
    public const int Balls = 9;
    public const int Pockets = 10;

    /// <summary>What the pointer grabs on the table.</summary>
    public const int Hand = 11;

    public const uint CushionMask = 1u << Cushions;
    public const uint BallMask = 1u << Balls;
    public const uint PocketMask = 1u << Pockets;
    public const uint HandMask = 1u << Hand;
}
