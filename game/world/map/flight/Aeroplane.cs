using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>A small aeroplane, with a seat for the player.</summary>
public sealed class Aeroplane : SceneComponent
{
    public const float Size = 250;

    private const float TurnTime = 0.35f;

    /// <summary>From the middle, when it flies to the right.</summary>
    private static readonly Vector2 SeatPlace = new(0.055f * Size, 0.2f * Size);
    private static readonly Vector2 Nose = new(0.47f * Size, -0.005f * Size);

    private readonly Image back = new() { IsHitTarget = false };
    private readonly Image front = new() { IsHitTarget = false };
    private readonly Image blades = new() { Picture = new Propeller(IsTurning: false), IsHitTarget = false };
    private readonly Image disc = new() { Picture = new Propeller(IsTurning: true), IsHitTarget = false };
    private readonly Image air = new() { Picture = new Slipstream(), IsHitTarget = false };
    private readonly SceneNode passenger = new("Passenger", Place.Centre(0.27f * Size, 0.27f * Size)) { new Image { IsHitTarget = false }, new AvatarImageUpdater() };
    private readonly SceneNode propeller = new("Propeller", Place.Centre(0.09f * Size, 0.46f * Size));
    private float heading = 1;
    private float seated;

    /// <summary>1 to the right, -1 to the left.</summary>
    public int Direction { get; private set; }

    /// <summary>The side to which it looks right now, between them while it turns.</summary>
    public float Facing => heading;

    /// <summary>How fast the propeller turns, from 0 to 1.</summary>
    public float Throttle { get; set; }

    /// <summary>How much air rushes by, from 0 to 1.</summary>
    public float Speed { get; set; }

    /// <summary>The player sits in it.</summary>
    public bool HasPassenger { get; set; }

    /// <param name="direction">1 to the right, -1 to the left.</param>
    public static SceneNode Create(int direction)
    {
        var plane = new Aeroplane();
        plane.propeller.Add(new SceneNode("Blades", Place.Fill()) { plane.blades });
        plane.propeller.Add(new SceneNode("Disc", Place.Fill()) { plane.disc });
        plane.Face(direction);
        return new("Aeroplane", Place.Centre(Size, Size))
        {
            plane,
            new SceneNode("Air", Place.Centre(0.9f * Size, 0.42f * Size)) { plane.air },
            new SceneNode("Back", Place.Fill()) { plane.back },
            plane.passenger,
            new SceneNode("Front", Place.Fill()) { plane.front },
            plane.propeller,
        };
    }

    /// <summary>At once.</summary>
    public void Face(int direction) => (Direction, heading) = (direction, direction);

    /// <summary>The player sits in it already.</summary>
    public void Seat() => (HasPassenger, seated) = (true, 1);

    public void TurnTo(int direction) => Direction = direction;

    protected override void OnWake() => OnLateUpdate();

    protected override void OnLateUpdate()
    {
        var step = Application.Time.DeltaTime * 2 / TurnTime;
        heading = heading < Direction ? MathF.Min(Direction, heading + step) : MathF.Max(Direction, heading - step);
        seated += ((HasPassenger ? 1 : 0) - seated) * MathF.Min(1, Application.Time.DeltaTime * 12);

        // While it turns away it gets narrow; the lamp doesn't turn along.
        var side = heading < 0 ? "left" : "right";
        var (sign, width) = (heading < 0 ? -1 : 1, MathF.Max(0.12f, MathF.Sin(MathF.Abs(heading) * MathF.PI / 2)));
        back.Picture = new ImageFile($"map/flight/aeroplane_back_{side}.webp");
        front.Picture = new ImageFile($"map/flight/aeroplane_front_{side}.webp");
        Transform.LocalScale = Transform.LocalScale with { X = Transform.LocalScale.Y * width };
        passenger.Rect.AnchoredPosition = new(sign * SeatPlace.X, SeatPlace.Y - (1 - seated) * 0.22f * Size);
        passenger.IsActive = seated > 0.02f;
        passenger.Rect.LocalScale = new(0.6f + 0.4f * seated);
        propeller.Rect.AnchoredPosition = new(sign * Nose.X, Nose.Y);
        air.Node.Rect.AnchoredPosition = new(-sign * 0.62f * Size, 0);
        air.Node.Rect.LocalScale = new(sign, 1, 1);

        // The blades blur, and flicker a little.
        var time = (float)Application.Time.Now;
        air.Color = Color.White.WithAlpha(Speed * (0.8f + 0.2f * MathF.Sin(time * 23)));
        blades.Color = Color.White.WithAlpha(1 - Throttle);
        blades.Node.Rect.LocalScale = new(1, Throttle > 0 ? MathF.Cos(time * 30) : 1, 1);
        disc.Color = Color.White.WithAlpha(Throttle * (0.85f + 0.15f * MathF.Sin(time * 40)));
    }

    private sealed record Propeller(bool IsTurning) : Picture
    {
        public override float Bleed => 4;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            var (middle, inside) = (size / 2, new SKRect(size.X * 0.12f, 2, size.X * 0.88f, size.Y - 2));
            if (IsTurning)
            {
                using var disc = Brush.Fill(Brush.Around(middle, size.Y / 2, (0, Color.White.WithAlpha(0.05f)), (0.7f, Color.White.WithAlpha(0.34f)), (1, Color.Hex("#CFE4FF").WithAlpha(0.62f))));
                canvas.DrawOval(inside, disc);
                using var rim = Brush.Line(Color.White.WithAlpha(0.75f), 1.2f);
                canvas.DrawOval(inside, rim);
            }

            using var blade = Brush.SoftLine(Color.Hex("#F6A01A").WithAlpha(IsTurning ? 0.7f : 1), size.X * 0.3f, IsTurning ? 1.6f : 0.4f);
            canvas.DrawLine(middle.X - 1, size.Y * 0.1f, middle.X, size.Y * 0.42f, blade);
            canvas.DrawLine(middle.X, size.Y * 0.58f, middle.X + 1, size.Y * 0.9f, blade);
        }
    }

    /// <summary>Streaks of air behind it.</summary>
    private sealed record Slipstream : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            foreach (var (y, from, to, width, alpha) in new[] { (0.1f, 0.02f, 0.86f, 4f, 0.75f), (0.36f, 0.3f, 0.98f, 2.5f, 0.6f), (0.64f, 0f, 0.9f, 5f, 0.8f), (0.9f, 0.35f, 0.95f, 2.5f, 0.5f) })
            {
                using var streak = Brush.Line(Brush.Along(new(size.X * from, 0), new(size.X * to, 0), (0, Color.White.WithAlpha(0)), (1, Color.White.WithAlpha(alpha))), width);
                canvas.DrawLine(size.X * from, size.Y * y, size.X * to, size.Y * y, streak);
            }
        }
    }
}
