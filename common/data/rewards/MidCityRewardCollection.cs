using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor;

/// <summary>The levels, as the player reads them, whose box he has got.</summary>
public sealed class MidCityRewardCollection : IRecord
{
    private readonly List<int> collection = [];

    public void NameFields(RecordFields fields) => fields.Collection("collection", collection);

    public bool IsRewardAvailableToCollect(int levelNumber) => !collection.Contains(levelNumber);

    public void SetRewardCollected(int levelNumber)
    {
        if (IsRewardAvailableToCollect(levelNumber))
        {
            collection.Add(Changed(levelNumber));
        }
    }

    /// <summary>They wait on the map once more.</summary>
    public void Clear()
    {
        collection.Clear();
        Changed(0);
    }
}
