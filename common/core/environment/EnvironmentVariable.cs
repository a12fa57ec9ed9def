namespace Rackmoor;

/// <summary>The environment in force. All environments share the numbers of the build.</summary>
public sealed class EnvironmentVariable : BuildEnvironmentRouter
{
    public IntVariable playerBuildNumber = new() { initialValue = 1 };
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

    protected override void OnWake() => Application.Assets.LoadAll(this);
}
