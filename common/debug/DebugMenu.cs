namespace Korvelin.DebugTools;

/// <summary>
/// The developers' menu, as the rest of the game knows it: objects offer their actions to it, and actions write their results
/// there. Without a menu all of this is harmless.
/// </summary>
public abstract partial class DebugMenu : SceneComponent
{
    private static readonly PerGame<Registry> registry = new(() => new());

    /// <summary>The page that is open.</summary>
    public required CommandNodeVariable currentNode;

    /// <summary>What the last action had to say.</summary>
    public StringVariable? debugMenuLog;

    // Assets that actions may ask for by name.
    public BaseVariable[] variables = [];
    public ScriptableEvent[] events = [];
    public DataAsset[] dataAssets = [];

    /// <summary>Null as long as no developer has opened it.</summary>
    public static DebugMenu? Instance => registry.Value.instance is var menu && menu.Exists() ? menu : null;

    /// <summary>Offers the marked methods of an object that is no component. Active components are found without this.</summary>
    public static void RegisterDebuggableObject(object debuggable)
    {
        if (!registry.Value.debuggableObjects.Exists(known => ReferenceEquals(known, debuggable)))
        {
            registry.Value.debuggableObjects.Add(debuggable);
        }
    }

    public static void UnregisterDebuggableObject(object debuggable) =>
        registry.Value.debuggableObjects.RemoveAll(known => ReferenceEquals(known, debuggable));

    public static bool CheckIfDebugMenuIsAvailable()
    {
        if (Instance is null)
        {
            Application.Log.Error("Debug Menu not found!");
        }

        return Instance is not null;
    }

    /// <summary>Adds an entry that is no marked method.</summary>
    /// <param name="forceUpdate">An open page shows it at once.</param>
    public static void AddDynamicCommandNode(string group, string commandName, Action targetAction, bool forceUpdate)
    {
        registry.Value.dynamicCommands.Add(new(group, commandName, targetAction));
        Update(forceUpdate);
    }

    /// <summary>Adds the entry to the page of this object.</summary>
    public static void AddDynamicCommandNode(object owner, string commandName, Action targetAction) =>
        AddDynamicCommandNode(GetDebuggableClassName(owner), commandName, targetAction, false);

    /// <summary>Removes all such entries of the object's page, whoever added them.</summary>
    public static void RemoveDynamicCommandsFromOwner(object owner, bool forceUpdate)
    {
        var group = GetDebuggableClassName(owner);
        registry.Value.dynamicCommands.RemoveAll(command => command.Group == group);
        Update(forceUpdate);
    }

    public void Log(string text) => debugMenuLog?.Value = text;

    public abstract bool IsOpen { get; }

    public abstract void SetOpen(bool open);

    /// <summary>Opens the menu at this page.</summary>
    public abstract void ContextualOpen(CommandNode node);

    /// <summary>Builds the open page anew.</summary>
    public abstract void GenerateButtons();

    protected override void OnWake() => registry.Value.instance = this;

    protected override void OnUpdate() => CheckForHotkey();

    private static void Update(bool force)
    {
        if (force && Instance is { IsActiveAndEnabled: true } menu)
        {
            menu.GenerateButtons();
        }
    }

    public sealed record DynamicCommandData(string Group, string Name, Action Action);

    private sealed class Registry
    {
        public readonly List<object> debuggableObjects = [];
        public readonly List<DynamicCommandData> dynamicCommands = [];
        public readonly Dictionary<string, Command> commandsByName = [];
        public readonly Dictionary<string, BaseVariable> variablesByName = [];
        public readonly Dictionary<string, ScriptableEvent> eventsByName = [];
        public readonly Dictionary<string, DataAsset> dataAssetsByName = [];
        public DebugMenu? instance;
        public bool initialized;
    }
}
