using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>A place where offers are shown. In files it goes by its name.</summary>
[JsonConverter(typeof(DisplayTypeByName))]
public sealed record DisplayType(int layoutType)
{
    /// <summary>That of no place.</summary>
    public const int InvalidValue = int.MinValue;

    public string GetName() => PromoManager.LayoutDelegate.GetPromotionDisplayTypes().GetValueOrDefault(layoutType, "Error");

    /// <summary>Names the field of a record that holds one.</summary>
    internal static DisplayType NameField(RecordFields fields, string name, DisplayType value)
    {
        var saved = new Saved { LayoutType = value.layoutType };
        fields.Record(name, saved);
        return new(saved.LayoutType);
    }

    private sealed class Saved : IRecord
    {
        public int LayoutType { get; set; }

        public void NameFields(RecordFields fields) => LayoutType = fields.Value("layoutType", LayoutType);
    }
}
