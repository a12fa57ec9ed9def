using Rackmoor;

namespace CoreAds.Platforms.Desktop;

/// <summary>Lets testers see what happens when videos don't come as they should.</summary>
public sealed class VideoTroubles
{
    private static readonly PerGame<VideoTroubles> instance = new(static () => new());

    public readonly ToggleCommand loadSlowly = new() { name = "Load slowly" };
    public readonly ToggleCommand noVideos = new() { name = "No videos" };
    public readonly ToggleCommand fail = new() { name = "Fail" };

    /// <summary>Whoever asks for a video never gets an answer.</summary>
    public readonly ToggleCommand silence = new() { name = "Silence" };

    /// <summary>The game treats videos as if they came from a server.</summary>
    public readonly ToggleCommand needsNetwork = new() { name = "Needs a network" };

    public static VideoTroubles Instance => instance.Value;

    public Command[] All => [loadSlowly, noVideos, fail, silence, needsNetwork];
}
