/*
 * Tells from the ending of an address which types a file can be read as, and reads it as one of
 * them. KVFetchables picks locations with Holds and then runs Read on a worker, so a new type
 * needs a place in both.
 */
using System.Numerics;
using SkiaSharp;

namespace Korvelin.FetchableAssets;

/// <summary>Where a piece of content lies, and how it is read as what somebody wants of it.</summary>
public sealed record ContentLocation(string Address)
{
    public string Name => Path.GetFileNameWithoutExtension(Address);

    /// <summary>
    /// Endings are compared with case: ".PNG" holds nothing. DataAsset itself doesn't count for
    /// ".json", only classes derived from it.
    /// </summary>
    public bool Holds(Type type) => Path.GetExtension(Address) switch
    {
        ".json" => type == typeof(TextAsset) || type.IsSubclassOf(typeof(DataAsset)),
        ".ogg" => type == typeof(AudioClip),
        ".webp" or ".png" => type == typeof(Sprite),
        _ => false,
    };

    /// <summary>May run on any thread.</summary>
    public T Read<T>() where T : class
    {
        if (typeof(T) == typeof(TextAsset))
        {
            return (T)(object)new TextAsset(Application.Content.ReadText(Address)) { name = Name };
        }

        if (typeof(T) == typeof(AudioClip))
        {
            return (T)(object)Application.Content.LoadClip(Address);
        }

        if (typeof(T) == typeof(Sprite))
        {
            return (T)(object)ReadSprite();
        }

        // Every type not handled above is read as JSON; Read itself doesn't ask Holds.
        var asset = Application.Content.ReadJson<T>(Address);
        // A name given in the JSON stays; only an empty one is replaced by the file's.
        if (asset is DataAsset { name: "" } unnamed)
        {
            unnamed.name = Name;
        }

        return asset;
    }

    private Sprite ReadSprite()
    {
        // The codec is opened only for the width and height in the picture's header. Create
        // returns null for data it can't recognise.
        using var codec = SKCodec.Create(new MemoryStream(Application.Content.ReadBytes(Address))) ?? throw new ContentException(Address, "it is no picture that can be read");
        return new(new ImageFile(Address), new Vector2(codec.Info.Width, codec.Info.Height)) { name = Name };
    }
}

/// <summary>A text file of the content.</summary>
public sealed class TextAsset(string text) : RunaObject
{
    public string Text { get; } = text;

    public override string ToString() => Text;
}
