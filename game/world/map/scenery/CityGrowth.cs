/*
 * Shares out a city's ground and paints what stands on it in order of depth. The constructor
 * reserves road, river and levels; PlaceFlat and PlaceStanding then add the planned things, and
 * BuildHouses and PlantTrees fill what is still free, so they must run in that order. Standing
 * things are only collected as paint actions, which Paint runs at the end. Ground records where
 * something stands, Sights what must not be covered.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Fills a city: what was placed by hand comes first, then houses and trees grow where there is room.</summary>
internal sealed class CityGrowth : IDisposable
{
    /// <summary>
    /// Holds actions that have not run yet, so the canvas and whatever they capture must stay alive
    /// until Paint.
    /// </summary>
    private readonly List<(float Order, Action Paint)> standing = [];
    private readonly SKPath shore;
    private readonly RiverLook river;
    private readonly SKRect area;

    public CityGrowth(SKCanvas canvas, CityPlan city, SKPath shore, RiverLook river, Random random)
    {
        (Canvas, City, Random, this.shore, this.river, area) = (canvas, city, random, shore, river, shore.TightBounds);
        (Ground, Sights) = (new(shore), new(area));
        using var road = Paper.Line(city.Road);
        using var water = Paper.Line(city.River);
        // Sights gets narrower margins than Ground: the road takes 92 in one and 92 × 0.6 = 55.2
        // in the other. For levels the root is used, which gives 64 and about 49.6.
        foreach (var (taken, wider) in new[] { (Ground, 1), (Sights, 0.6f) })
        {
            taken.Take(road, 92 * wider);
            taken.Take(water, river.Width + 34 * wider);
            foreach (var level in city.Levels.Select(Paper.At))
            {
                taken.Take(level, 64 * MathF.Sqrt(wider));
                // Its stars.
                taken.Take(level - new Vector2(0, 50), 48 * MathF.Sqrt(wider));
            }
        }
    }

    public SKCanvas Canvas { get; }

    public CityPlan City { get; }

    public Random Random { get; }

    public FreeGround Ground { get; }

    /// <summary>Road, levels, river and landmarks: nothing that stands before them may hide them.</summary>
    public FreeGround Sights { get; }

    /// <summary>Where smoke may rise.</summary>
    public List<Vector2> Chimneys { get; } = [];

    /// <summary>What lies flat and is painted at once.</summary>
    public void PlaceFlat()
    {
        foreach (var (design, thing) in Find(ThingLayer.Ground))
        {
            Paint(design, thing, Canvas);
            Take(design, thing);
        }
    }

    public void PlaceStanding()
    {
        foreach (var (design, thing) in Find(ThingLayer.Standing))
        {
            // A thing that takes no ground doesn't enter Sights either, so houses and trees may
            // cover it.
            if (thing.TakesGround)
            {
                Take(design, thing);
            }

            Add(Paper.At(design.Foot).Y, () => Paint(design, thing, Canvas));
        }
    }

    /// <param name="order">How far down it stands: the lower ones are painted over the higher ones.</param>
    public void Add(float order, Action paint) => standing.Add((order, paint));

    /// <summary>Leaves out beaches and river.</summary>
    public void ClipToDryLand()
    {
        // The stroke is centred on the shore, so half of its 66 lies inland: land closer than 33
        // to the shore is cut away. The river loses 17 on each side beyond its width in the same
        // way.
        using var beach = Brush.Line(Color.White, 66);
        using var edge = beach.GetFillPath(shore)!;
        // The clip stays on the canvas after this method and limits all later painting until the
        // canvas is restored.
        Canvas.ClipPath(shore, SKClipOperation.Intersect, true);
        Canvas.ClipPath(edge, SKClipOperation.Difference, true);
        using var bank = Brush.Line(Color.White, river.Width + 34);
        using var line = Paper.Line(City.River);
        using var water = bank.GetFillPath(line)!;
        Canvas.ClipPath(water, SKClipOperation.Difference, true);
    }

    /// <summary>Blocks of houses, the large ones first.</summary>
    public void BuildHouses(HousePainter houses)
    {
        // Each row gives the two sides in houses, the size of a unit, the radius to keep free and
        // the number of tries. Small blocks come last because they still fit in the gaps between
        // large ones.
        foreach (var (long1, short1, unit, radius, tries) in new[] {
            (4, 3, 37f, 96f, 2500), (3, 2, 37f, 72f, 2500), (2, 2, 36f, 56f, 3000), (1, 1, 38f, 30f, 1200)
        })
        {
            for (var i = 0; i < tries; i++)
            {
                // A random point of the bounding box; a try that finds no room is simply lost, so
                // the number of blocks varies.
                var place = AnyPlace();
                // A house needs its own ground, and hides what lies behind it.
                if (!Ground.IsFree(place, radius) || !Ground.IsFree(place - new Vector2(0, radius * 0.5f + 26), radius * 0.62f)
                    || !Sights.IsFree(place - new Vector2(0, radius * 0.4f), radius))
                {
                    continue;
                }

                Ground.Take(place, radius * 0.94f);
                // The seed is drawn now and the painter gets its own Random later, so the order of
                // painting doesn't affect the shared sequence.
                var (seed, isTurned) = (Random.Next(), Random.Next(2) == 0);
                var (x, y) = isTurned ? (long1, short1) : (short1, long1);
                // Sorts by a point below the block's place: a 4 × 3 block at y 500 gets 500 + 37 ×
                // 7 / 4 = 564.75. Chimneys are handed over in this action, so the painter can add
                // to them only once Paint runs.
                Add(place.Y + unit * (x + y) / 4f, () => houses(Canvas, place, unit, x, y, new(seed), Chimneys));
            }
        }
    }

    /// <param name="grow">Chooses a tree.</param>
    public void PlantTrees(Func<Random, Tree> grow)
    {
        // Also sets how trees shrink: the factor is 1 at the first try, 0.8 at number 4500 and
        // nearly 0.6 at the last.
        const int Tries = 9000;
        for (var i = 0; i < Tries; i++)
        {
            var (place, tree) = (AnyPlace(), grow(Random));
            // The later ones find room only if they are small.
            tree = tree with { Size = tree.Size * (1 - 0.4f * i / Tries) };
            var crown = tree.Size * tree.Width;
            var middle = place - new Vector2(0, tree.Size * tree.Height);
            // Tests the foot and the crown above it separately, and a wider circle against Sights.
            // Only the foot's ground is then taken, so crowns may overlap one another.
            if (Ground.IsFree(place, crown * 0.9f) && Ground.IsFree(middle, crown * 0.7f) && Sights.IsFree(middle, crown * 1.4f))
            {
                Ground.Take(place, crown);
                Add(place.Y, () => tree.Paint(Canvas, place, tree.Size));
            }
        }
    }

    public void Paint()
    {
        // OrderBy is stable, so things of equal order are painted in the order in which they were
        // added.
        foreach (var (_, paint) in standing.OrderBy(thing => thing.Order))
        {
            paint();
        }

        // Comes after everything that stands, so the sky's things lie on top whatever their foot's
        // height.
        foreach (var (design, thing) in Find(ThingLayer.Sky))
        {
            Paint(design, thing, Canvas);
        }
    }

    /// <summary>
    /// Frees just the two maps made here; canvas and shore came from the caller and stay with it.
    /// </summary>
    public void Dispose()
    {
        Ground.Dispose();
        Sights.Dispose();
    }

    private Vector2 AnyPlace() => new(area.Left + Random.NextSingle() * area.Width, area.Top + Random.NextSingle() * area.Height);

    private IEnumerable<(ThingDesign Design, Thing Thing)> Find(ThingLayer layer) =>
        City.Things.Select(design => (design, Things.Get(design.Name))).Where(found => found.Item2.Layer == layer);

    private void Take(ThingDesign design, Thing thing)
    {
        // Paints the thing on a coarse canvas to find the ground it covers, so the space follows
        // its shape. A standing thing that takes ground is thus painted three times, and its
        // painter must draw the same each time.
        Ground.Take(coarse => Paint(design, thing, coarse));
        if (thing.Layer == ThingLayer.Standing)
        {
            Sights.Take(coarse => Paint(design, thing, coarse));
        }
    }

    /// <summary>
    /// The scale is the wanted size over the thing's own span: size 120 with span 100 gives 1.2.
    /// </summary>
    private void Paint(ThingDesign design, Thing thing, SKCanvas canvas) =>
        thing.Paint(canvas, Paper.At(design.Foot), design.Size / thing.Span, City);
}
