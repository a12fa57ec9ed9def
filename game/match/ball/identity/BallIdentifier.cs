/*
 * Describes one ball for displays: its type and number, and the sprites and colours of the layers
 * that make up its badge. BallIdentifiers fills it in.
 */
using Rackmoor;

namespace Korvelin.Rackmoor.BallCollection;

/// <summary>Names a ball in levels and goals, with its number and colour.</summary>
public sealed class BallIdentifier : CollectionItem<BallIdentifier>
{
    public BallType type;
    public int number;
    public Sprite? ballNumberSprite;
    public Sprite? ballBackgroundSprite;
    public Sprite? ballSolidsBodySprite;
    public Sprite? ballSolidsShadowSprite;
    public Sprite? ballStripesBodySprite;
    public Sprite? ballStripesShadowSprite;
    public Color ballBaseColor = Color.White;
    public Color ballShadowColor = Color.Black;
    public Sprite? ballLightFXSprite;

    public BallType Type => type;

    public int Number => number;

    public Sprite? BallNumberSprite => ballNumberSprite;

    public Sprite? BallBackgroundSprite => ballBackgroundSprite;

    /// <summary>
    /// White, because the background layer paints its own ivory and shadow.
    /// </summary>
    public Color BallBackgroundColor => Color.White;

    public Color BallBaseColor => ballBaseColor;

    public Color BallShadowColor => ballShadowColor;

    public Sprite? BallLightFXSprite => ballLightFXSprite;

    public Color BallLightFXColor => Color.White;

    /// <summary>
    /// All but solids take the stripes sprite, so the cue ball and the eight do too.
    /// BallIdentifiers draws that sprite without a band up to number 8, so they still look plain.
    /// </summary>
    public Sprite? BallTypeBodySprite => type == BallType.Solid ? ballSolidsBodySprite : ballStripesBodySprite;

    public Sprite? BallTypeBodyShadowSprite => type == BallType.Solid ? ballSolidsShadowSprite : ballStripesShadowSprite;
}
