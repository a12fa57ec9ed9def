namespace Rackmoor;

/// <summary>The layers by which casts tell cushions, balls and pockets apart.</summary>
public static class TableLayers
{
    public const int Cushions = 8;
    public const int Balls = 9;
    public const int Pockets = 10;

    public const uint CushionMask = 1u << Cushions;
    public const uint BallMask = 1u << Balls;
    public const uint PocketMask = 1u << Pockets;
}
