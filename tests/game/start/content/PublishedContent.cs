using System.Text;
using Korvelin.Core;
using Korvelin.FetchableAssets;
using Korvelin.Persistence;
using Rackmoor;
using Rackmoor.Services.Content;
using Tests.Services;

namespace Tests.Game.Start;

/// <summary>A player's game, the real server, and somebody who works on the content.</summary>
internal sealed class PublishedContent : IDisposable
{
    /// <summary>What is being worked on.</summary>
    private readonly DamagedContent content = new();
    private readonly DamagedContent build = new();

    public PublishedContent()
    {
        // Each version that is really sent out changes the shipped number.
        SetNumber(content, "1");
        SetNumber(build, "1");
        Game = new(content: build.Folder, isDevelopmentBuild: false);
    }

    public ServerInside Server { get; } = new();

    public HeadlessGame Game { get; }

    public string Address { get; set; } = "http://127.0.0.1:4715";

    /// <summary>Off: the server can't be reached.</summary>
    public bool HasNetwork { get; set; } = true;

    /// <summary>See <see cref="Wire.Spoils"/>.</summary>
    public (string File, Wire.Fault Fault)? Spoils { get; set; }

    /// <summary>Where the game keeps what it fetches.</summary>
    public Disk Disk { get; set; } = new();

    /// <summary>Runs in each frame.</summary>
    public Action Watch { get; set; } = () => { };

    /// <summary>To the server. Each start of the game has its own.</summary>
    public Wire Wire { get; private set; } = null!;

    public static string Scene => Application.Scenes.Active!.Name;

    public static bool HasMap => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput;

    public static int Version => ((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings.ContentBuildNumber;

    public static bool IsReady => StartUp.Instance.content.pendingUpdatesReadyToInstall.Value;

    public string ServerFolder => Path.Combine(Server.Folder, "content", Publisher.Generation);

    /// <summary>Where the game keeps what it has fetched.</summary>
    public static string Cache => Path.Combine(Application.Host.CacheFolder, "_kv_fetchables_");

    /// <summary>Changes a text at one place, and sends it to the players.</summary>
    public void Publish(string address, string text, string with)
    {
        Change(address, text, with);
        Publish();
    }

    public void Change(string address, string text, string with) => content.Replace(address, text, with);

    /// <summary>Changes a file that came with the player's build.</summary>
    public void ChangeBuild(string address, string text, string with) => build.Replace(address, text, with);

    public void SetNumberOfBuild(string number) => SetNumber(build, number);

    public void Publish() => new Publisher(content.Folder, Path.Combine(Server.Folder, "content")).Publish();

    /// <summary>The server's address now leads to another one, where nothing was published yet.</summary>
    public void ReplaceServer()
    {
        Directory.Delete(ServerFolder, recursive: true);
        SetNumber(content, "1");
    }

    /// <summary>The network comes while the game runs.</summary>
    public void Connect() => SharedHttp.ReplaceNetwork(Wire, framesWait: false);

    /// <summary>Starts the game as players do.</summary>
    public void Play()
    {
        KVFetchables.Instance = new(Disk);
        Wire = new(Server.CreateHandler()) { Spoils = Spoils };
        SharedHttp.ReplaceNetwork(HasNetwork ? Wire : new NoNetwork(), framesWait: false);
        Game.Play(server: Address);
    }

    public void PlayToMap()
    {
        Play();
        StepUntil(() => HasMap, 30);
    }

    /// <summary>Plays a level, and goes back to the map.</summary>
    public void PlayMatch(Action? meanwhile = null)
    {
        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(0)!).Execute();
        StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        meanwhile?.Invoke();
        LevelCommands.Instance.leave.Execute();
        StepUntil(() => Scene != GameplayScene.Name);
        StepUntil(() => HasMap, 30);
    }

    public void StepUntil(Func<bool> condition, double timeout = 10) => Game.StepUntil(
        () =>
        {
            Watch();
            return condition();
        },
        timeout);

    public void Dispose()
    {
        Game.Dispose();
        Server.Dispose();
        content.Dispose();
        build.Dispose();
    }

    private static void SetNumber(DamagedContent files, string number) => files.Replace("version.txt", Encoding.ASCII.GetBytes(number));

    private sealed class NoNetwork : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromException<HttpResponseMessage>(new HttpRequestException("There is no network."));
    }
}
