namespace Korvelin.Rackmoor;

/// <summary>Objects that a record holds in several places. They are written once, with a number by which the other places name them.</summary>
internal sealed class SharedObjects
{
    private readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    private readonly HashSet<object> shared = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<object, int> numbers = new(ReferenceEqualityComparer.Instance);

    public bool WereFound => shared.Count > 0;

    public void BeginAgain() => seen.Clear();

    /// <summary>Notes that the object is written. False when it was before: then the number stands for it.</summary>
    /// <param name="found">The object.</param>
    /// <param name="number">Null when it stands in this place alone.</param>
    public bool Visit(object found, out int? number)
    {
        var isFirst = seen.Add(found);
        if (!isFirst)
        {
            shared.Add(found);
        }

        number = null;
        if (shared.Contains(found))
        {
            if (!numbers.TryGetValue(found, out var known))
            {
                numbers.Add(found, known = numbers.Count + 1);
            }

            number = known;
        }

        return isFirst;
    }
}
