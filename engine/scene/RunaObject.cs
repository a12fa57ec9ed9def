using System.Diagnostics.CodeAnalysis;

namespace Runa;

/// <summary>Anything the game refers to by identity: scene objects, their components, data assets, templates.</summary>
public abstract class RunaObject
{
    private int instanceId;

    public string name = "";

    /// <summary>A number that no other object of the running game has.</summary>
    public int InstanceId => instanceId != 0 ? instanceId : instanceId = Application.Current.NextInstanceId();

    /// <summary>True once the object's own destroy hooks have run.</summary>
    internal bool IsDestroyed { get; set; }

    public override string ToString() => $"{name} ({GetType().Name})";
}

public static class Existence
{
    /// <summary>
    /// False for null and for an object of the engine that was destroyed. An object marked for destruction exists until
    /// its own destroy hooks have run.
    /// </summary>
    public static bool Exists([NotNullWhen(true)] this object? thing) =>
        thing is not null && (thing is not RunaObject { IsDestroyed: true });
}
