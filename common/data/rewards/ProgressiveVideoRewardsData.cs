using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor;

/// <summary>How far the player has come on the ladder of videos.</summary>
public sealed class ProgressiveVideoRewardsData : IRecord
{
    /// <summary>The one whose prize comes next; 1 is the first.</summary>
    public int CurrentProgressionStep { get; private set; } = 1;

    public void NameFields(RecordFields fields) => CurrentProgressionStep = fields.Value("currentProgressionStep", CurrentProgressionStep);

    public void IncrementProgressionStep() => CurrentProgressionStep = Changed(CurrentProgressionStep + 1);

    public void ResetVariable() => CurrentProgressionStep = Changed(1);
}
