/*
 * Pins down how the output of a failed test run becomes a short list for whoever publishes
 * content. Each test hands in messages as checks would report them, wrapped by the local Read into
 * the layout of a test run's output, and compares the whole text that FoundFaults makes of them.
 * What remains is one line for a fault: repetitions, consequences of another fault and crashes
 * that tell a publisher nothing are left out. It is text in and text out, with no state between
 * the tests.
 */
using Rackmoor.Services.Content;

namespace Tests.Services.Content;

/// <summary>Whoever publishes reads what the checks say, and doesn't know them.</summary>
public sealed class FoundFaultsTests
{
    [Fact]
    public void ABrokenFileIsNamedOnceHoweverManyChecksMeetIt()
    {
        // There is no full stop at the end, because the messages below add two or three, depending
        // on how deeply the error is wrapped. The result must have exactly one.
        const string Broken = "The content file levels/Level_05.json can't be used: line 3: '\"' is invalid after a value";
        // Eight messages become three lines. The first three wrap the same broken file. The fifth
        // repeats the reason of the fourth under a shorter name, and the fuller one stays. The
        // running game and the null reference name nothing that a publisher could mend, so they go
        // as long as there are real faults.
        Assert.Equal(
            $"{Broken}.\nThe content file levels/Level_06 Layout.json can't be used: the ball at 60, -150 lies beyond the cushions.\ntexts/de_text.json lacks undo.",
            Read(
                $"The game reported: Error: {Broken}..",
                $"System.AggregateException : One or more errors occurred. (The game never came to what the test waits for. Error: {Broken}..) (The game reported: Error: {Broken}..)",
                $"Level 7 can't be played: Error: Runa.ContentException: The content file world can't be used: Error: {Broken}...",
                "Level 6 can't be played: Error: The content file levels/Level_06 Layout.json can't be used: the ball at 60, -150 lies beyond the cushions..",
                "levels/Level_06: the ball at 60, -150 lies beyond the cushions.",
                "A game is running already: close it first.",
                "System.NullReferenceException : Object reference not set to an instance of an object.",
                "texts/de_text.json lacks undo."));
    }

    /// <summary>
    /// The twelve messages differ only in their number and so are of one kind: ten are shown and 12
    /// - 10 = 2 are counted.
    /// </summary>
    [Fact]
    public void OfManyFaultsOfAKindTenAreTold() =>
        Assert.EndsWith("Level 10 is lost.\n… and 2 more like this", Read([.. Enumerable.Range(1, 12).Select(level => $"Level {level} is lost.")]));

    [Fact]
    public void AnErrorOfTheGameIsToldOnce()
    {
        // The same error comes from two levels and from the game itself. The first message stays,
        // since it names a level where the error can be seen.
        const string Error = "Error: System.Collections.Generic.KeyNotFoundException: The given key '12' was not present";
        Assert.Equal($"Level 4 can't be played: {Error}.", Read($"Level 4 can't be played: {Error}.", $"Level 5 can't be played: {Error}.", $"The game reported: {Error}"));
    }

    [Fact]
    public void WhatTheGameMissesIsToldByWhoNamesItAlone()
    {
        // The tables' own check names both the missing row 999 and the product cons:Undo, so the
        // game's messages about these two say nothing new.
        const string Lost = "table_a.json, row 1: there is no row in table_b.json for 999, which \"product_id\" names.\ntable_c.json, row 2: there is no product cons:Undo, which \"id\" names.";
        // The key 99 is part of the text 999 but another key. Only a whole match may hide a
        // message, so this one has to stay.
        const string Other = "Level 9 can't be played: Error: System.Collections.Generic.KeyNotFoundException: The given key '99' was not present in the dictionary.";
        Assert.Equal(
            $"{Other}\n{Lost}",
            Read(
                "Level 67 can't be played: Error: System.Collections.Generic.KeyNotFoundException: The given key '999' was not present in the dictionary.",
                "System.Collections.Generic.KeyNotFoundException : The given key '999' was not present in the dictionary.",
                Other,
                Lost,
                "The game reported: Error: No available product called cons:Undo"));
    }

    [Fact]
    public void WithoutTheEnglishTextsNoOtherIsMissed()
    {
        // With the English texts unreadable, each text seems to be missing. The three messages
        // about missing texts are mere consequences and go, while the product that a table misses
        // has nothing to do with them and stays.
        const string Broken = "The content file texts/en_text.json can't be used: line 30: a quote is missing.";
        const string Other = "table_a.json, row 1: there is no product 4, which \"id\" names.";
        Assert.Equal($"{Broken}\n{Other}", Read(Broken, "texts/en_text.json lacks undo.", "world.json: there is no text city_name_paris.", "deals/a.json: its card DealCard finds no text name for its \"title\".", Other));
    }

    /// <summary>A game that can't read a table repeats it whole; what a check has found comes with what the game said until its end.</summary>
    [Fact]
    public void OfATableOnlyTheFaultIsTold()
    {
        // One message can hold several faults, a line for each, and both must survive.
        const string Lost = "table_a.json, row 1: there is no product 4.\ntable_a.json, row 2: there is no product 4.";
        // The message runs over several lines and quotes the table, whose rows must not be taken
        // for faults.
        const string Broken = "The game reported: Error: The configuration table \"a\" failed to load: \"Failed to deserialize json data! \n json: [\n{ \"id\": 1 }\n]\n\"";
        // The second message has everything twice, once in the brackets of the AggregateException
        // and once after the dashes that introduce the inner ones. Still, each fault is told once
        // and nothing is left of the broken table.
        Assert.Equal(Lost, Read($"{Broken}\n---- System.FormatException : Failed to deserialize json data! \n json: [", $"System.AggregateException : One or more errors occurred. ({Lost}) ({Broken})\n---- {Lost}\n---- {Broken}"));
    }

    /// <summary>A run that never began has no faults to tell, but a reason.</summary>
    [Fact]
    public void WithoutAFaultAllIsTold() => Assert.Equal("dotnet is missing", FoundFaults.Read("dotnet is missing"));

    /// <summary>
    /// Each message becomes a failed check with its heading and stack trace, as the test runner
    /// prints it. A message's further lines get no indent, since they are put in as they are. The
    /// empty line at the end closes the block with a line break; without it the next block would
    /// begin on the last line of the stack trace. The test without a fault goes round this method,
    /// because its text has no such blocks.
    /// </summary>
    private static string Read(params string[] messages) => FoundFaults.Read(string.Concat(messages.Select(message => $"""
          Failed Tests.Some.Check [2 ms]
          Error Message:
           {message}
          Stack Trace:
             at Tests.Some.Check() in /tests/Some.cs:line 5

        """)));
}
