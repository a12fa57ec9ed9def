using System.Numerics;

namespace Korvelin.Core;

/// <summary>
/// A shared number that never lies in memory as itself. Those who listen get its holder; a new one comes with each
/// assignment, so each counts as a change.
/// </summary>
public abstract class EncryptedVariable<TEncryptedType, TBaseType> : Variable<TEncryptedType>
    where TEncryptedType : EncryptedValue<TBaseType>, new()
    where TBaseType : struct, IBinaryInteger<TBaseType>
{
    public new virtual TBaseType Value
    {
        get => EncryptedValue.Value;
        set => EncryptedValue = new() { Value = value };
    }

    /// <summary>The value as it lies in memory.</summary>
    public TEncryptedType EncryptedValue
    {
        get => base.Value;
        set
        {
            base.Value = value;
            FireOnValueSet(EncryptedValue);
        }
    }

    public override IHistoryElement GetHistoryElement() => EncryptedGetHistoryElement();

    protected abstract TEncryptedType GetInitialValue();

    protected abstract IHistoryElement EncryptedGetHistoryElement();

    protected override void OnEnable()
    {
        initialValue = GetInitialValue();
        base.OnEnable();
    }
}
