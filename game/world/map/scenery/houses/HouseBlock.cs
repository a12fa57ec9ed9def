using System.Numerics;

namespace Rackmoor;

/// <summary>Houses around a corner of a street, on one pavement. Here and there a tree stands in place of one.</summary>
/// <param name="Kerb">The pavement's sides.</param>
/// <param name="Pavement">Its top.</param>
/// <param name="LotsPerTree">One lot in so many has a tree.</param>
/// <param name="Plant">Paints a tree at this place.</param>
/// <param name="Build">Paints the house on a lot; gets the lot's corner, and its row counted from the back.</param>
internal sealed record HouseBlock(Color Kerb, Color Pavement, int LotsPerTree, Action<Vector2> Plant, Action<float, float, int> Build)
{
    private const float Height = 0.08f;

    /// <param name="solid">Its origin is the block's middle.</param>
    /// <param name="px">Houses to the lower right.</param>
    /// <param name="py">Houses to the lower left.</param>
    /// <param name="random">Chooses the trees.</param>
    public void Paint(SolidPainter solid, int px, int py, Random random)
    {
        var (left, back) = (-px / 2f, -py / 2f);
        solid.Box(left - 0.16f, back - 0.16f, left + px + 0.16f, back + py + 0.16f, 0, Height, Kerb, null, Pavement);
        for (var row = 0; row < px + py - 1; row++)
        {
            for (var x = Math.Max(0, row - py + 1); x <= Math.Min(row, px - 1); x++)
            {
                var y = row - x;
                if (px * py > 2 && random.Next(LotsPerTree) == 0)
                {
                    Plant(solid.At(left + x + 0.5f, back + y + 0.5f, Height));
                }
                else
                {
                    Build(left + x, back + y, row);
                }
            }
        }
    }
}
