namespace Runa;

/// <summary>What the game needs of the machine it runs on: a window, or nothing but folders.</summary>
public sealed class Host
{
    /// <summary>Pictures, sounds, texts and levels.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>Saves; they must outlive everything.</summary>
    public required string DataFolder { get; init; }

    /// <summary>Files in the folder of the saves that the host itself keeps open. They can be emptied, but not deleted.</summary>
    public IReadOnlyList<string> HeldFiles { get; init; } = [];

    /// <summary>Settings of this machine.</summary>
    public required string ConfigFolder { get; init; }

    /// <summary>What can be fetched again.</summary>
    public required string CacheFolder { get; init; }

    /// <summary>Where the system keeps fonts of its own; a folder may be missing.</summary>
    public IReadOnlyList<string> FontFolders { get; init; } = [];

    /// <summary>Null without a window: then nothing is drawn.</summary>
    public IDisplay? Display { get; init; }

    /// <summary>Null without sound: then clips only pass their time.</summary>
    public ISoundOutput? Sound { get; init; }

    public Clipboard Clipboard { get; init; } = new();

    public DesktopNotes Notes { get; init; } = new();

    /// <summary>
    /// Hands an address to the browser or mail program, and tells whether it was opened, which may take seconds. The system may
    /// also start programs by it: whoever calls this has checked the address.
    /// </summary>
    public Func<Uri, Task<bool>> OpenAddress { get; init; } = static _ => Task.FromResult(false);

    /// <summary>By which the player tells this computer from others.</summary>
    public string ComputerName { get; init; } = "";

    /// <summary>The system's language tag.</summary>
    public string Language { get; init; } = "en";

    public DateTimeOffset StartTime { get; init; } = new(2026, 1, 1, 12, 0, 0, TimeSpan.Zero);

    public TimeZoneInfo TimeZone { get; init; } = TimeZoneInfo.Utc;

    /// <summary>Seeds the game's random generator.</summary>
    public int Seed { get; init; } = 42;

    /// <summary>A frame ends only when the work on other threads has come back, so that every run gives the same frames.</summary>
    public bool WaitsForWork { get; init; }

    /// <summary>A build for developers: with the tools and the full log.</summary>
    public bool IsDevelopmentBuild { get; init; }
}
