/*
 * Puts the console's log into a scrolling list with a text field below it. Compose builds the
 * nodes and gives the same list and field to ConsoleScreen, which compares the console's version
 * in every update and passes the lines on when it has changed. A command typed into the field goes
 * to the console, whose answers come back through the log and so appear in the list. The console
 * itself lives in the bootstrap service, so closing the screen loses no lines.
 */
namespace Rackmoor;

/// <summary>Shows the log over the whole window, the newest line last, and takes commands.</summary>
public sealed class ConsoleScreen(ConsoleLines lines, TextField command) : SceneComponent
{
    private const float CommandHeight = 52;

    /// <summary>
    /// The console's version starts at 0, so -1 makes the first update fill the list.
    /// </summary>
    private int shownVersion = -1;

    private static InGameConsole Console => InGameConsoleBootstrap.Instance.Console;

    public static SceneNode Compose()
    {
        var lines = new ConsoleLines { DefaultItemSize = 24, Movement = ScrollMovement.Clamped, Padding = Padding.All(12) };
        var command = new TextField
        {
            Label = new() { Style = DebugLook.Text, Align = TextAlign.Left },
            Placeholder = new() { Text = "Command", Style = DebugLook.Text with { Color = DebugLook.Hint }, Align = TextAlign.Left },
        };
        return new("", Place.Fill())
        {
            new Canvas { SortingOrder = DebugTools.SortingOrder - 1 },
            new KVCanvasScaler(),
            new RawImage { Color = DebugLook.Sheet },
            new ToolLayer(),
            new ConsoleScreen(lines, command),
            new SceneNode("Lines", Place.Fill(bottom: DebugDisplayPanel.Height + CommandHeight)) { lines, new RectMask() },
            new SceneNode("Command", Place.Bottom(CommandHeight, DebugDisplayPanel.Height))
            {
                new RawImage { Color = DebugLook.Sunk }, new RectMask(), command,
                new SceneNode("Hint", Place.Fill(16, 0, 16)) { command.Placeholder },
                new SceneNode("Text", Place.Fill(16, 0, 16)) { command.Label },
            },
        };
    }

    protected override void OnWake()
    {
        GetComponent<ToolLayer>()!.WentBack += Node.Destroy;
        command.EditEnded += Run;
    }

    protected override void OnStart() => command.StartEditing();

    protected override void OnUpdate()
    {
        // Reading Lines copies the whole queue, so it is done only after a change and not in every
        // frame.
        if (shownVersion != Console.Version)
        {
            // The version is taken before the lines: a line logged between the two raises it again
            // and brings another refresh, instead of being missed.
            shownVersion = Console.Version;
            lines.Show(Console.Lines);
        }
    }

    /// <summary>Enter ends the writing; a press elsewhere must run nothing.</summary>
    private void Run(string text)
    {
        if (text.Length > 0 && Application.Input.WentDown(KeyCode.Return))
        {
            command.SetWithoutNotify("");
            Console.Run(text);
        }
    }
}

/// <summary>The lines of the log that are in sight.</summary>
public sealed class ConsoleLines : RecyclingList
{
    private ConsoleLine[] lines = [];

    /// <summary>Stays at the end, unless the reader has scrolled up.</summary>
    public void Show(ConsoleLine[] newLines)
    {
        // This has to be measured before ResetItems, while the inset still belongs to the old
        // lines. At an item size of 24, an inset of -10 counts as the end and -60 does not.
        var isAtEnd = lines.Length == 0 || InsetFromEnd > -DefaultItemSize;
        lines = newLines;
        ResetItems(lines.Length);
        if (isAtEnd && lines.Length > 0)
        {
            JumpToItem(lines.Length - 1, 1, 1);
        }
    }

    protected override ViewsHolder CreateViewsHolder(int itemIndex)
    {
        // Markup is off so that tags within a logged text are shown as they were written.
        var row = new SceneNode("Line", Place.Fill()) { new Label { HasMarkup = false, Align = TextAlign.Left, Overflow = TextOverflow.Ellipsis, IsHitTarget = false } };
        row.Enter(Content!.Node);
        return new(row);
    }

    protected override void UpdateViewsHolder(ViewsHolder holder)
    {
        var line = lines[holder.ItemIndex];
        var label = holder.Root.GetComponent<Label>()!;
        label.Text = line.Text;
        // A row may have shown another line before, so the default case sets the plain style
        // again, or an old colour would stay.
        label.Style = line.Level switch
        {
            LogLevel.Error => DebugLook.Small with { Color = Color.Hex("#FF8A8A") },
            LogLevel.Warning => DebugLook.Small with { Color = Color.Hex("#FFD479") },
            _ => DebugLook.Small,
        };
    }
}
