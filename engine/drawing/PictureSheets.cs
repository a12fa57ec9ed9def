namespace Runa;

/// <summary>
/// Puts small pictures together on few textures: the display then draws hundreds of them, balls and coins say, in one go.
/// </summary>
internal sealed class PictureSheets
{
    private readonly List<PictureSheet> sheets = [];

    public void Add(PaintedPicture painted)
    {
        if (!PictureSheet.Takes(painted) || (sheets.Count > 0 && sheets[^1].TryAdd(painted)))
        {
            return;
        }

        sheets.Add(new());
        sheets[^1].TryAdd(painted);
    }

    /// <summary>Moves what is left on sheets that lost most of their pictures. No frame may be under way.</summary>
    public void Tidy()
    {
        for (var i = sheets.Count - 1; i >= 0; i--)
        {
            var sheet = sheets[i];
            if (sheet.IsSparse)
            {
                sheets.RemoveAt(i);
                foreach (var painted in sheet.Pictures)
                {
                    Add(painted);
                }

                sheet.Texture.Dispose();
            }
        }
    }
}
