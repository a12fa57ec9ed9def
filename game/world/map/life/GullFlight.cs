/*
 * Builds a gull from two copies of one wing shape, a shadow and the wings above it, and the
 * looping clip that moves them. The clip's paths "Gull" and "Gull/Wings" must match the node names
 * in Create. The shadow has no track of its own: it follows the circling parent but does not beat.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A gull sails round in the wind and beats its wings now and then.</summary>
internal static class GullFlight
{
    /// <summary>
    /// X and Y are a quarter turn apart, (0, -30), (90, 0), (0, 30), (-90, 0), which gives an
    /// ellipse 180 wide and 60 high in 12 seconds. A ScaleY of -0.5 turns the wings over at half
    /// height, which reads as a beat.
    /// </summary>
    public static AnimationClip CreateClip() => new("Gull", loops: true)
    {
        { "Gull", Animated.X, AnimationCurve.Smooth((0, 0), (3, 90), (6, 0), (9, -90), (12, 0)) },
        { "Gull", Animated.Y, AnimationCurve.Smooth((0, -30), (3, 0), (6, 30), (9, 0), (12, -30)) },
        { "Gull/Wings", Animated.ScaleY, AnimationCurve.Smooth((0, 1), (0.3f, -0.5f), (0.6f, 1), (0.9f, -0.5f), (1.2f, 1), (5, 0.85f), (7, 1), (7.3f, -0.5f), (7.6f, 1), (12, 1)) },
    };

    public static SceneNode Create() => new("Gull", Place.Centre(10, 10))
    {
        new SceneNode("Shadow", Place.Centre(42, 22, 18, -36)) { new Image { Picture = new WingsPicture(IsShadow: true), IsHitTarget = false } },
        new SceneNode("Wings", Place.Centre(42, 22)) { new Image { Picture = new WingsPicture(IsShadow: false), IsHitTarget = false } },
    };

    private sealed record WingsPicture(bool IsShadow) : Picture
    {
        public override float Bleed => 8;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            // Puts the origin in the middle, so the path can be written symmetrically from -21 to
            // 21, the full width of the 42 wide nodes.
            canvas.Translate(size.X / 2, size.Y / 2 + 4);
            using var wings = Shapes.Build(path =>
            {
                path.MoveTo(-21, -7);
                path.QuadTo(-11, -15, 0, 0);
                path.QuadTo(11, -15, 21, -7);
                path.QuadTo(11, -8, 0, 7);
                path.QuadTo(-11, -8, -21, -7);
                path.Close();
            });
            using var feathers = IsShadow ? Brush.Soft(Color.Hex("#0B3A52").WithAlpha(0.3f), 3) : Brush.Fill(Brush.Down(-12, 7, (0, Color.White), (1, Color.Hex("#C9DBF5"))));
            canvas.DrawPath(wings, feathers);
            if (!IsShadow)
            {
                using var tips = Brush.Line(Color.Hex("#4B5B86"), 3);
                canvas.DrawLine(-21, -7, -17, -9, tips);
                canvas.DrawLine(21, -7, 17, -9, tips);
            }
        }
    }
}
