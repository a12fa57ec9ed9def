namespace Korvelin.Core;

public class EncryptedIntVariableHistoryElement(EncryptedIntVariable target) : HistoryElement<EncryptedIntVariableMemento, EncryptedIntVariable>(target)
{
    protected override EncryptedIntVariableMemento Capture() => new(Target);
}

public class EncryptedIntVariableMemento(EncryptedIntVariable target) : Memento<EncryptedIntVariable>(target)
{
    // The variable takes a new holder with each assignment: this one stays as it is.
    public EncryptedInt Value { get; set; } = target.EncryptedValue;

    public override void LoadToTarget() => Target.EncryptedValue = Value;
}
