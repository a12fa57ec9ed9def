using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A robot's head on the ball whose number its name bears: nobody takes it for a person.</summary>
/// <param name="Ball">From 1 to 15.</param>
internal sealed record RobotFace(int Ball) : Picture
{
    private const float Rim = 2.5f;

    public override float Bleed => 8;

    /// <param name="name">Such as "Chalk 7".</param>
    public static RobotFace Of(string name) =>
        new(int.TryParse(name.AsSpan(name.LastIndexOf(' ') + 1), NumberStyles.None, CultureInfo.InvariantCulture, out var ball) ? Math.Clamp(ball, 1, 15) : 8);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        var (middle, radius, tone) = (size / 2, size.X / 2, BallSkins.ColorOf(Ball));
        Circle(canvas, middle + new Vector2(1, 3), radius, Brush.Soft(Color.Hex("#10245E").WithAlpha(0.5f), 2.5f));
        Circle(canvas, middle, radius, Brush.Fill(Color.White));
        canvas.Save();
        using (var ball = Shapes.Build(path => path.AddCircle(middle.X, middle.Y, radius - Rim)))
        {
            canvas.ClipPath(ball, SKClipOperation.Intersect, true);
        }

        Circle(canvas, middle, radius, Light(middle, radius, Color.White, Color.Hex("#B9C6E2")));
        using (var paint = Light(middle, radius, tone.Lighter(0.35f), tone.Shade(4, 1.05f, 0.72f)))
        {
            // From 9 on there is only a band of it.
            var half = Ball > 8 ? radius * 0.52f : radius;
            canvas.DrawRect(0, middle.Y - half, size.X, 2 * half, paint);
        }

        canvas.Restore();
        var head = radius * 1.36f;
        canvas.Translate(middle.X - head / 2, middle.Y - head / 2);
        Icons.Robot.Paint(canvas, new(head));
    }

    private static SKPaint Light(Vector2 middle, float radius, Color lit, Color dark) =>
        Brush.Fill(Brush.Around(middle - new Vector2(radius * 0.4f), radius * 1.9f, (0, lit), (1, dark)));

    private static void Circle(SKCanvas canvas, Vector2 middle, float radius, SKPaint paint)
    {
        using (paint)
        {
            canvas.DrawCircle(middle.X, middle.Y, radius, paint);
        }
    }
}
