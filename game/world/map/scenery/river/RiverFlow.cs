using System.Numerics;

namespace Rackmoor;

internal static class RiverFlow
{
    /// <summary>Where the river runs at this place of the paper.</summary>
    public static Vector2 FlowAt(this CityPlan city, Vector2 place)
    {
        var line = city.River;
        if (line.Count < 2)
        {
            return Vector2.UnitX;
        }

        var nearest = Enumerable.Range(0, line.Count - 1).MinBy(i => Vector2.DistanceSquared(Paper.At(line[i]), place));
        return Paper.At(line[nearest + 1]) - Paper.At(line[nearest]);
    }
}
