using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>Looks through all that the running game holds for what somebody forgot to let go.</summary>
internal static class Leftovers
{
    private const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Things of the system that lead nowhere, or out of the game.</summary>
    private static readonly string[] Foreign = ["System.Reflection", "System.Runtime", "System.Threading", "System.Globalization", "SkiaSharp", "HarfBuzzSharp"];

    /// <summary>Callbacks of destroyed objects, and those that would be called twice: where each hangs, and what it calls.</summary>
    public static IReadOnlyCollection<string> FindListeners() => Search().Listeners;

    /// <summary>How many destroyed objects are still held, by listeners or otherwise.</summary>
    public static int CountDestroyed() => Search().Things.Count(thing => !thing.Exists());

    private static (HashSet<string> Listeners, HashSet<object> Things) Search()
    {
        var found = new HashSet<string>();
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var open = new Queue<(object Thing, string Holder)>([(Application.Current, "")]);
        while (open.TryDequeue(out var next))
        {
            var (thing, holder) = next;
            if (thing is Delegate callbacks)
            {
                var all = callbacks.GetInvocationList();
                foreach (var twice in all.CountBy(callback => callback).Where(count => count.Value > 1))
                {
                    found.Add($"{holder}: {twice.Key.Target ?? twice.Key.Method.DeclaringType}.{twice.Key.Method.Name}, {twice.Value} times");
                }

                foreach (var callback in all)
                {
                    if (IsGone(callback.Target))
                    {
                        found.Add($"{holder}: {callback.Target}.{callback.Method.Name}, which is destroyed");
                    }

                    Add(callback.Target, holder);
                }
            }
            else if (thing is Array array)
            {
                foreach (var item in array)
                {
                    Add(item, holder);
                }
            }
            else if (thing.Exists())
            {
                foreach (var field in FieldsOf(thing))
                {
                    Add(field.GetValue(thing), $"{(thing as RunaObject)?.ToString() ?? thing.GetType().Name}.{field.Name}");
                }
            }
        }

        return (found, seen);

        void Add(object? thing, string holder)
        {
            if (thing is not null && CanHold(thing.GetType()) && (thing is ValueType || seen.Add(thing)))
            {
                open.Enqueue((thing, holder));
            }
        }
    }

    /// <summary>The object itself, or what a lambda has taken along.</summary>
    private static bool IsGone(object? target) =>
        target is not null
        && (!target.Exists() || (target.GetType().IsDefined(typeof(CompilerGeneratedAttribute)) && FieldsOf(target).Any(field => field.GetValue(target) is { } taken && !taken.Exists())));

    private static IEnumerable<FieldInfo> FieldsOf(object thing)
    {
        for (var type = thing.GetType(); type is not null; type = type.BaseType)
        {
            foreach (var field in type.GetFields(OwnFields).Where(field => CanHold(field.FieldType)))
            {
                yield return field;
            }
        }
    }

    private static bool CanHold(Type type) =>
        !type.IsPrimitive && !type.IsEnum && !type.IsPointer && type != typeof(string)
        && !(type.IsArray && !CanHold(type.GetElementType()!))
        && !Foreign.Any(space => type.Namespace?.StartsWith(space, StringComparison.Ordinal) ?? false);
}
