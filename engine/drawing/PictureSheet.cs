namespace Runa;

/// <summary>A texture that holds many small pictures side by side.</summary>
internal sealed class PictureSheet
{
    private const int Side = 512;
    private const int LargestPicture = 128;

    // So that a picture that is drawn smaller takes no colour from its neighbours.
    private const int Gap = 2;

    private readonly List<PaintedPicture> pictures = [];
    private int left = Gap;
    private int top = Gap;
    private int rowHeight;
    private int taken;

    public Texture2D Texture { get; } = new(Side, Side, new byte[Side * Side * 4]) { name = "small pictures" };

    public IReadOnlyList<PaintedPicture> Pictures => pictures;

    /// <summary>Most of its pictures are gone.</summary>
    public bool IsSparse => pictures.Count * 2 < taken;

    public static bool Takes(PaintedPicture painted) =>
        !painted.Picture.IsFleeting && painted.Measure is { Width: <= LargestPicture, Height: <= LargestPicture };

    public bool TryAdd(PaintedPicture painted)
    {
        var (width, height) = (painted.Measure.Width, painted.Measure.Height);
        if (left + width + Gap > Side)
        {
            (left, top, rowHeight) = (Gap, top + rowHeight + Gap, 0);
        }

        if (top + height + Gap > Side)
        {
            return false;
        }

        for (var row = 0; row < height; row++)
        {
            painted.Texture!.Pixels.Slice(row * width * 4, width * 4).CopyTo(Texture.Buffer.AsSpan(((top + row) * Side + left) * 4));
        }

        Texture.SetPixels(Texture.Buffer);
        painted.Sheet = this;
        painted.SheetPart = new(left / (float)Side, top / (float)Side, width / (float)Side, height / (float)Side);
        pictures.Add(painted);
        taken++;
        left += width + Gap;
        rowHeight = Math.Max(rowHeight, height);
        return true;
    }

    public void Remove(PaintedPicture painted) => pictures.Remove(painted);
}
