using System.Reflection;

namespace Korvelin.DebugTools;

/// <summary>Turns the marked methods of live objects into commands, and watches their keys.</summary>
public abstract partial class DebugMenu
{
    private const BindingFlags OwnMethods = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private List<DebuggableActionCommand> debuggableActionsHotKeys = [];

    /// <summary>The nearest class upwards that names a category decides.</summary>
    public static string GetDebuggableClassName(object debuggable)
    {
        for (var type = debuggable.GetType(); type is not null; type = type.BaseType)
        {
            if (type.GetCustomAttribute<DebuggableClassAttribute>(inherit: false)?.CategoryName is { } category)
            {
                return category;
            }
        }

        return DebuggableClassAttribute.General;
    }

    /// <summary>Finds what live objects offer: a page for each category, and all actions on the first page too.</summary>
    protected void UpdateDynamicNodes(List<CommandNode> nodes, List<Command> commands)
    {
        // A new list: an action whose key was pressed may lead here while the old one is gone through.
        debuggableActionsHotKeys = [];
        nodes.ForEach(node => node.ActionsOfObjects.Clear());
        foreach (var target in GetDebuggableSceneComponents().Concat(registry.Value.debuggableObjects.Where(thing => thing.Exists())).ToArray())
        {
            AddActionsOf(target, nodes, commands);
        }

        foreach (var added in registry.Value.dynamicCommands)
        {
            var command = CreateCommand(added.Name, added.Action);
            var category = GetOrCreateMasterCommandNode(nodes, added.Group);
            commands.Add(command);
            category.ActionsOfObjects.Add(command);
            MapCommandsByName(category);
        }
    }

    /// <summary>Keys are letters while somebody types.</summary>
    private void CheckForHotkey()
    {
        if (EventSystem.Current is { IsTyping: true })
        {
            return;
        }

        foreach (var command in debuggableActionsHotKeys)
        {
            if (command.HotKey.Triggered())
            {
                command.Execute();
            }
        }
    }

    private static IEnumerable<object> GetDebuggableSceneComponents() =>
        Application.Scenes.FindAll<SceneComponent>().Where(component => component.GetType().IsDefined(typeof(DebuggableClassAttribute), inherit: true));

    private void AddActionsOf(object target, List<CommandNode> nodes, List<Command> commands)
    {
        var category = GetOrCreateMasterCommandNode(nodes, GetDebuggableClassName(target));
        for (var type = target.GetType(); type is not null; type = type.BaseType)
        {
            foreach (var method in type.GetMethods(OwnMethods))
            {
                if (method.GetCustomAttribute<DebuggableActionAttribute>(inherit: false) is { } mark)
                {
                    var command = CreateCommand(mark.Caption ?? method.Name, () => Run(method, target));
                    command.SetHotKey(mark.Hotkey);
                    AddDebuggableActionHotKey(command);
                    commands.Add(command);
                    category.ActionsOfObjects.Add(command);
                }
            }
        }

        if (target is SceneComponent component && target.GetType().GetCustomAttribute<DebuggableClassAttribute>() is { IsUIDebuggable: true })
        {
            (component.GetComponent<DebuggableUI>() ?? component.Node.AddComponent<DebuggableUI>()).SetCommandNode(category);
        }

        MapCommandsByName(category);
    }

    private static void Run(MethodInfo method, object target)
    {
        if (target.Exists())
        {
            method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, null, null);
        }
    }

    private static DebuggableActionCommand CreateCommand(string caption, Action action)
    {
        var command = new DebuggableActionCommand { name = caption };
        command.SetDescription(caption);
        command.SetAction(action);
        return command;
    }

    private void AddDebuggableActionHotKey(DebuggableActionCommand command)
    {
        foreach (var known in debuggableActionsHotKeys.Where(known => command.HotKey.IsValidShortcut && known.HotKey == command.HotKey))
        {
            Application.Log.Warning($"Debuggable Action {command.name} has the same Hotkey as {known.name}");
        }

        debuggableActionsHotKeys.Add(command);
    }

    private CommandNode GetOrCreateMasterCommandNode(List<CommandNode> nodes, string category)
    {
        var node = nodes.Find(known => known.Description == category);
        if (node is null)
        {
            node = new() { name = category, description = category };
            nodes.Add(node);
        }

        node.SetParent(currentNode.InitialValue);
        return node;
    }
}
