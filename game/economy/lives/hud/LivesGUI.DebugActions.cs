namespace Rackmoor;

/// <summary>A long press on the hearts offers more or fewer of them.</summary>
public sealed partial class LivesGUI
{
    [DebuggableAction("Add 1 life")]
    private void AddOneLife() => Service.AddLives(1, new("debug_menu_add_live"), resetTimer: true);

    [DebuggableAction("Refill Lives")]
    private void RefillLives() => Service.RefillLives();

    [DebuggableAction("Remove 1 life")]
    private void RemoveOneLife() => Service.SubtractLife();
}
