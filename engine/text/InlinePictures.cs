using System.Numerics;

namespace Runa;

/// <summary>Draws the pictures that stand between a text's letters.</summary>
internal sealed class InlinePictures
{
    private readonly List<PictureView> views = [];

    /// <param name="list">Takes the drawing.</param>
    /// <param name="layout">The text.</param>
    /// <param name="block">Where its lines lie.</param>
    /// <param name="align">How they lie there.</param>
    /// <param name="pixelsPerUnit">The scale at rest.</param>
    /// <param name="toPixels">From the block's space to pixels.</param>
    /// <param name="tint">Of the whole text; pictures only fade with it.</param>
    public void Draw(DrawList list, TextLayout layout, Rect block, TextAlign align, float pixelsPerUnit, in Matrix4x4 toPixels, Color tint)
    {
        if (layout.Source.MarkOf is null)
        {
            return;
        }

        var count = 0;
        foreach (var line in layout.Lines)
        {
            var x = block.X + TextLayout.Indent(block.Width - line.Width, align);
            foreach (var run in line.Runs)
            {
                var mark = layout.Source.MarkAt(run.Start);
                var width = run.Width * mark.SizeAt(layout.FontSize);
                if (mark.Picture is { } picture)
                {
                    if (count == views.Count)
                    {
                        views.Add(new());
                    }

                    var middle = block.Top - line.Baseline + layout.CapHeight / 2;
                    views[count++].Draw(list, picture, new(x, middle - width / 2, width, width), pixelsPerUnit, toPixels, Color.White.WithAlpha(tint.A));
                }

                x += width;
            }
        }
    }
}
