using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>How an offer looks in one place.</summary>
public sealed record PromotionDisplayConfig
{
    public required DisplayType Type { get; init; }

    /// <summary>The template of its card, by name.</summary>
    public required string AssetPath { get; init; }

    /// <summary>Whether it is reported that the player sees it.</summary>
    public TernaryBoolean SendAnalyticsEvents { get; init; }

    /// <summary>Whether an offer that ends stays for as long as the player sees it.</summary>
    public TernaryBoolean KeepInFocusIfDeactivatedWhileOnFocus { get; init; }

    /// <summary>What the card shows: see <see cref="PromoSetComponent"/>.</summary>
    [JsonConverter(typeof(PlainValues))]
    public IReadOnlyDictionary<string, object?> setsData { get; init; } = new Dictionary<string, object?>();
}
