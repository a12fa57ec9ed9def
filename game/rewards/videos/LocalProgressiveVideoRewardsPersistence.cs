/*
 * Stores the drawn prizes, keyed by step, as one text in the preferences. The getter parses that
 * text afresh on each read, so changes to the returned dictionary last only if they are passed to
 * SaveRewards.
 */
namespace Rackmoor;

/// <summary>Keeps the prizes that were drawn for the ladder which the player climbs.</summary>
public static class LocalProgressiveVideoRewardsPersistence
{
    private const string PVR_REWARDS_KEY = "pvr_rewards";

    /// <summary>Null when there are none, or none that can be read.</summary>
    public static Dictionary<int, List<RewardInfo>>? StepToRewardPrizes
    {
        get
        {
            var stored = new StoredPrizes();
            try
            {
                // Without a saved entry the default "{}" leaves Steps empty, and the getter
                // returns null.
                RecordText.Read(Application.Preferences.GetText(PVR_REWARDS_KEY, "{}"), stored);
            }
            catch (FormatException e)
            {
                Application.Log.Warning($"The prizes of the videos can't be read, and are drawn anew: {e.Message}");
                // The unreadable text stays in the preferences until SaveRewards replaces it or
                // ClearPrizes deletes it.
                return null;
            }

            return stored.Steps.Count > 0 ? stored.Steps : null;
        }
    }

    public static void SaveRewards(Dictionary<int, List<RewardInfo>> prizes) => Application.Preferences.Set(PVR_REWARDS_KEY, RecordText.Write(new StoredPrizes { Steps = prizes }));

    public static void ClearPrizes() => Application.Preferences.Delete(PVR_REWARDS_KEY);

    private sealed class StoredPrizes : IRecord
    {
        public Dictionary<int, List<RewardInfo>> Steps { get; init; } = [];

        public void NameFields(RecordFields fields) => fields.Collection("steps", Steps);
    }
}
