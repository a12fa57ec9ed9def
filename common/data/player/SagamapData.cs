using static Korvelin.Rackmoor.PlayerDataService;

namespace Korvelin.Rackmoor;

/// <summary>Where the player stands on the map.</summary>
public sealed class SagamapData : IRecord
{
    /// <summary>The name of the tour; empty for a player who has never seen the map.</summary>
    public string CurrentTourIdentifier { get; private set; } = "";

    /// <summary>How far the map is scrolled.</summary>
    public float PositionInMap { get; private set; }

    public bool SawSagaMapBefore { get; private set; }

    public void NameFields(RecordFields fields)
    {
        CurrentTourIdentifier = fields.Value("currentTourIdentifier", CurrentTourIdentifier);
        PositionInMap = fields.Value("positionInMap", PositionInMap);
        SawSagaMapBefore = fields.Value("sawSagaMapBefore", SawSagaMapBefore);
    }

    public void SetCurrentTourIdentifier(string identifier)
    {
        if (identifier != CurrentTourIdentifier)
        {
            CurrentTourIdentifier = Changed(identifier);
        }
    }

    /// <summary>A difference that nobody sees is no change.</summary>
    public void SetPositionInMap(float position)
    {
        if (MathF.Abs(position - PositionInMap) >= MathF.Max(1e-6f * MathF.Max(MathF.Abs(position), MathF.Abs(PositionInMap)), 8 * float.Epsilon))
        {
            PositionInMap = Changed(position);
        }
    }

    public void SetSawSagamap()
    {
        if (!SawSagaMapBefore)
        {
            SawSagaMapBefore = Changed(true);
        }
    }
}
