namespace Korvelin.Rackmoor;

/// <summary>What the player gets on each of seven days in a row.</summary>
public sealed class LoginRewardsData : IRecord
{
    private readonly List<List<RewardInfo>> nextPeriodRewards = [];

    public bool IsFirstPeriod { get; set; } = true;

    /// <summary>A list for each day.</summary>
    public IReadOnlyList<IReadOnlyList<RewardInfo>> NextPeriodRewards => nextPeriodRewards;

    public bool HasRewards => nextPeriodRewards.Count > 0;

    public void NameFields(RecordFields fields)
    {
        IsFirstPeriod = fields.Value("isFirstPeriod", IsFirstPeriod);
        fields.Collection("nextPeriodRewards", nextPeriodRewards);
    }

    /// <param name="day">Counts from 0.</param>
    /// <param name="rewards">Empty when there is nothing for that day.</param>
    public bool TryGetDayRewards(int day, out IReadOnlyList<RewardInfo> rewards)
    {
        var found = day >= 0 && day < nextPeriodRewards.Count;
        rewards = found ? nextPeriodRewards[day] : [];
        return found;
    }

    public void ResetRewards() => nextPeriodRewards.Clear();

    public void AddNextRewards(List<RewardInfo> rewards) => nextPeriodRewards.Add(rewards);
}

/// <summary>So much of a product.</summary>
public sealed record RewardInfo : IRecord
{
    public RewardInfo(string id, int amount, string? qelBundleKey) => (Id, Amount, QelBundleKey) = (id, amount, qelBundleKey);

    private RewardInfo()
    {
    }

    public string Id { get; private set; } = "";

    public int Amount { get; private set; }

    /// <summary>The bundle that is given in its place.</summary>
    public string? QelBundleKey { get; private set; }

    public void NameFields(RecordFields fields)
    {
        Id = fields.Value("id", Id);
        Amount = fields.Value("amount", Amount);
        QelBundleKey = fields.Optional("qelBundleKey", QelBundleKey);
    }
}
