namespace Korvelin.Core;

/// <summary>Knows the settings of every environment and which one is in force.</summary>
public class BuildEnvironmentRouter : ResourceDataAssetSingleton<BuildEnvironmentRouter>
{
    public event Action<BuildEnvironment>? OnEnvironmentChangedEvent;

    public BuildEnvironment BuildEnvironment { get; private set; } = BuildEnvironment.Production;

    /// <summary>One for each environment, in the order of <see cref="Core.BuildEnvironment"/>.</summary>
    public BuildEnvironmentSettings[] SettingsArray { get; init; } = [];

    public BuildEnvironmentSettings Settings => SettingsArray[(int)BuildEnvironment];

    /// <summary>The current settings if they are of this class.</summary>
    public T? Get<T>() where T : BuildEnvironmentSettings => Settings as T;

    public void SetBuildEnvironment(BuildEnvironment environment)
    {
        if (environment != BuildEnvironment)
        {
            BuildEnvironment = environment;
            OnEnvironmentChangedEvent?.Invoke(environment);
        }
    }
}
