using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>What one sees of a tour's map: sea, cities and the life in them.</summary>
public static class TourScenery
{
    /// <summary>Each slice is painted in strips, so that several cores share it.</summary>
    private const int Strips = 4;

    /// <summary>A part of the map. Its pictures are painted in the background from the moment at which it enters the scene.</summary>
    /// <returns>A node whose origin is the slice's left end at half the map's height.</returns>
    public static SceneNode CreateSlice(TourPlan plan, int index)
    {
        var left = index * TourPlan.SliceWidth;
        var width = plan.GetSliceWidth(index);
        var slice = new SceneNode($"Slice {index}", Place.At(0, 0.5f, width, TourPlan.Height));
        foreach (var (from, size, picture) in FindStrips(plan, index))
        {
            slice.Add(new SceneNode("Strip", Place.At(0, 0.5f, size.X, size.Y, from)) { new Image { Picture = picture, IsHitTarget = false } });
        }

        slice.Add(new SliceLife(plan.Painting, left, left + width));
        return slice;
    }

    /// <summary>Has a slice painted before it is created.</summary>
    public static void PaintAhead(TourPlan plan, int index, float pixelsPerUnit)
    {
        foreach (var (_, size, picture) in FindStrips(plan, index))
        {
            Application.Pictures.Prepare(picture, size, pixelsPerUnit).ReportErrors(picture);
        }
    }

    private static IEnumerable<(float From, Vector2 Size, Picture Picture)> FindStrips(TourPlan plan, int index)
    {
        var width = plan.GetSliceWidth(index);
        for (var i = 0; i < Strips; i++)
        {
            var (from, to) = (width * i / Strips, width * (i + 1) / Strips);
            yield return (from, new(to - from, TourPlan.Height), new StripPicture(plan.Painting, index * TourPlan.SliceWidth + from));
        }
    }

    private sealed record StripPicture(TourPainting Painting, float From) : Picture
    {
        /// <summary>Strips lie on whole pixels: where two of them don't quite meet, the sea would shine through.</summary>
        public override float Bleed => 2;

        public override bool IsSlow => true;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            canvas.Translate(-From, 0);
            // The bleed is rounded up to whole pixels: a half painted one at its end would show as a line.
            Painting.Paint(canvas, From - 2 * Bleed, From + size.X + 2 * Bleed);
        }
    }
}
