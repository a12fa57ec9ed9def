using System.Globalization;
using System.Runtime.InteropServices;

namespace Rackmoor;

/// <summary>Gives developers the log to read within the game, and a way to mail it.</summary>
[DebuggableClass("Console")]
public sealed class InGameConsoleBootstrap : BootstrapServiceBase<InGameConsoleBootstrap>
{
    public Blueprint<ConsoleScreen> consoleBlueprint = new("Console", ConsoleScreen.Compose);

    /// <summary>Who gets the log; the mail program asks when it is empty.</summary>
    public string forwardEmail = "";

    private ConsoleScreen? consoleInstance;

    public InGameConsole Console { get; private set; } = null!;

    private static EnvironmentSettings Numbers => ((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings;

    /// <summary>The newest lines go into the mail, all of them to the clipboard.</summary>
    public static void ForwardLogByEmail()
    {
        var log = Instance.Console.Log;
        Application.Host.Clipboard.Text = log;
        UrlOpener.Open(LogMail.Write(Instance.forwardEmail, Instance.DescribeBuild(), log.Split('\n')), log).ReportErrors();
        Application.Log.Message("The whole log is in the clipboard.");
    }

    public override void Initialize()
    {
        Console = new();
        Console.AddCommand("email", "Forward the content of the current log to the defined email", ForwardLogByEmail);
        DebugMenu.RegisterDebuggableObject(this);
    }

    /// <summary>It takes the whole window, so the menu closes.</summary>
    [DebuggableAction("Open Console")]
    public void Open()
    {
        DebugMenu.Instance?.SetOpen(false);
        if (!consoleInstance.Exists())
        {
            consoleInstance = consoleBlueprint.Create();
            consoleInstance.Node.KeepAcrossLoads();
        }
    }

    protected override void OnDestroy() => DebugMenu.UnregisterDebuggableObject(this);

    private string DescribeBuild() =>
        $"Device: {Application.Host.ComputerName} Model: {RuntimeInformation.OSDescription} "
        + $"Environment:{BuildEnvironmentRouter.Instance.BuildEnvironment} Build Number: {Numbers.PlayerBuildNumber} Content Number: {Numbers.ContentBuildNumber} "
        + $"Date:{Application.Clock.GetUtcNow().UtcDateTime.ToString(CultureInfo.InvariantCulture)}";
}
