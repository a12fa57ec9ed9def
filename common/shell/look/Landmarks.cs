using SkiaSharp;

namespace Rackmoor;

/// <summary>The outlines of famous buildings.</summary>
public static class Landmarks
{
    /// <summary>They are drawn in a square of this size.</summary>
    public const float Side = 512;

    private const string File = "map/landmarks.tsv";

    /// <returns>SVG path data; empty when there is none that can be drawn.</returns>
    public static string GetOutline(string name)
    {
        try
        {
            return Read(name);
        }
        catch (ContentException e)
        {
            Application.Content.ReportBroken(e);
            return "";
        }
    }

    private static string Read(string name)
    {
        foreach (var line in Application.Content.ReadText(File).AsSpan().EnumerateLines())
        {
            if (line.StartsWith(name) && line.Length > name.Length && line[name.Length] == '\t')
            {
                var data = line[(name.Length + 1)..].ToString();
                using var path = SKPath.ParseSvgPathData(data);
                return path is null ? throw new ContentException(File, $"its {name} can't be drawn") : data;
            }
        }

        throw new ContentException(File, $"it has no {name}");
    }
}
