/*
 * Checks number variables that keep their value in an encrypted holder: what listeners hear on
 * assignment, reset and undo. Load subscribes before the variable is loaded, and the messages
 * still arrive afterwards, so loading keeps these listeners.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class EncryptedVariableTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachAssignmentIsAChangeAndIsToldTwice()
    {
        var coins = Load(new EncryptedLongVariable());
        Assert.Equal(0, coins.Value);

        coins.Value = 5;
        coins.Value = 5;

        // The second assignment of 5 also counts as a change, and each change is framed by two set
        // messages.
        Assert.Equal(["set 5", "changed 5", "set 5", "set 5", "changed 5", "set 5"], heard);
        coins.ResetVariable();
        // The count stays at 6, so the reset told nobody.
        Assert.Equal((0, 6), (coins.Value, heard.Count));
    }

    [Fact]
    public void UndoBringsTheNumberBack()
    {
        var turns = Load(new EncryptedIntVariable());
        var history = turns.GetHistoryElement();
        turns.Value = 7;
        history.SaveMemento();
        turns.Value = 9;
        history.SaveMemento();
        heard.Clear();

        // The last memento holds 9, so one step back is the 7, and it is told like an assignment.
        history.LoadPreviousMemento();

        Assert.Equal(7, turns.Value);
        Assert.Equal(["set 7", "changed 7", "set 7"], heard);
    }

    private EncryptedVariable<TEncrypted, TNumber> Load<TEncrypted, TNumber>(EncryptedVariable<TEncrypted, TNumber> variable)
        where TEncrypted : EncryptedValue<TNumber>, new()
        where TNumber : struct, System.Numerics.IBinaryInteger<TNumber>
    {
        // Listeners get the holder, not the number, and read its Value themselves.
        variable.OnValueSet += holder => heard.Add($"set {holder.Value}");
        variable.OnValueChanged += holder => heard.Add($"changed {holder.Value}");
        return DataAsset.Load(variable);
    }
}
