namespace Rackmoor;

/// <summary>The outlines of famous buildings.</summary>
public static class Landmarks
{
    /// <summary>They are drawn in a square of this size.</summary>
    public const float Side = 512;

    private const string File = "map/landmarks.tsv";

    /// <returns>SVG path data.</returns>
    public static string GetOutline(string name)
    {
        foreach (var line in Application.Content.ReadText(File).AsSpan().EnumerateLines())
        {
            if (line.StartsWith(name) && line.Length > name.Length && line[name.Length] == '\t')
            {
                return line[(name.Length + 1)..].ToString();
            }
        }

        throw new ContentException(File, $"it has no {name}");
    }
}
