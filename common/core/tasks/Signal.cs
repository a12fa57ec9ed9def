using System.Reflection;

namespace Korvelin.Core;

/// <summary>Calls methods of scene objects by their name.</summary>
public sealed class Signal
{
    public List<SignalTarget> targets = [];

    /// <summary>The full name of the type that the methods take; null when they take nothing.</summary>
    public string? argType;

    public static Signal Create(Type? type) => new() { argType = type?.FullName };

    public static Signal CreateVoid() => Create(null);

    /// <summary>An object that is gone, or has no such method, is passed over.</summary>
    public void Invoke()
    {
        foreach (var (node, method) in targets.ToArray())
        {
            if (node.Exists())
            {
                foreach (var component in node.Components.ToArray())
                {
                    component.GetType().GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])?.Invoke(component, null);
                }
            }
        }
    }
}

public sealed record SignalTarget(SceneNode Node, string Method);
