using System.Numerics;

namespace Korvelin.Rackmoor.Shop;

/// <summary>The ground of an offer's card. The offer chooses it by name, and the letters on the card follow its colour.</summary>
public sealed class OfferCardGround : AssetComponent
{
    internal static readonly Color Gold = Color.Hex("#F0701A");
    internal static readonly Color Teal = Color.Hex("#1C9FC4");

    private static readonly Color Blue = Color.Hex("#2F6FE6");
    private static readonly Color Violet = Color.Hex("#7C4BE8");
    private static readonly Color Pink = Color.Hex("#E8457F");

    private static readonly Vector2 Size = new(ShopSections.CardWidth, ShopSections.CardHeight);

    /// <summary>Those that follow.</summary>
    public Label[] labels = [];

    /// <summary>By the names that offers use, from plain to precious.</summary>
    public static IReadOnlyDictionary<string, OfferCardFace> ByName { get; } = new Dictionary<string, OfferCardFace>
    {
        ["blue_1"] = new(Blue, 0.25f),
        ["blue_2"] = new(Blue, 0.45f),
        ["blue_3"] = new(Blue, 0.65f),
        ["violet_1"] = new(Violet, 0.4f),
        ["violet_2"] = new(Violet, 0.6f),
        ["violet_3"] = new(Violet, 0.8f),
        ["teal_1"] = new(Teal, 0.5f, 0.36f),
        ["teal_2"] = new(Teal, 0.65f, 0.36f),
        ["teal_3"] = new(Teal, 0.8f, 0.36f),
        ["blue_pack"] = new(Blue, 0.65f, 0.36f),
        ["pink_pack"] = new(Pink, 0.7f, 0.36f),
        ["gold"] = new(Gold, 1, 0.36f),
        ["gold_cue"] = new(Gold, 0.9f, 0.25f),
    };

    protected override Task<Sprite?> LoadAsset(string name)
    {
        if (!ByName.TryGetValue(name, out var face))
        {
            return Task.FromResult<Sprite?>(null);
        }

        Array.ForEach(labels, label => label.Style = OfferCardFace.GetLettering(face.Color, label.Style.Size));
        return Task.FromResult<Sprite?>(new(face, Size));
    }
}
