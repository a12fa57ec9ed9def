namespace Korvelin.DebugTools;

/// <summary>A page of the debug menu: further pages, and commands.</summary>
public class CommandNode : DataAsset
{
    public string description = "";
    public List<CommandNode> nodes = [];
    public List<Command> commands = [];

    /// <summary>The page above. The first one is its own.</summary>
    public CommandNode? Parent { get; set; }

    public virtual string Description => description.Length > 0 ? description : name;

    public virtual List<CommandNode> Nodes => nodes;

    public virtual List<Command> Commands => commands;

    /// <summary>What live objects add to the page. The menu replaces it whenever it looks for them.</summary>
    public List<Command> ActionsOfObjects { get; } = [];

    /// <summary>Tells the pages below as well where they belong.</summary>
    public void SetParent(CommandNode parent)
    {
        Parent = parent;
        foreach (var node in Nodes)
        {
            node.SetParent(this);
        }
    }

    public void SetDescription(string text) => description = text;

    public void AddCommand(Command command) => commands.Add(command);
}

/// <summary>The page that is open. It begins with the first one.</summary>
public class CommandNodeVariable : Variable<CommandNode>;
