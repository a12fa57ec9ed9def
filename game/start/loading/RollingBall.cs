/*
 * Keeps a ball at the end of a progress bar's filling and turns it to match the way it has gone.
 * Only the spots turn; they lie between the ivory and the shade, so shade and light stay still.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The cue ball that rolls along with the end of a bar.</summary>
public sealed class RollingBall(ProgressBar bar) : SceneComponent
{
    private readonly SceneNode spots = new("Spots", Place.Fill()) { new Image { Picture = new Spots() } };

    protected override void OnAttached()
    {
        Node.Add(new SceneNode("Ivory", Place.Fill()) { new Image { Picture = new BallBadge.Background() } });
        Node.Add(spots);
        Node.Add(new SceneNode("Shade", Place.Fill()) { new Image { Picture = new BallBadge.Shade(), Color = Color.Hex("#7C6BB8") } });
        Node.Add(new SceneNode("Light", Place.Fill()) { new Image { Picture = new BallBadge.Light() } });
    }

    protected override void OnLateUpdate()
    {
        var (track, width) = (bar.Node.Rect.Rect, Node.Rect.Rect.Width);
        // With a track of 560 and a ball of 58, a full bar gives 560 - 29 = 531, and the ball
        // stands at 516.5. An empty bar gives 0 and -14.5.
        var way = bar.Value * (track.Width - width / 2);
        Node.Rect.AnchoredPosition = new(way - width / 4, 0);
        // Way divided by radius is the angle of rolling without slipping, in radians.
        spots.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -way / (width / 2));
    }

    private sealed record Spots : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var red = Brush.Fill(Color.Hex("#E8242F"));
            foreach (var (x, y, radius) in new[] { (0.36f, 0.24f, 0.085f), (0.78f, 0.58f, 0.07f), (0.3f, 0.76f, 0.075f) })
            {
                canvas.DrawCircle(x * size.X, y * size.Y, radius * size.X, red);
            }
        }
    }
}
