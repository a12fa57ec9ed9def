namespace Rackmoor;

public enum PocketType
{
    SidePocket,
    CornerPocket,
}
