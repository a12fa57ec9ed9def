/*
 * Compares painted tables with the shape the balls play on, for the tables found in the content.
 * Check paints a table through Paint and reads pixels at its pockets, on its islands and on both
 * sides of its rails, with IsCloth telling cloth from everything else. Two other tests need no
 * picture and ask TableGeometry whether rail pieces overlap and whether the landmark fits on the
 * cloth. The last compares ball colours with cloth colours. A HeadlessGame has to be open before
 * Application.Content is read.
 */
using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Tests.Game.Match;

/// <summary>Looks at single points of painted tables: what the player sees there must be what the balls meet.</summary>
public sealed class TablePictureTests
{
    /// <summary>Pixels of a unit: enough to see, and quick.</summary>
    private const float Scale = 2;

    /// <summary>Beyond the cushion, but not beyond the rail.</summary>
    private const float IntoTheWood = 2 * BallMotions.Radius;

    /// <summary>
    /// Pure green cloth, so that IsCloth can tell it from wood, metal and holes by the green
    /// channel.
    /// </summary>
    private static readonly TableColors Colors = new(new(Color.Hex("#00FF00"), Color.Hex("#00FF00"), Color.Hex("#00FF00")), WoodColors.Cherry, MetalColors.Silver);

    [Fact]
    public void HolesAreDarkAndTheClothReachesFromCushionToCushion()
    {
        using var game = new HeadlessGame();
        var tables = Application.Content.List("tables").Select(file => TableDesign.Load(Path.GetFileNameWithoutExtension(file))).ToArray();
        // Without a table of several cushions, the loop over islands in Check could pass without
        // looking at anything.
        Assert.Contains(tables, table => table.Cushions.Length > 1);
        Assert.All(tables, table => Check(table.CreateShape(table.Cut())));
    }

    /// <summary>Where two rails come close to each other, too.</summary>
    [Fact]
    public void NoPieceOfTheRailsLiesOnAnother()
    {
        using var game = new HeadlessGame();
        Assert.All(Application.Content.List("tables"), file =>
        {
            var design = TableDesign.Load(Path.GetFileNameWithoutExtension(file));
            var table = new TableGeometry(design.CreateShape(design.Cut()));
            // One piece belongs to each side of the nose, so index i means the same side in pieces
            // and in paths.
            var pieces = Enumerable.Range(0, table.Nose.Count).Select(table.Frame.GetPiece).ToArray();
            var paths = pieces.Select(piece => Shapes.Polygon(piece)).ToArray();
            Assert.All(pieces, (piece, i) =>
            {
                var middle = piece.Aggregate(Vector2.Add) / piece.Length;
                // Tests only the middle of a piece, so neighbours may share an edge. Its own path
                // is left out, as the middle lies in it.
                Assert.DoesNotContain(paths, path => path != paths[i] && path.Contains(middle.X, middle.Y));
            });
        });
    }

    [Fact]
    public void TheLandmarkIsPrintedWhereTheClothIsBare()
    {
        using var game = new HeadlessGame();
        Assert.All(Application.Content.List("tables"), file =>
        {
            var design = TableDesign.Load(Path.GetFileNameWithoutExtension(file));
            var table = new TableGeometry(design.CreateShape(design.Cut()));
            var spot = FreeSpot.Find(table);
            // Begins as the whole area within the sides; the loop then cuts the islands out of it.
            using var cloth = table.Sides.ToPath();
            foreach (var island in table.Islands)
            {
                using var wood = island.Nose.ToPath();
                // The result is written back into cloth, so the cuts add up. False would mean that
                // Skia could not work out the path.
                Assert.True(cloth.Op(wood, SKPathOp.Difference, cloth));
            }

            Assert.True(spot.Radius > 140, "It would hardly be seen.");
            Assert.All(Enumerable.Range(0, 16), i =>
            {
                // Sixteen points, 22.5 degrees apart; i = 4 is the one straight above the centre.
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
                // One unit inside the rim, so that a circle which just touches a cushion does not
                // fail by rounding.
                var rim = spot.Centre + new Vector2(cos, sin) * (spot.Radius - 1);
                Assert.True(cloth.Contains(rim.X, rim.Y), $"It would reach beyond the cloth at {rim}.");
            });
        });
    }

