namespace Runa;

/// <summary>Fonts that stand in for each other: each letter is drawn in the first one that has it.</summary>
public sealed class FontFamily
{
    private readonly Fonts fonts;
    private readonly List<FontFace> faces;
    private readonly Dictionary<int, FontFace> faceOf = [];

    internal FontFamily(Fonts fonts, string name, IEnumerable<FontFace> faces)
    {
        this.fonts = fonts;
        this.faces = [.. faces];
        Name = name;
    }

    public string Name { get; }

    /// <summary>The most preferred first.</summary>
    public IReadOnlyList<FontFace> Faces => faces;

    /// <summary>The font that gives the family its look.</summary>
    internal FontFace Main => faces.Find(face => face.IsReadable) ?? throw new InvalidOperationException($"No font of the family {Name} can be read.");

    /// <summary>Adds a font for letters that none so far has.</summary>
    public void AddFallback(FontFace face)
    {
        faces.Add(face);
        faceOf.Clear();
        fonts.MarkChanged();
    }

    /// <summary>The font for a character; the main one, with its empty box, when none has it.</summary>
    internal FontFace FaceFor(int character)
    {
        if (!faceOf.TryGetValue(character, out var face))
        {
            face = faceOf[character] = faces.Find(face => face.Has(character)) ?? Main;
        }

        return face;
    }

    /// <summary>The first font that has all of these, so that a Chinese text does not mix in Japanese forms.</summary>
    internal FontFace? FaceForAll(IReadOnlyCollection<int> characters) => faces.Find(face => characters.All(face.Has));
}
