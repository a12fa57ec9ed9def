/*
 * Keeps the ids of fetched prizes in a list that NameFields hands over for saving and loading;
 * both methods that alter it also call PlayerDataService.Changed.
 */
using static Korvelin.Rackmoor.PlayerDataService;

namespace Rackmoor;

/// <summary>The prizes that the player has fetched for his stars.</summary>
public sealed class StarRoadData : IRecord
{
    private readonly List<int> starRoadCollectedPrizeIds = [];

    /// <summary>Gets the prize's id.</summary>
    public event Action<int>? OnPrizeCollectedEvent;

    public void NameFields(RecordFields fields) => fields.Collection("starRoadCollectedPrizeIds", starRoadCollectedPrizeIds);

    public bool HasCollectedPrizes => starRoadCollectedPrizeIds.Count > 0;

    public bool IsStarRoadPrizeCollected(int prizeId) => starRoadCollectedPrizeIds.Contains(prizeId);

    public void SetStarRoadCollectedPrizeId(int prizeId)
    {
        starRoadCollectedPrizeIds.Add(Changed(prizeId));
        // Raised after the id is in the list, so a handler that asks IsStarRoadPrizeCollected gets
        // true.
        OnPrizeCollectedEvent?.Invoke(prizeId);
    }

    public void Clear()
    {
        starRoadCollectedPrizeIds.Clear();
        Changed(0);
    }
}
