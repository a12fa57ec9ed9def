namespace Korvelin.Core;

/// <summary>A flag that only remembers what was assigned: nobody is told, and no reset touches it.</summary>
public class NonSerializedBoolVariable : BoolVariable
{
    private bool? realtimeValue;

    public override bool Value
    {
        get => realtimeValue ??= InitialValue;
        set => realtimeValue = value;
    }
}
