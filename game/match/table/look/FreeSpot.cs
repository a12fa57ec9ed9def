using System.Numerics;

namespace Rackmoor;

/// <summary>The widest round spot of bare cloth, as near to the table's middle as there is one.</summary>
internal readonly record struct FreeSpot(Vector2 Centre, float Radius)
{
    private const int Steps = 24;

    public static FreeSpot Find(TableGeometry table)
    {
        using var cloth = table.Sides.ToPath();
        var area = cloth.Bounds;
        var (middle, step) = (new Vector2(area.MidX, area.MidY), new Vector2(area.Width, area.Height) / (2 * Steps));
        var best = new FreeSpot(middle, 0);
        for (var x = -Steps; x <= Steps; x++)
        {
            for (var y = -Steps; y <= Steps; y++)
            {
                var spot = new FreeSpot(middle + new Vector2(x, y) * step, 0);
                if (cloth.Contains(spot.Centre.X, spot.Centre.Y))
                {
                    spot = spot with { Radius = table.Islands.Select(island => island.Nose).Prepend(table.Sides).Min(loop => loop.DistanceTo(spot.Centre)) };
                    best = Rate(spot) > Rate(best) ? spot : best;
                }
            }
        }

        return best;

        // Of spots about as wide, the one nearer to the middle.
        float Rate(FreeSpot spot) => spot.Radius - 0.05f * Vector2.Distance(spot.Centre, middle);
    }
}
