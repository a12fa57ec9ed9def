/*
 * Checks the basic rules of variables: who is told of an assignment, what counts as a change, and
 * what loading and resetting do to value and listeners. It also covers the silent kinds, events
 * and references to variables. Most tests attach listeners that write into heard, and Taken
 * returns those messages and empties the list, so that each step is judged alone.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class VariableTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnAssignmentIsAlwaysToldAndAChangeOnTopOfIt()
    {
        var number = DataAsset.Load(new IntVariable { initialValue = 5 });
        Listen(number);

        number.Value = 5;
        // The value equals the initial 5, so only the two set messages come. A real change adds
        // its two after them.
        Assert.Equal(["set 5", "untyped set 5"], Taken());

        number.Value = 6;
        Assert.Equal(["set 6", "untyped set 6", "changed 6", "untyped changed 6"], Taken());

        number.ResetVariable();
        Assert.Equal(5, number.Value);
        // Going back from 6 to 5 is a change of value, yet a reset tells nobody.
        Assert.Empty(heard);
    }

    [Fact]
    public void WhatCountsAsAChangeFollowsTheTypesOwnEquality()
    {
        var number = DataAsset.Load(new FloatVariable { initialValue = float.NaN });
        Listen(number);
        // NaN == NaN is false, but Equals holds the two to be equal, so this is no change.
        number.Value = float.NaN;
        Assert.Equal(["set NaN", "untyped set NaN"], Taken());

        var place = DataAsset.Load(new TransformVariable());
        Listen(place);
        place.Value = null;
        // Null in place of null gives the two set messages only; a new object adds the two for a
        // change.
        Assert.Equal(2, Taken().Length);
        place.Value = new Transform();
        Assert.Equal(4, Taken().Length);
    }

    [Fact]
    public void LoadingPutsTheInitialValueInPlaceWhateverWasThereBefore()
    {
        Assert.Equal(3, new IntVariable { initialValue = 3 }.Value);
        var number = new IntVariable { initialValue = 3 };
        // Reads the variable, not the argument, which shows that the new value is in place before
        // listeners are called.
        number.OnValueSet += _ => heard.Add($"{number.Value}");
        number.Value = 7;
        Assert.Equal(["7"], heard);

        DataAsset.Load(number);

        Assert.Equal(3, number.Value);
    }

    [Fact]
    public void AnEventForgetsWhoListenedBeforeItWasLoaded()
    {
        var signal = new ScriptableEvent();
        signal.OnTriggered += () => heard.Add("early");
        // Loading drops the listeners an event has, so subscribe after it.
        DataAsset.Load(signal);
        signal.OnTriggered += () => heard.Add("late");

        signal.Trigger();

        Assert.Equal(["late"], heard);
    }

    [Theory]
    [InlineData("42", 42)]
    [InlineData(" -7 ", -7)]
    [InlineData("NuLL", null)]
    [InlineData("seven", 0)]
    [InlineData(null, 0)]
    public void AnOptionalNumberIsReadFromItsText(string? text, int? number)
    {
        // Spaces around the number don't matter, and the word null counts in upper or lower case.
        // Text that is no number and missing text both give 0, not null.
        Assert.Equal(number, new NullableIntVariable { serializableValue = text }.Value);
    }

    [Fact]
    public void TheSilentKindsKeepWhatTheyAreGivenThroughAReset()
    {
        var number = DataAsset.Load(new NullableIntVariable { serializableValue = "42" });
        Listen(number);
        number.Value = null;
        Assert.Equal("null", number.serializableValue);

        var answer = DataAsset.Load(new NullableBoolVariable());
        Listen(answer);
        Assert.Null(answer.Value);
        answer.Value = true;
        answer.ResetVariable();
        // The value true is stored as 2, and the reset leaves it there.
        Assert.Equal((true, 2), (answer.Value, answer.serializableValue));

        var flag = DataAsset.Load(new NonSerializedBoolVariable { initialValue = true });
        Listen(flag);
        Assert.True(flag.Value);
        flag.Value = false;
        flag.ResetVariable();
        // The reset doesn't bring back the initial true.
        Assert.False(flag.Value);
        Assert.Empty(heard);
    }

    [Fact]
    public void AKindWithoutUndoSaysSo()
    {
        // Callers get null together with a logged error, not an exception, and must check for it.
        Assert.Null(new DoubleVariable().GetHistoryElement());
        game.ExpectError("Can't get history element from a BaseVariable object");
    }

    [Fact]
    public void AReferenceThatIsPointedElsewhereLeavesTheOldVariable()
    {
        var (first, second) = (new IntVariable(), new IntVariable());
        var untyped = new BaseVariableReference();
        untyped.OnReferencedVariableUntypedValueSet += _ => heard.Add("untyped");
        untyped.ReferencedVariable = first;
        untyped.OnReferencedVariableUntypedValueSet += _ => heard.Add("later");
        var typed = new IntReference();
        typed.OnValueSet += value => heard.Add($"typed {value}");
        typed.Value = first;
        // Throws away what was told while the references were being pointed, so only the
        // assignment below counts.
        Taken();

        first.Value = 1;
        // The handler that adds later came after the variable was assigned, and it isn't told.
        Assert.Equal(["typed 1", "untyped"], Taken());

        untyped.ReferencedVariable = second;
        typed.Value = second;
        Taken();
        first.Value = 2;
        Assert.Empty(heard);
    }

    private void Listen<T>(Variable<T> variable)
    {
        variable.OnValueSet += value => heard.Add($"set {value}");
        variable.OnValueChanged += value => heard.Add($"changed {value}");
        variable.OnUntypedValueSet += told => heard.Add($"untyped set {told.ValuesAsString()}");
        variable.OnUntypedValueChanged += told => heard.Add($"untyped changed {told.ValuesAsString()}");
    }

    /// <summary>
    /// Copies before clearing, since the caller needs the messages after the list is empty.
    /// </summary>
    private string[] Taken()
    {
        string[] taken = [.. heard];
        heard.Clear();
        return taken;
    }

    private sealed class IntReference : VariableReference<int>;
}
