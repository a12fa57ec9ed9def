/*
 * Writes the assembly's version, the build numbers of player and content and the environment into
 * the Label on its own node, once, at the start.
 */
namespace Rackmoor;

/// <summary>Writes which build of the game this is.</summary>
public sealed class VersionLabel : SceneComponent
{
    protected override void OnStart()
    {
        var environment = (EnvironmentVariable)BuildEnvironmentRouter.Instance;
        var (settings, version) = (environment.Settings, typeof(VersionLabel).Assembly.GetName().Version!.ToString(3));
        GetComponent<Label>()!.Text = $"({version}) - (player:{settings.PlayerBuildNumber}) - (content:{settings.ContentBuildNumber})  - ({environment.Value})";
    }
}
