using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>A place where offers are shown. In files it goes by its name.</summary>
[JsonConverter(typeof(DisplayTypeByName))]
public sealed record DisplayType(int layoutType)
{
    /// <summary>That of no place.</summary>
    public const int InvalidValue = int.MinValue;

    public string GetName() => PromoManager.LayoutDelegate.GetPromotionDisplayTypes().GetValueOrDefault(layoutType, "Error");
}
