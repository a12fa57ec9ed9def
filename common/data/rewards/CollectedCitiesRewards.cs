using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor;

/// <summary>The cities whose prize the player has fetched. Cities count from 0 through the whole world.</summary>
public sealed class CollectedCitiesRewards : IRecord
{
    /// <summary>A bit for each city.</summary>
    private int value;

    public event Action? OnCitiesChangedEvent;

    public void NameFields(RecordFields fields) => value = fields.Value("value", value);

    public bool Contains(int cityId) => (value & (1 << cityId)) != 0;

    public void Add(int cityId)
    {
        value = Changed(value | (1 << cityId));
        OnCitiesChangedEvent?.Invoke();
    }
}
