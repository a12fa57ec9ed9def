/*
 * Fills a block of 4 by 3 lots with towers, and with trees where none stands. TryTower only marks
 * lots in built and queues the tower in towers; Build hands things on to growth and the caller's
 * lists once at least four lots are taken, so a block that returns false leaves nothing to paint.
 * Neither field is ever cleared, hence one instance is for one call of Build. The draws come from
 * one generator, and an added or reordered draw changes those after it.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>The towers of one block, lot by lot; four lots may make one large tower.</summary>
/// <param name="left">The block's corner on the grid.</param>
internal sealed class TowerBlock(CityGrowth growth, SolidPainter solid, float left, float back)
{
    private const int Width = 4;
    private const int Depth = 3;
    private const float Storey = 0.37f;

    private readonly bool[,] built = new bool[Width, Depth];
    private readonly Random random = growth.Random;
    private readonly List<(float X, float Y, float Side, int Storeys)> towers = [];

    /// <returns>False when there is too little room for a block.</returns>
    public bool Build(List<Vector2> paved, List<SKPath> shadows, List<(SKRect Area, float Foot)> fronts)
    {
        var middle = solid.At(left + 2, back + 1.5f);
        // The river point nearest in height on the canvas decides the side. The count is tested
        // first, because an empty river has no nearest point.
        var isBeyondRiver = growth.City.River.Count > 0 && middle.X > Paper.At(growth.City.River.MinBy(water => MathF.Abs(Paper.At(water).Y - middle.Y))).X;
        // There every fourth block is a meadow.
        if (isBeyondRiver && random.Next(4) == 0)
        {
            return false;
        }

        // Large towers go first, while squares of 2 by 2 lots are still empty; single ones fill
        // what is left.
        foreach (var lots in new[] { 2, 1 })
        {
            for (var x = 0; x + lots <= Width; x++)
            {
                for (var y = 0; y + lots <= Depth; y++)
                {
                    TryTower(x, y, lots, isBeyondRiver);
                }
            }
        }

        if (built.Cast<bool>().Count(lot => lot) < 4)
        {
            return false;
        }

        foreach (var (x, y, side, storeys) in towers)
        {
            Add(x, y, side, storeys, isBeyondRiver, shadows, fronts);
        }

        for (var x = 0; x < Width; x++)
        {
            for (var y = 0; y < Depth; y++)
            {
                var place = solid.At(left + x + 0.5f, back + y + 0.6f);
                if (built[x, y])
                {
                    paved.Add(new(left + x, back + y));
                }
                else if (growth.Ground.IsFree(place, 12) && growth.Sights.IsFree(new SKRect(place.X - 16, place.Y - 40, place.X + 16, place.Y)))
                {
                    var leaves = AutumnLeaves.Choose(random);
                    growth.Add(place.Y, () => RoundTree.Paint(growth.Canvas, place, 42, leaves));
                }
            }
        }

        // Built or not, all twelve lots are taken, and only after the checks for free ground
        // above, which these claims could otherwise upset. Lot 7 is column 3, row 1.
        foreach (var lot in Enumerable.Range(0, Width * Depth))
        {
            growth.Ground.Take(solid.At(left + lot % Width + 0.5f, back + lot / Width + 0.5f), 24);
        }

        return true;
    }

    private void TryTower(int x, int y, int lots, bool isBeyondRiver)
    {
        if (built[x, y] || (lots == 2 && (built[x + 1, y] || built[x, y + 1] || built[x + 1, y + 1] || random.Next(4) != 0)))
        {
            return;
        }

        var (lotX, lotY, side) = (left + x + 0.06f, back + y + 0.06f, lots - 0.12f);
        if (!growth.Ground.IsFree(solid.At(lotX + side / 2, lotY + side / 2), 15 * lots) || (isBeyondRiver && lots == 1 && random.Next(5) == 0))
        {
            return;
        }

        // The + lots - 1 belongs to the switch alone: 2 to 14 storeys in town, one more for a
        // large tower. Beyond the river it is 2 to 4 for either size.
        var wanted = isBeyondRiver ? 2 + random.Next(3) : random.Next(10) switch
        {
            < 3 => 2 + random.Next(3),
            < 6 => 5 + random.Next(4),
            _ => 9 + random.Next(6)
        } + lots - 1;
        var storeys = Limit(lotX, lotY, side, wanted);
        if (storeys < 2)
        {
            return;
        }

        for (var lot = 0; lot < lots * lots; lot++)
        {
            built[x + lot % lots, y + lot / lots] = true;
        }

        towers.Add((lotX, lotY, side, storeys));
    }

    /// <summary>As high as it may be without hiding what must be seen.</summary>
    private int Limit(float x, float y, float side, int wanted)
    {
        // Ends at 1 when even two storeys would be in the way, and TryTower then drops the tower.
        while (wanted >= 2 && !growth.Sights.IsFree(Front(x, y, side, wanted)))
        {
            wanted--;
        }

        return wanted;
    }

    private SKRect Front(float x, float y, float side, int storeys)
    {
        // Each side of the footprint runs 0.866 across per unit, which gives the half width. The
        // top is taken at the back corner, the highest on the screen: 10 storeys reach 0.6 + 3.7 =
        // 4.3.
        var (foot, half) = (solid.At(x + side / 2, y + side / 2), side * 0.866f * solid.Unit);
        return new(foot.X - half, solid.At(x, y, 0.6f + storeys * Storey).Y, foot.X + half, foot.Y + half * 0.5f);
    }

    private void Add(float x, float y, float side, int storeys, bool isBrick, List<SKPath> shadows, List<(SKRect Area, float Foot)> fronts)
    {
        // The seed is drawn here and not inside the delegate, so the tower's look does not depend
        // on when it is painted.
        var (foot, seed) = (solid.At(x + side / 2, y + side / 2), random.Next());
        shadows.Add(Shapes.Polygon(
            solid.At(x, y), solid.At(x + side + 0.45f, y), solid.At(x + side + 0.45f, y + side + 0.3f), solid.At(x, y + side + 0.3f)));
        fronts.Add((Front(x, y, side, storeys), foot.Y));
        growth.Add(foot.Y, () => Skyscraper.Paint(solid, growth.Canvas, x, y, side, storeys, new(seed), isBrick));
    }
}
