namespace Runa;

/// <summary>
/// A value that lives as long as the running game. It stands wherever one would write a static field that changes: the
/// next game in the same process starts with a new value.
/// </summary>
public sealed class PerGame<T>(Func<T> create)
{
    private readonly int slot = PerGameSlots.Reserve();

    public T Value
    {
        get => Held.Value;
        set => Held.Value = value;
    }

    private Holder Held => Application.Slots.Find(slot) as Holder ?? (Holder)Application.Slots.Fill(slot, () => new Holder(create()));

    private sealed class Holder(T value)
    {
        public T Value = value;
    }
}

/// <summary>One place for each <see cref="PerGame{T}"/>, held by the running game.</summary>
internal sealed class PerGameSlots
{
    // The number of places only grows with the program's classes; it holds nothing of a game.
    private static int reserved;

    private readonly Lock fillLock = new();
    private object?[] holders = new object?[64];

    public static int Reserve() => Interlocked.Increment(ref reserved) - 1;

    public object? Find(int slot)
    {
        var now = holders;
        return slot < now.Length ? now[slot] : null;
    }

    public object Fill(int slot, Func<object> make)
    {
        lock (fillLock)
        {
            if (slot >= holders.Length)
            {
                Array.Resize(ref holders, Math.Max(slot + 1, holders.Length * 2));
            }

            // Making one may make others, and enlarge the array.
            var made = holders[slot] ?? make();
            return holders[slot] ??= made;
        }
    }
}
