namespace Korvelin.Core;

/// <summary>One action as an asset, so that buttons, rules and menus can refer to it.</summary>
public abstract class Command : DataAsset
{
    public string description = "";

    public virtual string Description => description.Length > 0 ? description : name;

    public abstract void Execute();
}
