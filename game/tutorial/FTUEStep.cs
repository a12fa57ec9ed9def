namespace Rackmoor;

/// <summary>A moment on a new player's way.</summary>
/// <param name="Name">Stands in the report.</param>
public sealed record FTUEStep(string Name)
{
    public static readonly FTUEStep SeesWelcome = new("sees_welcome");
    public static readonly FTUEStep EnterLevel1 = new("enter_level_1");
    public static readonly FTUEStep EndLevel1 = new("end_level_1");
    public static readonly FTUEStep EnterSagaMap = new("enter_saga_map");
}
