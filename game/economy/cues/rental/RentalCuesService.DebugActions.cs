namespace Rackmoor;

/// <summary>Lets testers come to the end of a rental.</summary>
public sealed partial class RentalCuesService
{
    [DebuggableAction("One match left on the rental")]
    private void LeaveOneMatch()
    {
        foreach (var cue in GetActiveRentalCues().Keys)
        {
            SetTriesLeft(cue, 1);
        }
    }
}
