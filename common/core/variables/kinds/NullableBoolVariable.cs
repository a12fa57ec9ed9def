using System.Collections.Immutable;

namespace Korvelin.Core;

/// <summary>Yes, no or not known, stored as a number. Assigning tells nobody.</summary>
public class NullableBoolVariable : Variable<bool?>
{
    private static readonly ImmutableArray<bool?> indexToNullable = [null, false, true];

    public int serializableInitialValue;
    public int serializableValue;

    public override bool? InitialValue => indexToNullable[serializableInitialValue];

    public override bool? Value
    {
        get => indexToNullable[serializableValue];
        set => serializableValue = indexToNullable.IndexOf(value);
    }
}
