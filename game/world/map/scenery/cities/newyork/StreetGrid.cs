using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Blocks of four by three lots between streets. Their towers grow only as high as the view to road and landmarks allows.</summary>
internal sealed class StreetGrid
{
    public const float Unit = 32;

    private const float Street = 1.3f;
    private const float StepX = 4 + Street;
    private const float StepY = 3 + Street;
    private const int Reach = 13;

    private static readonly Color Tar = Color.Hex("#9A98B8");
    private static readonly Color Stone = Color.Hex("#E8E3F0");

    private readonly CityGrowth growth;
    private readonly SolidPainter solid;
    private readonly SKCanvas canvas;
    private readonly Random random;
    private readonly CityPark park;
    private readonly List<(int X, int Y)> blocks = [];
    private readonly List<Vector2> paved = [];
    private readonly List<SKPath> shadows = [];
    private readonly List<(SKRect Area, float Foot)> fronts = [];
    private SKPath net = new();

    public StreetGrid(CityGrowth growth, Vector2 corner)
    {
        (this.growth, canvas, random) = (growth, growth.Canvas, growth.Random);
        solid = new(canvas, corner, Unit);
        park = new(growth, solid);
        park.TakeGround();
        for (var x = -Reach; x < Reach; x++)
        {
            for (var y = -Reach; y < Reach; y++)
            {
                if (new TowerBlock(growth, solid, x * StepX, y * StepY).Build(paved, shadows, fronts))
                {
                    blocks.Add((x, y));
                }
            }
        }

        blocks.AddRange([(0, 0), (1, 0)]);
    }

    public void Paint()
    {
        foreach (var (x, y) in blocks)
        {
            using var slab = Slab(x, y, Street);
            net = net.Op(slab, SKPathOp.Union) ?? net;
        }

        canvas.Save();
        growth.ClipToDryLand();
        using (var kerb = Brush.Line(Color.Hex("#F1ECF7"), 7))
        {
            canvas.DrawPath(net, kerb);
        }

        using (var tar = Brush.Fill(Tar))
        {
            canvas.DrawPath(net, tar);
        }

        PaintLanes();
        foreach (var (x, y) in blocks)
        {
            PaintCrossings(x * StepX, y * StepY);
        }

        foreach (var (x, y) in blocks)
        {
            PaintPavement(x, y);
        }

        foreach (var lot in paved)
        {
            solid.Flat(Stone, Stone, lot.X - 0.06f, lot.Y - 0.06f, lot.X + 1.06f, lot.Y + 1.06f);
        }

        canvas.Restore();
        using (var soft = Brush.Soft(Color.Hex("#3B2F7A").WithAlpha(0.34f), 5))
        {
            foreach (var shadow in shadows)
            {
                canvas.DrawPath(shadow, soft);
            }
        }

        park.Paint();
    }

    /// <summary>Cars and traffic lights wherever a street can be seen.</summary>
    public void AddTraffic()
    {
        List<Vector2> parked = [];
        for (var i = 0; i < 9000 && parked.Count < 52; i++)
        {
            var isAlong = random.Next(2) == 0;
            var lane = (random.Next(2) == 0 ? 0.3f : -0.3f) - Street / 2;
            var (x, y) = isAlong ? (
                -60 + random.NextSingle() * 120, random.Next(-Reach, Reach) * StepY + lane) : (
                    random.Next(-Reach, Reach) * StepX + lane, -50 + random.NextSingle() * 100);
            var place = solid.At(x, y);
            if (!net.Contains(place.X, place.Y) || !growth.Ground.IsFree(place, 14) || parked.Any(other => Vector2.Distance(place, other) < 62) || IsHidden(
                place - new Vector2(0, 8), 13))
            {
                continue;
            }

            parked.Add(place);
            Color? paint = random.Next(4) == 0 ? random.Next(3) switch
            {
                0 => Color.Hex("#FF6B6B"),
                1 => Color.Hex("#5AA9FF"),
                _ => Color.White
            } : null;
            growth.Add(place.Y, () => Taxi.Paint(canvas, place, 15.5f, isAlong, paint));
        }

        foreach (var (x, y) in blocks)
        {
            var place = solid.At(x * StepX + 4.02f, y * StepY + 3.02f);
            if (growth.Ground.IsFree(place, 12) && !IsHidden(place - new Vector2(0, 14), 8))
            {
                growth.Add(place.Y + 4, () => TrafficLight.Paint(canvas, place, 34));
            }
        }

        growth.Ground.Take(net, 14);
        growth.Ground.Take(net);
    }

    private bool IsHidden(Vector2 place, float half) => fronts.Any(front =>
        front.Foot > place.Y + 8 && front.Area.Left - half < place.X && front.Area.Right + half > place.X && front.Area.Top - 9 < place.Y && front.Area.Bottom > place.Y);

    private SKPath Slab(int blockX, int blockY, float grow)
    {
        var (x, y) = (blockX * StepX, blockY * StepY);
        return Shapes.Rounded(
            7, solid.At(x - grow, y - grow), solid.At(x + 4 + grow, y - grow), solid.At(x + 4 + grow, y + 3 + grow),
            solid.At(x - grow, y + 3 + grow));
    }

    private void PaintLanes()
    {
        canvas.Save();
        canvas.ClipPath(net, SKClipOperation.Intersect, true);
        using var lane = Brush.Line(Color.Hex("#FFE27A"), 2.2f);
        lane.PathEffect = SKPathEffect.CreateDash([10, 9], 0);
        for (var i = -Reach; i <= Reach; i++)
        {
            solid.Line(lane, solid.At(i * StepX - Street / 2, -60), solid.At(i * StepX - Street / 2, 60));
            solid.Line(lane, solid.At(-70, i * StepY - Street / 2), solid.At(70, i * StepY - Street / 2));
        }

        canvas.Restore();
    }

    /// <summary>Junctions have no lines, and a crossing on each side.</summary>
    private void PaintCrossings(float x, float y)
    {
        Flat(Tar, x + 4, y + 2.35f, x + 4 + Street, y + 3 + Street);
        Flat(Tar, x + 3.35f, y + 3, x + 4, y + 3 + Street);
        for (var i = 0; i < 4; i++)
        {
            var aside = 0.14f + i * 0.25f;
            Flat(Color.White, x + 4 + aside, y + 2.45f, x + 4 + aside + 0.13f, y + 2.92f);
            Flat(Color.White, x + 3.45f, y + 3 + aside, x + 3.92f, y + 3 + aside + 0.13f);
        }
    }

    private void PaintPavement(int x, int y)
    {
        using var slab = Slab(x, y, 0.05f);
        using (var edge = Brush.Fill(Color.Hex("#B9B0CE")))
        {
            canvas.DrawPath(slab, edge, 0, 3);
        }

        using (var stone = Brush.Fill(Stone))
        {
            canvas.DrawPath(slab, stone);
        }

        using var lawn = Slab(x, y, -0.12f);
        using var grass = Brush.Fill(Color.Hex("#86D95C"));
        canvas.DrawPath(lawn, grass);
    }

    private void Flat(Color color, float x0, float y0, float x1, float y1) => solid.Flat(color, color, x0, y0, x1, y1);
}
