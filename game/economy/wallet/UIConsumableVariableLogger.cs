using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows what a booster costs, or that it is free: because it costs nothing, or because the player owns one.</summary>
public sealed class UIConsumableVariableLogger : UIVariableLogger<LongVariable, long>
{
    public required WalletProductVariable inventory;

    /// <summary>The key of the text for "free". Without it the price always shows.</summary>
    public string freeString = "";

    /// <summary>Writes thousands as "1.5K".</summary>
    public bool kiloFormat;

    protected override void OnChange(long value)
    {
        var price = (int)(variable?.Value ?? 0);
        var hasPrice = freeString.Length == 0 || (price != 0 && inventory.Value <= 0);
        label.Text = hasPrice
            ? prefix + (kiloFormat ? price.KiloFormat() : price.ToString()) + suffix
            : LocalizationService.GetLocalizedText(freeString);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (!updateOnce)
        {
            this.Follow(inventory, OnInventorySet);
        }
    }

    private void OnInventorySet(EncryptedLong amount) => OnChange(0);
}
