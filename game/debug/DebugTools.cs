namespace Rackmoor;

/// <summary>All that lies over the game for developers, on a canvas of its own.</summary>
public static class DebugTools
{
    /// <summary>Over every popup, below the black of a scene change.</summary>
    public const int SortingOrder = 890;

    /// <summary>Only a build for developers has these.</summary>
    public static DataAssetServiceBase[] CreateServices() =>
        BootstrapSettings.IsDevelopmentBuild() ? [new InitializeDebugAssets(), new InGameConsoleBootstrap()] : [];

    public static SceneNode Compose()
    {
        var menuLog = new StringVariable { name = "Menu" };
        var log = new Label { Style = DebugLook.Small, Align = TextAlign.Left, VerticalAlign = VerticalAlign.Top, Wraps = true };
        var logPanel = DebugLogPanel.Create(log);
        var (logs, outlines) = (new LogPage(), new StandalonePlayerColliderRenderer { Enabled = false });
        var tableLines = new TableOutlines();
        var display = DebugDisplayPanel.Create(log, logPanel, [menuLog, StateMachine.Instance.debugVariables, .. logs.Texts]);
        return new("", Place.Fill())
        {
            new Canvas { SortingOrder = SortingOrder },
            new KVCanvasScaler(),
            new SceneNode("Outlines", Place.Fill()) { outlines },
            new SceneNode("Table lines", Place.Fill()) { tableLines },
            display,
            DebugMenuPanel.Create(DebugPages.Create(ScreenPage.Create(outlines, tableLines.Settings), logs.Create()), menuLog, logPanel, display),
        };
    }
}
