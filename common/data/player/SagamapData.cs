using static Korvelin.Rackmoor.PlayerDataService;

namespace Korvelin.Rackmoor;

/// <summary>Where the player stands on the map.</summary>
public sealed class SagamapData
{
    /// <summary>The name of the tour; empty for a player who has never seen the map.</summary>
    public string CurrentTourIdentifier { get; private set; } = "";

    public void SetCurrentTourIdentifier(string identifier)
    {
        if (identifier != CurrentTourIdentifier)
        {
            CurrentTourIdentifier = Changed(identifier);
        }
    }
}
