/*
 * Shares a long through an EncryptedLong holder; assigning the same number again still counts as a
 * change, since the holder is new.
 */
namespace Korvelin.Core;

public class EncryptedLongVariable : EncryptedVariable<EncryptedLong, long>
{
    protected override EncryptedLong GetInitialValue() => new(0);

    protected override IHistoryElement EncryptedGetHistoryElement() => historyElement ??= new EncryptedLongVariableHistoryElement(this);
}
