/*
 * Shares an int through an EncryptedInt holder; enabling overwrites initialValue with a holder
 * made from 0.
 */
namespace Korvelin.Core;

public class EncryptedIntVariable : EncryptedVariable<EncryptedInt, int>
{
    protected override EncryptedInt GetInitialValue() => new(0);

    protected override IHistoryElement EncryptedGetHistoryElement() => historyElement ??= new EncryptedIntVariableHistoryElement(this);
}
