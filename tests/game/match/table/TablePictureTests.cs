using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;
using SkiaSharp;

namespace Tests;

/// <summary>Looks at single points of painted tables: what the player sees there must be what the balls meet.</summary>
public sealed class TablePictureTests
{
    /// <summary>Pixels of a unit: enough to see, and quick.</summary>
    private const float Scale = 0.4f;

    private static readonly TableColors Colors = new(new(Color.Hex("#00FF00"), Color.Hex("#00FF00"), Color.Hex("#00FF00")), WoodColors.Cherry, MetalColors.Silver);

    public static TheoryData<string> Tables => [.. typeof(SampleTables).GetProperties().Select(property => property.Name)];

    [Theory]
    [MemberData(nameof(Tables))]
    public void HolesAreDarkAndTheClothReachesFromCushionToCushion(string name)
    {
        var shape = (TableShape)typeof(SampleTables).GetProperty(name)!.GetValue(null)!;
        using var picture = Paint(shape);
        foreach (var pocket in shape.Pockets)
        {
            Assert.True(At(picture, shape, pocket.Centre).Green < 40, $"The pocket at {pocket.Centre} is no hole.");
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

            Assert.True(IsCloth(At(picture, shape, place - outward * 40)), $"There is no cloth before side {i}.");
            Assert.False(IsCloth(At(picture, shape, place + outward * 40)), $"There is no wood behind side {i}.");
        }
    }

    private static SKBitmap Paint(TableShape shape)
    {
        var size = shape.Bounds.Size;
        var bitmap = new SKBitmap(new SKImageInfo((int)(size.X * Scale), (int)(size.Y * Scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(Scale);
        new TablePicture(shape, Colors).Paint(canvas, size);
        return bitmap;
    }

    private static SKColor At(SKBitmap picture, TableShape shape, Vector2 place) =>
        picture.GetPixel((int)((place.X - shape.Bounds.X) * Scale), (int)((shape.Bounds.Top - place.Y) * Scale));

    private static bool IsCloth(SKColor color) => color.Green > 2 * Math.Max(color.Red, color.Blue);
}
