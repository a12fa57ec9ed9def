/*
 * Shows a won amount for a moment and then removes its own node. A caller creates it from the
 * blueprint, places the root and calls AnimateWithAmount, which sets the text, plays one of the
 * two clips and starts the routine that destroys the node.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>The number of coins that were won. It rises, or moves aside, and goes.</summary>
public sealed class PottedCoinIncrement : SceneComponent
{
    public required AnimationClip verticalAnimationClip;
    public required AnimationClip horizontalAnimationClip;
    public required ClipPlayer animationClip;

    /// <summary>On the table.</summary>
    public SpriteRenderer? label;

    /// <summary>In the interface.</summary>
    public Label? labelGUI;

    /// <summary>
    /// The same sprite and player are both placed in the nodes and handed to the component, so that
    /// it changes what is shown. Only label is filled here; labelGUI stays null and is skipped.
    /// </summary>
    public static Blueprint<PottedCoinIncrement> CreateBlueprint() => new("Coin increment", () =>
    {
        var number = new SpriteRenderer { Size = new(40, 13), SortingOrder = TableOrder.PocketRewards + 2 };
        var player = new ClipPlayer();
        return new("Coin increment")
        {
            player,
            new PottedCoinIncrement
            {
                verticalAnimationClip = CreateMove("Vertical", Animated.Y),
                horizontalAnimationClip = CreateMove("Horizontal", Animated.X),
                animationClip = player,
                label = number,
            },
            new SceneNode("Number") { number },
        };
    });

    public void AnimateWithAmount(long coinAmount, bool useVerticalAnimation)
    {
        var text = $"+{coinAmount}";
        label?.Picture = new PopText(text);
        labelGUI?.Text = text;
        animationClip.Play(useVerticalAnimation ? verticalAnimationClip : horizontalAnimationClip);
        // The player is created without a clip, so its length is asked only after Play has given
        // it one.
        StartRoutine(DestroyAfter(animationClip.Length));
    }

    /// <summary>
    /// Moves the child Number and not the root, so the position the caller gave the root remains.
    /// </summary>
    private static AnimationClip CreateMove(string name, Animated direction) => new(name)
    {
        { "Number", direction, AnimationCurve.EaseInOut(0, 0, 1.2f, 18) },
        { "Number", Animated.Scale, AnimationCurve.Smooth((0, 0.4f), (0.2f, 1.2f), (0.35f, 1)) },
        { "Number", Animated.Alpha, AnimationCurve.Lines((0, 0), (0.1f, 1), (0.9f, 1), (1.2f, 0)) },
    };

    private IEnumerator DestroyAfter(float seconds)
    {
        yield return new WaitForSeconds(seconds);
        Node.Destroy();
    }
}
