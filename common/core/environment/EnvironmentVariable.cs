namespace Rackmoor;

/// <summary>The environment in force. All environments share the numbers of the build.</summary>
public sealed class EnvironmentVariable : BuildEnvironmentRouter
{
    public IntVariable playerBuildNumber = new() { initialValue = typeof(EnvironmentVariable).Assembly.GetName().Version!.Build };
    public IntVariable contentBuildNumber = new() { initialValue = 1 };

    public BuildEnvironment Value
    {
        get => BuildEnvironment;
        set => SetBuildEnvironment(value);
    }

    public new EnvironmentSettings Settings
    {
        get
        {
            var settings = (EnvironmentSettings)base.Settings;
            settings.SetBuildNumbers(playerBuildNumber, contentBuildNumber);
            return settings;
        }
    }

    /// <summary>All servers of the game lie on this host, whatever the environment says.</summary>
    /// <param name="host">An address without a path. Empty: there are none.</param>
    public void UseServer(string host)
    {
        if (host.Length > 0 && !Uri.IsWellFormedUriString(host, UriKind.Absolute))
        {
            Application.Log.Warning($"'{host}' is no address of a server, like http://127.0.0.1:4715: the game does without one.");
            host = "";
        }

        Settings.holdryURL = host.Length == 0 ? "" : $"{host.TrimEnd('/')}/accounts/";
        Settings.pemmixUrl = Settings.holdryURL;
        Settings.vandrelURL = host.Length == 0 ? "" : $"{host.TrimEnd('/')}/reports";
        Settings.DataStorageEndPoint = host.Length == 0 ? "" : $"{host.TrimEnd('/')}/content/";
    }

    protected override void OnWake() => Application.Assets.LoadAll(this);
}
