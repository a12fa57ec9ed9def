using Korvelin.Core;
using Korvelin.FetchableAssets;
using Runa.Desktop;

namespace Rackmoor.Start;

internal static class GameIdentity
{
    public static readonly WindowOptions Window = new()
    {
        Title = "Rackmoor",
        Icon = "icons/window.png",
        FolderName = "rackmoor",
        DescribeContent = static () => KVFetchables.CurrentContentVersion is > -1 and var version ? $"version {version}" : "as it was built",
#if !PUBLISHED
        IsDevelopmentBuild = true,
#endif
    };

    /// <summary>Those that the player's own game asks.</summary>
    public static BuildEnvironment Servers => Window.IsDevelopmentBuild ? BuildEnvironment.Development : BuildEnvironment.Production;
}
