using System.Runtime.InteropServices;

namespace Runa.Desktop;

/// <summary>A part of the window, and the first batch that can be seen there: something solid hides those before.</summary>
internal readonly record struct OpenPart(Rect Area, int FirstBatch);

/// <summary>Cuts the areas to be drawn where something solid covers them: without a card, what lies below a panel is most of the work.</summary>
internal sealed class OpenParts
{
    /// <summary>Pixels.</summary>
    private const int WorthCutting = 1 << 14;

    private readonly List<OpenPart> parts = [];

    public ReadOnlySpan<OpenPart> All => CollectionsMarshal.AsSpan(parts);

    public void Fill(DrawList frame, ReadOnlySpan<Batch> batches, ReadOnlySpan<Rect> areas)
    {
        parts.Clear();
        foreach (var area in areas)
        {
            parts.Add(new(area, 0));
        }

        for (var i = 0; i < batches.Length; i++)
        {
            if (batches[i].Fit == TextureFit.Solid && frame.Passes[batches[i].Pass].Target is null)
            {
                Cover(PixelRect.Round(batches[i].Clip), i);
            }
        }
    }

    private void Cover(Rect solid, int batch)
    {
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            var part = parts[i];
            var covered = part.Area.Intersect(solid);
            if (covered != part.Area && covered.Width * covered.Height < WorthCutting)
            {
                continue;
            }

            parts[i] = new(covered, batch);
            for (var side = 0; side < PixelRect.Sides; side++)
            {
                if (PixelRect.Beside(part.Area, covered, side) is { Width: > 0, Height: > 0 } open)
                {
                    parts.Add(part with { Area = open });
                }
            }
        }
    }
}