    /// <summary>Compared as the eye does it: by lightness, and by how red and how yellow a colour is.</summary>
    [Fact]
    public void NoBallVanishesOnAnyCloth()
    {
        foreach (var cloth in Enum.GetValues<TableCloth>())
        {
            var colors = new TableStyle().GetColors(cloth).Cloth;
            // The nearer of the two cloth shades counts: distances of 0.12 and 0.07 give 0.07,
            // which is too close.
            Assert.All(Enumerable.Range(0, 9), number =>
                Assert.InRange(Math.Min(Difference(BallSkins.ColorOf(number), colors.Lit), Difference(BallSkins.ColorOf(number), colors.Plain)), 0.08, 1));
        }

        static float Difference(Color a, Color b) => Vector3.Distance(See(a), See(b));

        // Converts to Oklab, where plain distance comes near to how different two colours look.
        // White gives l, m and s of about 1 and so lands at (1, 0, 0): full lightness, no tint.
        static Vector3 See(Color color)
        {
            // The weights below are meant for amounts of light, so the sRGB curve has to be undone
            // first.
            var (r, g, b) = (Linear(color.R), Linear(color.G), Linear(color.B));
            var (l, m, s) = (MathF.Cbrt(0.4122f * r + 0.5363f * g + 0.0514f * b), MathF.Cbrt(0.2119f * r + 0.6807f * g + 0.1074f * b), MathF.Cbrt(0.0883f * r + 0.2817f * g + 0.6300f * b));
            return new(0.2105f * l + 0.7936f * m - 0.0041f * s, 1.9780f * l - 2.4286f * m + 0.4506f * s, 0.0259f * l + 0.7828f * m - 0.8087f * s);
        }

        // The inverse sRGB curve, straight near black and a power above it: 0.5 becomes about
        // 0.21.
        static float Linear(float value) => value <= 0.04045f ? value / 12.92f : MathF.Pow((value + 0.055f) / 1.055f, 2.4f);
    }

    private static void Check(TableShape shape)
    {
        var (bounds, nose) = (shape.Bounds, new Loop(shape.Outline));
        using var picture = Paint(shape, bounds.Size);
        foreach (var pocket in shape.Pockets)
        {
            Assert.True(At(pocket.Centre).Green < 40, $"The pocket at {pocket.Centre} is no hole.");
        }

        foreach (var island in shape.Islands)
        {
            // The average of the corners is taken for the middle, so an island must have a form
            // that contains this point.
            Assert.False(IsCloth(At(island.Aggregate(Vector2.Add) / island.Count)), "There is no wood on an island.");
        }

        for (var i = 0; i < shape.Outline.Count; i++)
        {
            // A quarter along the side there is no pocket.
            var (start, end) = (shape.Outline[i], shape.Outline[(i + 1) % shape.Outline.Count]);
            var along = Vector2.Normalize(end - start);
            // A quarter turn to the left. The outline runs clockwise, so for the top side, along
            // (1, 0), this gives (0, 1), away from the table.
            var outward = new Vector2(-along.Y, along.X);
            var place = Vector2.Lerp(start, end, 0.26f);
            // Near a pocket the hole may reach the points tested below, and it is neither cloth
            // nor wood.
            if (shape.Pockets.Any(pocket => Vector2.Distance(pocket.Centre, place) < 2.5f * pocket.Radius))
            {
                continue;
            }

            Assert.True(IsCloth(At(place - outward * IntoTheWood)), $"There is no cloth before side {i}.");
            // The point is IntoTheWood away from its own side, so a smaller distance means that
            // another side is nearer. The 0.1 allows for rounding.
            if (nose.DistanceTo(place + outward * IntoTheWood) > IntoTheWood - 0.1f)
            {
                // Elsewhere the corner is so narrow that the cushion of another side lies there.
                Assert.False(IsCloth(At(place + outward * IntoTheWood)), $"There is no wood behind side {i}.");
            }
        }

        // Rows of a bitmap run downwards while Y runs upwards: with the top at 70, a height of 60
        // is in row 20.
        SKColor At(Vector2 place) => picture.GetPixel((int)((place.X - bounds.X) * Scale), (int)((bounds.Top - place.Y) * Scale));
    }

    /// <summary>
    /// The caller owns the bitmap and has to dispose it.
    /// </summary>
    private static SKBitmap Paint(TableShape shape, Vector2 size)
    {
        var bitmap = new SKBitmap(new SKImageInfo((int)(size.X * Scale), (int)(size.Y * Scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        // Lets the picture be painted in table units, whatever Scale is.
        canvas.Scale(Scale);
        new TablePicture(shape, Colors).Paint(canvas, size);
        return bitmap;
    }

    /// <summary>
    /// Green must be more than twice the stronger of the others: (20, 100, 30) is cloth, while
    /// black fails as 0 is not above 0.
    /// </summary>
    private static bool IsCloth(SKColor color) => color.Green > 2 * Math.Max(color.Red, color.Blue);
}
