/*
 * Builds the node tree of the debug menu and wires its parts together. Create first makes the
 * title, search field and row list, hands them to a DebugMenuScreen, and then stacks them in the
 * sheet. The buttons in the head call back into that screen to close it or to change sides. The
 * other methods only build pieces of the sheet.
 */
namespace Rackmoor;

/// <summary>The debug menu's sheet at the edge of the window: what to search for, the open page, and what actions report.</summary>
internal static class DebugMenuPanel
{
    private const float Width = 420;

    /// <param name="root">The first page.</param>
    /// <param name="menuLog">What actions report.</param>
    /// <param name="logPanel">Shows that, and more.</param>
    /// <param name="display">Lies at the other edge of the window.</param>
    public static SceneNode Create(CommandNode root, StringVariable menuLog, SceneNode logPanel, SceneNode display)
    {
        var title = new Label { Style = DebugLook.Text with { Size = 23, Color = Color.White }, Align = TextAlign.Left };
        var search = new TextField
        {
            Label = new() { Style = DebugLook.Text, Align = TextAlign.Left },
            Placeholder = new() { Text = "Search", Style = DebugLook.Text with { Color = DebugLook.Hint }, Align = TextAlign.Left },
        };
        var rows = VerticalScrollList.Create(Place.Top(0));
        // Lets the list take the height that the head, the search field and the log leave over.
        rows.Add(new LayoutElement { FlexibleHeight = 1 });
        var side = CreateSign(Glyphs.ArrowLeft);
        var layer = new ToolLayer();
        // Both anchors lie on the right edge and span the full height, so the size gives only the
        // width. The sheet starts inactive, which the screen reads as closed.
        var sheet = new SceneNode("Sheet", new RectTransform { AnchorMin = new(1, 0), AnchorMax = new(1, 1), Pivot = new(1, 0.5f), SizeDelta = new(Width, 0), AnchoredPosition = default }) { IsActive = false };
        var menu = new DebugMenuScreen
        {
            currentNode = new() { name = "Current Node", initialValue = root },
            debugMenuLog = menuLog,
            variables = [StateMachine.Instance.openStates, StateMachine.Instance.debugVariables, menuLog],
            openRoot = sheet,
            title = title,
            content = rows.GetComponent<VerticalScrollList>()!,
            searchCommandInputField = search,
            transformsThatSwitchSides = [sheet.Rect, display.Rect],
            sideSign = side.Rect,
        };
        layer.WentBack += () => menu.SetOpen(false);
        sheet.Add(layer);
        sheet.Add(new RawImage { Color = DebugLook.Sheet });
        // A press beside the rows keeps the focus here too.
        sheet.Add(new Button());
        sheet.Add(new VerticalLayout { FillWidth = true });
        // The vertical layout stacks children in the order they are added: head, search, rows,
        // log.
        sheet.Add(new SceneNode("Head", Place.Top(56))
        {
            new SceneNode("Title", Place.Fill(18, 0, 110)) { title },
            CreateButton("Other side", side, -56, menu.ToggleSide),
            CreateButton("Close", CreateSign(Glyphs.Close), -12, () => menu.SetOpen(false)),
        });
        sheet.Add(CreateSearch(search));
        sheet.Add(rows);
        sheet.Add(logPanel);
        // The screen sits beside the sheet that it switches on and off, so its own node stays
        // active while the menu is closed.
        return new("Debug Menu", Place.Fill()) { menu, sheet };
    }

    /// <summary>
    /// The picture is no hit target, so a press on it reaches the button that it lies on.
    /// </summary>
    private static SceneNode CreateSign(Glyph sign) => new("Sign", Place.Centre(20, 20)) { new Image { Picture = sign, Color = DebugLook.Hint, IsHitTarget = false } };

    /// <summary>
    /// The offset x counts from the right edge. At -12 and -56 the two buttons stand 44 apart,
    /// which leaves 6 between them at a width of 38.
    /// </summary>
    private static SceneNode CreateButton(string name, SceneNode sign, float x, Action clicked)
    {
        var button = new Button();
        button.Clicked += clicked;
        return new(name, Place.At(1, 0.5f, 38, 38, x)) { new RawImage(), button, new DebugRowLook(), sign };
    }

    private static SceneNode CreateSearch(TextField search) => new("Search", Place.Top(54))
    {
        new SceneNode("Field", Place.Fill(14, 8, 14, 4))
        {
            new RawImage { Color = DebugLook.Sunk }, new RectMask(), search,
            new SceneNode("Hint", Place.Fill(12, 0, 12)) { search.Placeholder! },
            new SceneNode("Text", Place.Fill(12, 0, 12)) { search.Label },
        },
    };
}
