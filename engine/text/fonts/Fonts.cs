using SkiaSharp;

namespace Runa;

/// <summary>
/// The font families by name, as fonts/families.json lists them, and the small pictures that stand between letters.
/// </summary>
public sealed class Fonts
{
    private const string Folder = "fonts/";
    private const int LetterMemory = 16 << 20;

    private readonly Dictionary<string, FontFace> faces = [];
    private readonly Dictionary<string, Picture> pictures = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<FontFace> fallbacks = [];
    private readonly Lazy<Dictionary<string, FontFamily>> families;

    internal Fonts(Content content)
    {
        families = new(() => Read(content));

        // The painter's own limit holds the letters of one screen at most.
        SKGraphics.SetFontCacheLimit(LetterMemory);
    }

    public IEnumerable<FontFamily> Families => families.Value.Values;

    /// <summary>The code of the language that texts are in. Some letters look or grow otherwise in it.</summary>
    public string Language
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                MarkChanged();
            }
        }
    }
    = "";

    /// <summary>Grows when texts may look different from now on.</summary>
    internal int Version { get; private set; }

    /// <summary>As the present language has it: "text zh" stands in for "text" in Chinese.</summary>
    public FontFamily this[string name] => families.Value.TryGetValue($"{name} {Language}", out var family) || families.Value.TryGetValue(name, out family)
        ? family
        : throw new ArgumentException($"There is no font family '{name}': {Folder}families.json has {string.Join(", ", families.Value.Keys)}.");

    /// <summary>Adds a font to every family, for letters that none of its own has. No file is read for it.</summary>
    public void AddFallback(FontFace face)
    {
        fallbacks.Add(face);
        if (families.IsValueCreated)
        {
            foreach (var family in Families)
            {
                family.AddFallback(face);
            }
        }
    }

    /// <summary>Texts show the picture where they say &lt;sprite name="..."&gt;. It is as high as a letter.</summary>
    public void AddPicture(string name, Picture picture)
    {
        pictures[name] = picture;
        MarkChanged();
    }

    internal Picture? FindPicture(string name) => pictures.GetValueOrDefault(name);

    internal void MarkChanged() => Version++;

    internal void Close()
    {
        foreach (var face in faces.Values.Concat(fallbacks))
        {
            face.Close();
        }

        // The painter keeps the fonts of the letters that it remembers.
        SKGraphics.PurgeFontCache();
    }

    private Dictionary<string, FontFamily> Read(Content content) =>
        content.ReadJson<Dictionary<string, string[]>>(Folder + "families.json")
            .ToDictionary(family => family.Key, family => new FontFamily(this, family.Key, family.Value.Select(Face).Concat(fallbacks)));

    /// <summary>Families share the fonts that they both list.</summary>
    private FontFace Face(string file)
    {
        if (!faces.TryGetValue(file, out var face))
        {
            face = faces[file] = new(Folder + file, () => Application.Content.ReadBytes(Folder + file));
        }

        return face;
    }
}
