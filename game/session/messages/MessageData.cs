namespace Rackmoor;

/// <summary>One thing that the operators give to the player, or take from him.</summary>
/// <param name="Action">Says which; any other word does nothing.</param>
/// <param name="Item">What.</param>
/// <param name="Delta">How much, below 0 when it is taken; of endless lives the minutes.</param>
public sealed record MessageData(string Action, IProduct Item, int Delta)
{
    public const string Add = "Add";
    public const string Remove = "Remove";

    /// <exception cref="FormatException">It lacks something, or names what the game doesn't have.</exception>
    public static MessageData Read(object? message)
    {
        if (message is not Dictionary<string, object?> told || !told.TryGetValue("action", out var action) || !told.TryGetValue("item", out var item) || !told.TryGetValue("delta", out var delta))
        {
            throw new FormatException("Could not handle message, expected keys not found");
        }

        return action is string word && item is string id && delta is int amount && EconomyWrapper.GetProduct(id) is { } product
            ? new(word, product, amount)
            : throw new FormatException($"Could not handle message \"{action}\" of \"{item}\"");
    }

    public IProductAmount GetAmount()
    {
        var amount = Item.TextId switch
        {
            ProductIds.ExtraShots => Delta * RewardService.GetProductUsageMultiplier(Item.TextId),
            ProductIds.Life => LivesService.Instance.GetCorrectChange(Delta),
            _ => Delta,
        };
        return new LocalProductAmount(Item, Action == Remove ? -amount : amount);
    }
}
