namespace Korvelin.DebugTools;

/// <summary>Lets actions find shared assets by their names.</summary>
public abstract partial class DebugMenu
{
    public static bool HasVariable(string variableName) => Find(Names?.variablesByName, variableName, "variable", ".") is not null;

    public static Variable<T>? GetVariable<T>(string variableName) => FindVariable<Variable<T>>(variableName, typeof(T).ToString());

    public static T? GetVariableValue<T>(string variableName) => GetVariable<T>(variableName) is { } variable ? variable.Value : default;

    public static void SetVariableValue<T>(string variableName, T value) => GetVariable<T>(variableName)?.Value = value;

    public static ListVariable<T>? GetListVariable<T>(string variableName) => FindVariable<ListVariable<T>>(variableName, typeof(T).ToString());

    public static List<T>? GetListVariableValue<T>(string variableName) => GetListVariable<T>(variableName)?.Value;

    public static ArrayVariable<T>? GetArrayVariable<T>(string variableName) => FindVariable<ArrayVariable<T>>(variableName, typeof(T).ToString());

    public static T[]? GetArrayVariableValues<T>(string variableName) => GetArrayVariable<T>(variableName)?.Values;

    public static EncryptedIntVariable? GetEncryptedIntVariable(string variableName) => FindVariable<EncryptedIntVariable>(variableName, nameof(EncryptedIntVariable));

    public static ScriptableEvent? GetEvent(string eventName)
    {
        var found = Find(Names?.eventsByName, eventName, "event", "");
        if (found is null || found.Exists())
        {
            return found;
        }

        Application.Log.Error("Event is null");
        return null;
    }

    public static DataAsset? GetDataAsset(string assetName) =>
        Find(Names?.dataAssetsByName, assetName, "scriptable object", "") is { } found && found.Exists() ? found : null;

    public static bool ExecuteCommandByName(string commandName)
    {
        if (Names?.commandsByName is not { } commands)
        {
            return false;
        }

        if (commands.TryGetValue(commandName, out var command))
        {
            command.Execute();
            return true;
        }

        Application.Log.Error(commands.Count == 0 ? "No commands found!" : $"Command not found: {commandName}");
        return false;
    }

    /// <summary>Null, and an error in the log, when there is no menu.</summary>
    private static Registry? Names
    {
        get
        {
            if (!CheckIfDebugMenuIsAvailable())
            {
                return null;
            }

            var names = registry.Value;
            if (!names.initialized)
            {
                names.initialized = true;
                Instance!.Initialize(names);
            }

            return names;
        }
    }

    private static T? FindVariable<T>(string variableName, string typeName) where T : BaseVariable
    {
        if (Find(Names?.variablesByName, variableName, "variable", ".") is not { } variable)
        {
            return null;
        }

        if (variable is not T)
        {
            Application.Log.Error($"Variable with name: {variableName} cannot be converted to {typeName}.");
        }

        return variable as T;
    }

    private static T? Find<T>(Dictionary<string, T>? assets, string assetName, string kind, string end) where T : class
    {
        if (assets is null)
        {
            return null;
        }

        if (!assets.TryGetValue(assetName, out var found))
        {
            Application.Log.Error($"Could not find {kind} with name: {assetName}{end}");
        }

        return found;
    }

    private static void MapCommandsByName(CommandNode node)
    {
        foreach (var command in node.Commands.Concat(node.ActionsOfObjects))
        {
            registry.Value.commandsByName[command.name] = command;
        }

        node.Nodes.ForEach(MapCommandsByName);
    }

    private void Initialize(Registry names)
    {
        MapCommandsByName(currentNode.Value);
        Array.ForEach(variables, variable => names.variablesByName[variable.name] = variable);
        Array.ForEach(events, found => names.eventsByName[found.name] = found);
        Array.ForEach(dataAssets, asset => names.dataAssetsByName[asset.name] = asset);
    }
}
