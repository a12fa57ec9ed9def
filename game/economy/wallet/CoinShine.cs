/*
 * Builds the light behind the coin and the animator that moves both, for CurrencyNode.Create to
 * add to its node. CurrencyNode plays FadeIn when a count begins and FadeOut when it is done.
 */
namespace Rackmoor;

/// <summary>The coin beside the player's coins swells and shines while they are counted.</summary>
internal static class CoinShine
{
    public const string FadeIn = "Fade In";
    public const string FadeOut = "Fade Out";

    private const string Still = "Still";
    private const string Light = "Light";
    private const string Icon = "Icon";
    /// <summary>
    /// FadeIn ends at this scale and FadeOut starts from it, so the coin doesn't jump between them.
    /// </summary>
    private const float Swollen = 1.16f;

    /// <summary>Belongs behind the coin.</summary>
    public static SceneNode CreateLight() => new(Light, Place.At(0, 0.5f, 56, 56, -18, 1)) { new Image { Picture = new SoftLight(SoftLight.Gold, 14), IsHitTarget = false } };

    /// <summary>
    /// The curves address their targets by name, so Light has to match the name that CreateLight
    /// gives its node.
    /// </summary>
    public static Animator CreateAnimator() => new()
    {
        { Still, new(Still) { { Icon, Animated.Scale, AnimationCurve.Constant(1) }, { Light, Animated.Alpha, AnimationCurve.Constant(0) } } },
        { FadeIn, new(FadeIn) { { Icon, Animated.Scale, AnimationCurve.Smooth((0, 1), (0.12f, 1.3f), (0.25f, Swollen)) }, { Light, Animated.Alpha, AnimationCurve.Smooth((0, 0), (0.2f, 1)) } } },
        { FadeOut, new(FadeOut) { { Icon, Animated.Scale, AnimationCurve.Smooth((0, Swollen), (0.3f, 1)) }, { Light, Animated.Alpha, AnimationCurve.Smooth((0, 1), (0.4f, 0)) } } },
    };
}
