using System.Diagnostics.CodeAnalysis;

namespace Rackmoor;

/// <summary>The boxes that the player has still to open. What was in them is his already.</summary>
public sealed class BoxRewardsVariable : BaseVariable
{
    private readonly List<RewardData> rewardsQueue = [];

    public event Action<RewardData>? OnDequeue;

    public int RewardsOnQueueCount => rewardsQueue.Count;

    /// <summary>In all of them together.</summary>
    public long Coins => rewardsQueue.Sum(reward => reward.Coins);

    public void Queue(RewardData reward) => rewardsQueue.Add(reward);

    /// <summary>The one with the lowest priority; of several with the same one that which came first.</summary>
    public bool TryDequeue([NotNullWhen(true)] out RewardData? reward)
    {
        reward = rewardsQueue.MinBy(waiting => waiting.Priority);
        if (reward is null)
        {
            return false;
        }

        rewardsQueue.Remove(reward);
        OnDequeue?.Invoke(reward);
        return true;
    }

    public override void ResetVariable() => rewardsQueue.Clear();
}
