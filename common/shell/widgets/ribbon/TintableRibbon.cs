/*
 * Builds a ribbon from four images, two halves of the front and two tails, so that front and tails
 * can be recoloured apart. Create paints all four before it puts them into the node, the tails
 * ahead of the fronts that have to cover their inner ends. A later change of colour goes through
 * Paint, which gives the left and the right image new pictures.
 */
namespace Rackmoor;

/// <summary>A ribbon whose front and tails can take other colours.</summary>
public sealed class TintableRibbon : SceneComponent
{
    public required Image frontLeft;
    public required Image frontRight;
    public required Image backLeft;
    public required Image backRight;

    /// <param name="foreground">Of the front.</param>
    /// <param name="background">Of the tails.</param>
    /// <param name="place">Of the front.</param>
    public static SceneNode Create(Color foreground, Color background, RectTransform place)
    {
        var ribbon = new TintableRibbon { frontLeft = CreatePiece(), frontRight = CreatePiece(), backLeft = CreatePiece(), backRight = CreatePiece() };
        ribbon.ChangeForegroundColor(foreground);
        ribbon.ChangeBackgroundColor(background);
        return new("Tintable ribbon", place)
        {
            ribbon,
            new SceneNode("Back left", Place.Fill()) { ribbon.backLeft },
            new SceneNode("Back right", Place.Fill()) { ribbon.backRight },
            new SceneNode("Front left", Place.Fill()) { ribbon.frontLeft },
            new SceneNode("Front right", Place.Fill()) { ribbon.frontRight },
        };
    }

    public void ChangeBackgroundColor(Color color) => Paint(backLeft, backRight, false, color);

    public void ChangeForegroundColor(Color color) => Paint(frontLeft, frontRight, true, color);

    /// <summary>
    /// Each piece spans the ribbon's full rectangle, so none of them is to catch the pointer.
    /// </summary>
    private static Image CreatePiece() => new() { IsHitTarget = false };

    private static void Paint(Image left, Image right, bool isFront, Color color)
    {
        // Both sides change together, since the halves of the front meet in the middle and two
        // colours would show there.
        left.Picture = new RibbonPiece(color, isFront, false);
        right.Picture = new RibbonPiece(color, isFront, true);
    }
}
