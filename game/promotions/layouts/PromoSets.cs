namespace Rackmoor;

/// <summary>Composes the parts of what shows an offer, and collects the names under which the offer's file fills them.</summary>
public sealed class PromoSets
{
    public const string Transaction = "transaction";

    /// <summary>Belongs to the root of what is composed.</summary>
    public PromoSetComponent Component { get; } = new();

    /// <summary>Lets offers set a part under this name. Several parts can share one.</summary>
    public void Fill(string key, string method, object target)
    {
        var sets = Component.PromoSetDictionary;
        sets[key] = [.. sets.GetValueOrDefault(key, []), new(method, target)];
    }

    /// <summary>A text of the catalogue about what is sold.</summary>
    /// <param name="text">Which one.</param>
    /// <param name="label">Shows it.</param>
    /// <param name="place">Where it lies.</param>
    /// <param name="key">Names the purchase: two packs side by side have two.</param>
    public SceneNode Text(ProductGlyphTextComponent text, Label label, RectTransform place, string key = Transaction)
    {
        Fill(key, nameof(RKMProductTextComponent.SetTransactionId), text);
        return new("Text", place) { label, text };
    }

    /// <summary>A text that the offer chooses by its key.</summary>
    public SceneNode Words(string key, Label label, RectTransform place)
    {
        var text = new LocalizedGlyphTextComponent();
        Fill(key, nameof(LocalizedTextComponent.SetBaseTag), text);
        return new("Words", place) { label, text };
    }
}
