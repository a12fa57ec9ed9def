/*
 * Builds a boat node and a looping clip whose tracks find that node by the name "Boat", so the
 * name must match in both.
 */
namespace Rackmoor;

/// <summary>A small boat that sails over the strait and back.</summary>
internal static class BoatCrossing
{
    /// <summary>
    /// X takes 13 seconds each way with a one-second rest, in which ScaleX passes through 0 to
    /// mirror the boat. All three curves end at 28 on their first value, so the loop has no jump.
    /// </summary>
    public static AnimationClip CreateClip() => new("Boat", loops: true)
    {
        { "Boat", Animated.X, AnimationCurve.Smooth((0, -95), (13, 95), (14, 95), (27, -95), (28, -95)) },
        { "Boat", Animated.ScaleX, AnimationCurve.Lines((0, -1), (13, -1), (14, 1), (27, 1), (28, -1)) },
        { "Boat", Animated.Angle, AnimationCurve.Smooth((0, -3), (3.5f, 3), (7, -3), (10.5f, 3), (14, -3), (17.5f, 3), (21, -3), (24.5f, 3), (28, -3)) },
    };

    public static SceneNode Create() => new("Boat", Place.Centre(82, 82))
    {
        new Image { Picture = new ImageFile("map/sailboat.webp"), IsHitTarget = false },
    };
}
