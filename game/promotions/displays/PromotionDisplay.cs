namespace Korvelin.PromoSystem;

/// <summary>An offer in one of the places where it can be seen.</summary>
public sealed class PromotionDisplay(PromotionDisplayConfig config, string offerId)
{
    /// <summary>The template of its card.</summary>
    public string DisplayName => config.AssetPath;

    public string OfferId => offerId;

    /// <summary>The player has seen it.</summary>
    public bool Shown { get; set; }

    public DisplayType DisplayType => config.Type;

    public TernaryBoolean KeepInFocusIfDeactivatedWhileOnFocus => config.KeepInFocusIfDeactivatedWhileOnFocus;
}
