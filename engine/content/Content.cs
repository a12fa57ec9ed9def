using System.Collections.Concurrent;
using System.IO.Enumeration;
using System.Text;
using System.Text.Json;

namespace Runa;

/// <summary>
/// The game's files, by address: their path below the content folder, with forward slashes, "sounds/cue.ogg" say.
/// </summary>
public sealed class Content
{
    private ConcurrentDictionary<string, Lazy<AudioClip>> clips = [];
    private ConcurrentDictionary<string, bool> broken = [];

    internal Content(string folder) => Files = Shipped = new ContentFolder(folder);

    /// <summary>Other files are in place. What was made of the old ones should go.</summary>
    public event Action? Replaced;

    /// <summary>Those that came with this build.</summary>
    public IContentFiles Shipped { get; }

    /// <summary>Those that the game reads.</summary>
    public IContentFiles Files { get; private set; }

    /// <summary>Counts how often what was made of the files has become old.</summary>
    public int Edition { get; private set; }

    /// <summary>Lets the game read other files from now on.</summary>
    public void Replace(IContentFiles files)
    {
        // To decode sounds takes much longer than to compare their files.
        clips = new(clips.Where(clip => IsSame(clip.Key, Files, files)));
        Files = files;
        LookAgain();
    }

    /// <summary>Somebody may have put files back that were missing, or changed what is made of them.</summary>
    public void LookAgain()
    {
        clips = new(clips.Where(clip => !broken.ContainsKey(clip.Key)));
        broken = [];
        Edition++;
        Replaced?.Invoke();
    }

    public bool Exists(string address) => Files.Exists(address);

    /// <summary>The addresses below a folder, in alphabetical order.</summary>
    public IReadOnlyList<string> List(string below, string pattern = "*") =>
        [.. Files.List(below).Where(address => FileSystemName.MatchesSimpleExpression(pattern, Path.GetFileName(address.AsSpan())))];

    public Stream Open(string address) => Files.Open(address);

    public byte[] ReadBytes(string address) => Files.ReadBytes(address);

    public string ReadText(string address)
    {
        using var reader = new StreamReader(Open(address), Encoding.UTF8);
        return reader.ReadToEnd();
    }

    /// <summary>Reads a record from a JSON file. A name that the record does not know is an error: it is a slip of the pen.</summary>
    public T ReadJson<T>(string address) where T : class
    {
        try
        {
            using var stream = Open(address);
            return JsonSerializer.Deserialize<T>(stream, ContentJson.Options) ?? throw new ContentException(address, "it is empty");
        }
        catch (JsonException e)
        {
            throw new ContentException(address, ContentJson.Explain(e), e);
        }
    }

    /// <summary>For who goes on without the file. The log names each once, however often it is asked for.</summary>
    public void ReportBroken(ContentException error)
    {
        if (broken.TryAdd(error.Address, true))
        {
            Application.Log.Error(error.Message);
        }
    }

    /// <summary>A sound, decoded once; silence when it can't be read. Long ones take a while: load them on a worker.</summary>
    public AudioClip LoadClip(string address) => clips.GetOrAdd(address, static (key, content) => new(() => content.ReadClip(key)), this).Value;

    /// <summary>For long ones that won't be heard again soon.</summary>
    public void ForgetClip(string address) => clips.TryRemove(address, out _);

    private static bool IsSame(string address, IContentFiles one, IContentFiles other)
    {
        try
        {
            return one.ReadBytes(address).AsSpan().SequenceEqual(other.ReadBytes(address));
        }
        catch (ContentException)
        {
            return false;
        }
    }

    private AudioClip ReadClip(string address)
    {
        try
        {
            using var stream = Open(address);
            return OggReader.Read(stream, address);
        }
        catch (ContentException e)
        {
            ReportBroken(e);
            return AudioClip.CreateSilence();
        }
    }
}
