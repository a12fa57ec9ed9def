/*
 * Creates the identifiers of all balls in code, each with its type, colours and badge layers
 * derived from its number. BallTemplate names a ball through NameOf, and the reference record
 * leads from that name to the identifier.
 */
using Korvelin.Rackmoor.BallCollection;

namespace Rackmoor;

/// <summary>Every ball there is, by the name that level files and references call it.</summary>
public sealed class BallIdentifiers : AssetCollection<BallIdentifier>
{
    public const string Virtual = "virtual";

    /// <summary>
    /// Must give the same names as CreateItems, or references find nothing: 0 is "cue", 8 is "8".
    /// </summary>
    public static string NameOf(int number) => number == 0 ? "cue" : number.ToString();

    /// <summary>
    /// Seventeen items: the virtual ball and 0 to 15. The virtual ball shares number 0 with the cue
    /// ball, so only the name tells them apart.
    /// </summary>
    protected override IEnumerable<BallIdentifier> CreateItems() =>
        [Create(0, Virtual), .. Enumerable.Range(0, 16).Select(number => Create(number, NameOf(number)))];

    /// <summary>
    /// 0 and 8 are singled out, so 3 becomes solid and 12 striped.
    /// </summary>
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

public sealed record BallIdentifierIndirectReference(string Identifier) : IndirectReference<BallIdentifier>(Identifier);
