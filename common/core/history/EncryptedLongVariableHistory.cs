namespace Korvelin.Core;

public class EncryptedLongVariableHistoryElement(EncryptedLongVariable target) : HistoryElement<EncryptedLongVariableMemento, EncryptedLongVariable>(target)
{
    protected override EncryptedLongVariableMemento Capture() => new(Target);
}

public class EncryptedLongVariableMemento(EncryptedLongVariable target) : Memento<EncryptedLongVariable>(target)
{
    // The variable takes a new holder with each assignment: this one stays as it is.
    public EncryptedLong Value { get; set; } = target.EncryptedValue;

    public override void LoadToTarget() => Target.EncryptedValue = Value;
}
