namespace Rackmoor;

/// <summary>Long points of wood, each in a seam of others: the oldest art of cue makers.</summary>
internal static partial class CuePatterns
{
    private static void Points(CueSkin skin, float length, CueColors c)
    {
        foreach (var (y, share, width) in new[] { (25f, 0.52f, 9f), (75, 0.52f, 9), (50, 0.94f, 15), (0, 0.94f, 15), (100, 0.94f, 15) })
        {
            Point(skin, length, c, y, share, width);
        }
    }

    /// <summary>From both ends, between each other.</summary>
    private static void Butterflies(CueSkin skin, float length, CueColors c)
    {
        foreach (var y in new[] { 0f, 25, 50, 75, 100 })
        {
            Point(skin, length, c, y, 0.66f, 12, isFromJoint: y % 50 != 0);
        }
    }

    /// <summary>A crown at each end, pearls on its points.</summary>
    private static void Crowns(CueSkin skin, float length, CueColors c)
    {
        for (var i = 0; i <= 8; i++)
        {
            var (y, share) = (i * 12.5f, i % 2 == 0 ? 0.44f : 0.27f);
            foreach (var isFromJoint in new[] { false, true })
            {
                Point(skin, length, c, y, share, 8, isFromJoint);
                var tip = length * (isFromJoint ? share : 1 - share);
                skin.Dome(new(tip, y), i % 2 == 0 ? 4.2f : 2.8f, c.Metal.Lighter(0.25f), Stuff.Brass);
            }
        }
    }

    /// <summary>Slender ones that carry a diamond and a pearl each.</summary>
    private static void Sceptres(CueSkin skin, float length, CueColors c)
    {
        foreach (var y in new[] { 0f, 25, 50, 75, 100 })
        {
            var share = y % 50 == 0 ? 0.54f : 0.36f;
            Point(skin, length, c, y, share, 9);
            var x = length * (1 - share) - 15;
            using var edge = Diamond(x, y, 14, 6);
            using var face = Diamond(x, y, 9, 3.6f);
            skin.Inlay(edge, c.Metal, Stuff.Brass, 1.6f);
            skin.Fill(face, c.Inlay, Stuff.Inlay);
            skin.Dome(new(x - 20, y), 2.6f, c.Metal, Stuff.Brass);
        }
    }

    private static void Point(CueSkin skin, float length, CueColors c, float y, float share, float width, bool isFromJoint = false)
    {
        Spear(share, width, c.Inlay);
        Spear(share * 0.86f, width * 0.72f, c.Sleeve.Shade(8, 1.1f, 0.6f));
        Spear(share * 0.76f, width * 0.56f, c.Metal);
        Spear(share * 0.66f, width * 0.38f, c.Shaft.Shade(-6, 1.1f, 0.72f));

        void Spear(float reach, float half, Color color)
        {
            var (foot, tip) = isFromJoint ? (-1, length * reach) : (length + 1, length * (1 - reach));
            using var shape = Shapes.Polygon(new(foot, y - half), new(foot, y + half), new(tip, y));
            skin.Inlay(shape, color, Stuff.Inlay, 1.6f);
        }
    }
}
