/*
 * Draws one ball as five images, each with a sprite and a colour from a BallIdentifier. Create
 * builds the node with all its layers but no face; Setup gives it one and can be called again to
 * turn the same node into another ball. Hiding the ball is left to the caller.
 */
using Korvelin.Rackmoor.BallCollection;

namespace Rackmoor;

/// <summary>A ball as the player reads it: its number upright and its light always at the same place.</summary>
public sealed class HUDBall : SceneComponent
{
    private readonly Image ballBackgroundSprite = new();
    private readonly Image ballBodySprite = new();
    private readonly Image ballBodyShadow = new();
    private readonly Image ballLightFX = new();
    private readonly Image ballNumberSprite = new();
    private BallIdentifier? displayingBallIdentifier;

    public CanvasGroup CanvasGroup => this.GetOrAddComponent<CanvasGroup>();

    /// <summary>
    /// Null until the first face is set. It keeps the last ball even while the node is hidden.
    /// </summary>
    public BallIdentifier? DisplayedBall => displayingBallIdentifier;

    public static SceneNode Create(string name, RectTransform place)
    {
        // The images are fields of this instance, so the same instance must go into the node whose
        // children carry them; Setup would otherwise paint images that are not in the scene.
        var ball = new HUDBall();
        return new(name, place)
        {
            ball,
            new CanvasGroup(),
            new SceneNode("Background", Place.Fill()) { ball.ballBackgroundSprite },
            new SceneNode("Body", Place.Fill()) { ball.ballBodySprite },
            new SceneNode("Shadow", Place.Fill()) { ball.ballBodyShadow },
            new SceneNode("Light", Place.Fill()) { ball.ballLightFX },
            new SceneNode("Number", Place.Fill()) { ball.ballNumberSprite },
        };
    }

    public void SetOpacity(float opacity) => CanvasGroup.Alpha = opacity;

    public void Setup(BallIdentifier? identifier)
    {
        // Null doesn't clear the ball: the old face stays, so a caller with no ball to show must
        // switch the node off.
        if (identifier is null || identifier == displayingBallIdentifier)
        {
            return;
        }

        displayingBallIdentifier = identifier;
        Show(ballBackgroundSprite, identifier.BallBackgroundSprite, identifier.BallBackgroundColor);
        Show(ballBodySprite, identifier.BallTypeBodySprite, identifier.BallBaseColor);
        Show(ballBodyShadow, identifier.BallTypeBodyShadowSprite, identifier.BallShadowColor);
        Show(ballLightFX, identifier.BallLightFXSprite, identifier.BallLightFXColor);
        Show(ballNumberSprite, identifier.BallNumberSprite, Color.Black);
    }

    private static void Show(Image image, Sprite? sprite, Color color)
    {
        image.Sprite = sprite;
        image.Color = color;
    }
}
