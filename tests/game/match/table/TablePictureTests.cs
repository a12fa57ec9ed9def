using System.Numerics;
using Rackmoor;
using SkiaSharp;

namespace Tests;

/// <summary>Looks at single points of painted tables: what the player sees there must be what the balls meet.</summary>
public sealed class TablePictureTests
{
    /// <summary>Pixels of a unit: enough to see, and quick.</summary>
    private const float Scale = 2;

    /// <summary>Beyond the cushion, but not beyond the rail.</summary>
    private const float IntoTheWood = 2 * BallMotions.Radius;

    private static readonly TableColors Colors = new(new(Color.Hex("#00FF00"), Color.Hex("#00FF00"), Color.Hex("#00FF00")), WoodColors.Cherry, MetalColors.Silver);

    [Fact]
    public void HolesAreDarkAndTheClothReachesFromCushionToCushion()
    {
        using var game = new HeadlessGame();
        var tables = Application.Content.List("tables").Select(file => TableDesign.Load(Path.GetFileNameWithoutExtension(file))).ToArray();
        Assert.Contains(tables, table => table.Cushions.Length > 1);
        Assert.All(tables, table => Check(table.CreateShape(table.Cut())));
    }

    private static void Check(TableShape shape)
    {
        var bounds = shape.Bounds;
        using var picture = Paint(shape, bounds.Size);
        foreach (var pocket in shape.Pockets)
        {
            Assert.True(At(pocket.Centre).Green < 40, $"The pocket at {pocket.Centre} is no hole.");
        }

        foreach (var island in shape.Islands)
        {
            Assert.False(IsCloth(At(island.Aggregate(Vector2.Add) / island.Count)), "There is no wood on an island.");
        }

        for (var i = 0; i < shape.Outline.Count; i++)
        {
            // A quarter along the side there is no pocket.
            var (start, end) = (shape.Outline[i], shape.Outline[(i + 1) % shape.Outline.Count]);
            var along = Vector2.Normalize(end - start);
            var outward = new Vector2(-along.Y, along.X);
            var place = Vector2.Lerp(start, end, 0.26f);
            if (shape.Pockets.Any(pocket => Vector2.Distance(pocket.Centre, place) < 2.5f * pocket.Radius))
            {
                continue;
            }

            Assert.True(IsCloth(At(place - outward * IntoTheWood)), $"There is no cloth before side {i}.");
            Assert.False(IsCloth(At(place + outward * IntoTheWood)), $"There is no wood behind side {i}.");
        }

        SKColor At(Vector2 place) => picture.GetPixel((int)((place.X - bounds.X) * Scale), (int)((bounds.Top - place.Y) * Scale));
    }

    private static SKBitmap Paint(TableShape shape, Vector2 size)
    {
        var bitmap = new SKBitmap(new SKImageInfo((int)(size.X * Scale), (int)(size.Y * Scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Scale);
        new TablePicture(shape, Colors).Paint(canvas, size);
        return bitmap;
    }

    private static bool IsCloth(SKColor color) => color.Green > 2 * Math.Max(color.Red, color.Blue);
}
