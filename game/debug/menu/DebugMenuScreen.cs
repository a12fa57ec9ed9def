/*
 * Shows one page of the command tree as a list that can be searched. Opening, closing, turning a
 * page and loading a scene all lead to GenerateButtons, which throws the rows away and builds them
 * anew from currentNode. The search only hides and shows existing rows through the dictionary that
 * AddButton fills. The focus returns to the search field after each use, so that typing always
 * filters.
 */
namespace Rackmoor;

/// <summary>The debug menu as developers see it. While it is closed it has no rows.</summary>
public sealed class DebugMenuScreen : DebugMenu
{
    public required SceneNode openRoot;
    public required Label title;
    public required VerticalScrollList content;

    /// <summary>Has the focus whenever the menu was used last.</summary>
    public required TextField searchCommandInputField;
    public RectTransform[] transformsThatSwitchSides = [];

    /// <summary>Points to the other edge.</summary>
    public required RectTransform sideSign;

    /// <summary>
    /// Keys are lower-case descriptions, with a number where one is taken. The back row isn't in
    /// here, so the search never hides it.
    /// </summary>
    private readonly Dictionary<string, SceneNode> descriptionToButtonSceneNode = [];

    public override bool IsOpen => openRoot.IsActive;

    private CommandNode Root => currentNode.InitialValue;

    public override void SetOpen(bool open)
    {
        // Must come before GenerateButtons, which reads IsOpen and leaves the list empty when the
        // menu is closed.
        openRoot.IsActive = open;
        GenerateButtons();
        if (open)
        {
            searchCommandInputField.StartEditing();
        }
    }

    public override void ContextualOpen(CommandNode node)
    {
        // The sheet must be active first: setting the node calls TurnPage, which builds rows only
        // for an open menu.
        openRoot.IsActive = true;
        currentNode.Value = node;
    }

    /// <summary>Lays the menu along the other edge of the window.</summary>
    public void ToggleSide()
    {
        // Mirrors each rectangle: an anchor range from 0.2 to 0.5 becomes 0.5 to 0.8. The new
        // minimum comes from the old maximum, so the two stay in order, and both are read before
        // either is written.
        foreach (var rect in transformsThatSwitchSides)
        {
            (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { X = 1 - rect.AnchorMax.X }, rect.AnchorMax with { X = 1 - rect.AnchorMin.X });
            rect.Pivot = rect.Pivot with { X = 1 - rect.Pivot.X };
            rect.AnchoredPosition = rect.AnchoredPosition with { X = -rect.AnchoredPosition.X };
        }

        sideSign.LocalScale = sideSign.LocalScale with { X = -sideSign.LocalScale.X };
    }

    public override void GenerateButtons()
    {
        descriptionToButtonSceneNode.Clear();
        content.Clear();
        // Without notifying, or the search handler would run in the middle of the rebuild.
        searchCommandInputField.SetWithoutNotify("");
        List<CommandNode> nodes = [.. Root.Nodes];
        List<Command> commands = [.. Root.Commands];
        // Works on copies, so changes to these lists leave the root's own lists alone. It runs
        // even while the menu is closed.
        UpdateDynamicNodes(nodes, commands);
        if (!IsOpen)
        {
            return;
        }

        var page = FindPage(nodes);
        title.Text = page.Description;
        if (page != Root)
        {
            content.AddObject(DebugMenuRows.CreateNode(currentNode, page.Parent!, isBack: true));
            nodes = [.. page.Nodes];
            commands = [.. page.Commands, .. page.ActionsOfObjects];
        }

        foreach (var node in nodes.OrderBy(node => node.Description, StringComparer.Ordinal))
        {
            AddButton(node.Description, DebugMenuRows.CreateNode(currentNode, node));
        }

        foreach (var command in commands.OrderBy(command => command.Description, StringComparer.Ordinal))
        {
            AddButton(command.Description, DebugMenuRows.CreateCommand(command));
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        Application.Assets.LoadAll(this);
        LoadPage(Root);
        // Done after LoadPage. The root is its own parent from here on, which is why FindPage
        // tests for the root before it looks at parents.
        Root.SetParent(Root);
        currentNode.OnValueSet += _ => TurnPage();
        searchCommandInputField.Changed += OnSearchCommandInputFieldChanged;
    }

    protected override void OnEnable()
    {
        Application.Scenes.Loaded += OnSceneLoaded;
        GenerateButtons();
    }

    protected override void OnDisable() => Application.Scenes.Loaded -= OnSceneLoaded;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A pressed row takes the selection; this gives it back to the search field on the next
        // update.
        if (EventSystem.Current is { Selected: { } used } && used != searchCommandInputField && used.Node.IsWithin(openRoot))
        {
            searchCommandInputField.StartEditing();
        }
    }

    /// <summary>
    /// Goes down through all child pages, so the pages must form a tree: one that contained itself
    /// would never end.
    /// </summary>
    private static void LoadPage(CommandNode page)
    {
        Load(page);
        page.commands.ForEach(Load);
        page.nodes.ForEach(LoadPage);

        static void Load(DataAsset asset) => DataAsset.Load(asset);
    }

    private void TurnPage()
    {
        GenerateButtons();
        if (IsOpen)
        {
            searchCommandInputField.StartEditing();
        }
    }

    private void OnSceneLoaded(Scene scene, LoadMode mode) => GenerateButtons();

    /// <summary>The objects behind a category's page may be others by now, or gone.</summary>
    private CommandNode FindPage(List<CommandNode> nodes)
    {
        var open = currentNode.Value;
        // Only pages right under the root are looked up again, by description, among the fresh
        // nodes. Deeper pages are used as they are, and a vanished category falls back to the
        // root.
        return open == Root || open.Parent != Root ? open : nodes.Find(node => node.Description == open.Description) ?? Root;
    }

    /// <summary>Entries of the same name get numbers, so that the search finds each.</summary>
    private void AddButton(string description, SceneNode button)
    {
        var name = description.ToLowerInvariant();
        var key = name;
        // The loop's condition does the adding. Three entries called Reset get the keys reset,
        // reset1 and reset2; if a numbered key is taken too, the number goes up until one is free.
        for (var number = descriptionToButtonSceneNode.Keys.Count(known => known.StartsWith(name, StringComparison.Ordinal)); !descriptionToButtonSceneNode.TryAdd(key, button); number++)
        {
            key = $"{name}{number}";
        }

        content.AddObject(button);
    }

    private void OnSearchCommandInputFieldChanged(string text)
    {
        // The keys are lower-case, so the text must be too. An empty text is contained in every
        // key and shows all rows again.
        var wanted = text.ToLowerInvariant();
        foreach (var (name, button) in descriptionToButtonSceneNode)
        {
            button.IsActive = name.Contains(wanted, StringComparison.Ordinal);
        }
    }
}
