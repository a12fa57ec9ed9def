using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Shows how often the player can use what he owns of a product.</summary>
public sealed class UIInventoryCounterVariableLogger : UIVariableLogger<WalletProductVariable, EncryptedLong>
{
    /// <summary>Shows only while he owns some.</summary>
    public SceneNode? objectToDisableOnZeroInventory;

    /// <summary>Takes the number's place when he owns none: a plus sign, say.</summary>
    public SceneNode? objectToEnableOnZeroInventory;

    protected override void OnChange(EncryptedLong value)
    {
        var amount = variable?.Value ?? 0;
        Render(amount);
        objectToDisableOnZeroInventory?.IsActive = amount > 0;
    }

    private void Render(long amount)
    {
        objectToEnableOnZeroInventory?.IsActive = amount == 0;
        label.Text = amount < 0 || (amount == 0 && objectToEnableOnZeroInventory is not null) ? "" : prefix + GetUses(amount) + suffix;
    }

    private long GetUses(long amount)
    {
        var multiplier = ConfigurationService.Get<ProductUsageMultiplier>().TryGetValue(variable!.ProductId, out var row) ? row.UsageMultiplier : 1;
        return multiplier == 0 ? 0 : amount / multiplier;
    }
}
