/*
 * Builds the node tree of the debug display: four labels in two rows, the components that write
 * into them, and the switch that fades them. Each label is handed both to its component and to the
 * node that places it. The log label and its panel are only passed on to DebugDisplay, so the
 * caller has to place them in the scene.
 */
namespace Rackmoor;

/// <summary>Two small lines in a corner of the window. A bullet beside them hides them.</summary>
internal static class DebugDisplayPanel
{
    /// <summary>
    /// The console screen also reads this to keep its lines and its command field above the
    /// display.
    /// </summary>
    public const float Height = 46;

    public static SceneNode Create(Label log, SceneNode logPanel, params StringVariable[] logContent)
    {
        var (frames, build, level, wallet) = (Write(), Write(), Write(), Write());
        // The group sits on the Lines node, and the switch gets a reference to it. The switch
        // itself lies outside that node, so it can still be seen and clicked when the lines are
        // faded out.
        var lines = new CanvasGroup { BlocksInput = false };
        return new("Debug Display", Place.At(0, 0, 640, Height))
        {
            new ToolLayer(),
            new DebugDisplay { leftTextMesh = frames, rightTextMesh = build, log = log, logPanel = logPanel, logContent = logContent },
            new DebugLevelDisplay { debugData = level },
            new DebugWalletDisplay { debugData = wallet, livesWallet = LivesVariables.Instance.lives, coinsWallet = WalletVariables.Instance.coins },
            new SceneNode("Lines", Place.Fill(24))
            {
                lines,
                new RawImage { Color = DebugLook.Sheet.WithAlpha(0.7f) },
                new SceneNode("Frames", Place.At(0, 1, 310, Height / 2, 10)) { frames },
                new SceneNode("Build", Place.At(0, 1, 270, Height / 2, 330)) { build },
                new SceneNode("Level", Place.At(0, 0, 400, Height / 2, 210)) { level },
                new SceneNode("Wallet", Place.At(0, 0, 190, Height / 2, 10)) { wallet },
            },
            new SceneNode("Switch", Place.At(0, 0, 24, 24)) { new Image(), new Button(), new DisableEnableDebug { debugElementsCanvasGroup = [lines] } },
        };
    }

    private static Label Write() => new() { Style = DebugLook.Small with { HasEvenDigits = true, Color = Color.White }, Align = TextAlign.Left, Overflow = TextOverflow.Ellipsis };
}
