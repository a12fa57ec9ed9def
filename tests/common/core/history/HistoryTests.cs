/*
 * Checks saving and undoing the values of variables through their history elements. Undo drops the
 * newest save and loads the one before it, so it needs at least two saves to change anything. The
 * tests cover this order, a history that is too short, and arrays that change after they were
 * saved.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class HistoryTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void UndoGoesBackToTheSaveBeforeTheNewestAndTellsEveryone()
    {
        var number = DataAsset.Load(new IntVariable());
        var history = (IntVariableHistoryElement)number.GetHistoryElement();
        Save(1);
        Save(2);
        Save(3);
        var heard = new List<int>();
        number.OnValueChanged += heard.Add;
        Assert.Equal([3, 2, 1], history.Mementos.Select(memento => memento.Value));

        number.Value = 5;
        // Overwrites the newest save, 3, with 5. The two undos then load 2 and 1, and the listener
        // hears them like ordinary changes.
        history.RewriteMemento();
        history.LoadPreviousMemento();
        history.LoadPreviousMemento();

        Assert.Equal([5, 2, 1], heard);
        Assert.Equal(1, Assert.Single(history.Mementos).Value);

        void Save(int value)
        {
            number.Value = value;
            history.SaveMemento();
        }
    }

    [Fact]
    public void WithoutAnEarlierSaveUndoLeavesTheTargetAsItIs()
    {
        var flag = DataAsset.Load(new BoolVariable());
        var history = flag.GetHistoryElement();
        // Deleting and rewriting must do nothing harmful while there are no saves.
        history.DeletePreviousMemento();
        history.RewriteMemento();
        flag.Value = true;

        history.LoadPreviousMemento();
        Assert.True(flag.Value);

        history.SaveMemento();
        history.SaveMemento();
        // Two saves would be enough for an undo back to true; clearing them must prevent that.
        history.ClearMementos();
        flag.Value = false;
        history.LoadPreviousMemento();
        Assert.False(flag.Value);
    }

    [Fact]
    public void ASavedArrayIsNotTouchedByLaterChanges()
    {
        var letters = new Letters { values = ["a", "b"] };
        var history = letters.GetHistoryElement();
        history.SaveMemento();
        // Neither this addition nor the Clear below may reach the first save, so a save needs its
        // own copy of the array.
        letters.AddValue("c");
        history.SaveMemento();
        letters.Clear();

        history.LoadPreviousMemento();

        Assert.Equal(["a", "b"], letters.Values);
    }

    private sealed class Letters : ArrayVariable<string>;
}
