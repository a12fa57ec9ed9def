namespace Rackmoor;

/// <summary>Turns weights into chances.</summary>
public static class RewardProbabilityHelper
{
    public static void AddRewardWeight(float variableChanceRate, float fixedChanceRate, string key, List<RewardWeight> list) =>
        list.Add(new(variableChanceRate, key, fixedChanceRate));

    public static RewardChanceEntry[] ProcessRewardProbabilities(List<PocketRewardsWeight> weights, int failsCounter) =>
        ProcessRewardProbabilities([.. weights.Select(row => new RewardWeight(row.VariableChanceRate, row.Key, row.FixedChanceRate))], failsCounter);

    public static RewardChanceEntry[] ProcessRewardProbabilities(List<RewardWeight> weights, int failsCounter)
    {
        var sum = weights.Sum(WeightOf);
        var chance = 0f;
        return [.. weights.Select(weight => new RewardChanceEntry(weight.Key, chance += WeightOf(weight) / sum))];

        float WeightOf(RewardWeight weight) => weight.VariableChanceRate * failsCounter + weight.FixedChanceRate;
    }

    /// <param name="VariableChanceRate">Added for each match that the player has lost lately.</param>
    public readonly record struct RewardWeight(float VariableChanceRate, string Key, float FixedChanceRate);

    /// <param name="MaximumChance">A random number up to this one, and above that of the entry before, stands for the reward.</param>
    public readonly record struct RewardChanceEntry(string RewardId, float MaximumChance);
}
