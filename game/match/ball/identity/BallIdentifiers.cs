using Korvelin.Rackmoor.BallCollection;

namespace Rackmoor;

/// <summary>Every ball there is, by the name that level files and references call it.</summary>
public sealed class BallIdentifiers : ResourceDataAssetSingleton<BallIdentifiers>
{
    public const string Virtual = "virtual";

    public BallIdentifier[] Items { get; } = [Create(0, Virtual), .. Enumerable.Range(0, 16).Select(number => Create(number, NameOf(number)))];

    public static string NameOf(int number) => number == 0 ? "cue" : number.ToString();

    public BallIdentifier? Find(string id) => Array.Find(Items, item => item.name == id);

    protected override void OnWake() => Array.ForEach(Items, item => Load(item));

    private static BallIdentifier Create(int number, string id) => new()
    {
        name = id,
        number = number,
        type = number switch { 0 => BallType.Cue, 8 => BallType.Eight, < 8 => BallType.Solid, _ => BallType.Striped },
        ballBaseColor = BallSkins.ColorOf(number),
        ballShadowColor = BallSkins.ColorOf(number).Darker(0.5f),
        ballBackgroundSprite = Badge(new BallBadge.Background()),
        ballSolidsBodySprite = Badge(new BallBadge.Body(IsStriped: false)),
        ballStripesBodySprite = Badge(new BallBadge.Body(IsStriped: number > 8)),
        ballSolidsShadowSprite = Badge(new BallBadge.Shade()),
        ballStripesShadowSprite = Badge(new BallBadge.Shade()),
        ballLightFXSprite = Badge(new BallBadge.Light()),
        ballNumberSprite = Badge(new BallBadge.Number(number)),
    };

    private static Sprite Badge(BallBadge layer) => new(layer, new(64));
}

/// <summary>Names a ball. The ball itself is looked up each time it is asked for.</summary>
public sealed record BallIdentifierIndirectReference(string Id)
{
    /// <summary>Null when there is no such ball.</summary>
    public BallIdentifier? Ref => BallIdentifiers.Instance.Find(Id);
}
