/*
 * Checks which game Application.Current yields when several live in one process. Work started for
 * a game must keep finding that game across awaits, and a bare thread must not be given one that
 * has ended.
 */
namespace Tests.Engine.Host;

public sealed class GamesSideBySideTests
{
    [Fact]
    public void WhatRunsForAGameFindsItOnAnyThread()
    {
        using var first = new HeadlessGame();
        var (own, found) = (Application.Current, new List<Application>());
        var job = Application.Workers.Run(async () =>
        {
            found.Add(Application.Current);
            // Waits on the game's own clock, so the second look happens only as StepUntil moves
            // the first game on, with the other game already there.
            await Task.Delay(TimeSpan.FromSeconds(1), Application.Clock);
            found.Add(Application.Current);
        });
        var later = OnForeignThread(static () => new HeadlessGame());
        first.StepUntil(() => job.IsCompleted);
        OnForeignThread(() =>
        {
            later.Dispose();
            return later;
        });
        Assert.Equal([own, own], found);
    }

    /// <summary>Sound and window call on threads of their own.</summary>
    [Fact]
    public void AThreadOfTheSystemFindsAGameThatStillRuns()
    {
        using var game = new HeadlessGame();
        var ended = OnForeignThread(() =>
        {
            using var other = new HeadlessGame();
            return Application.Current;
        });

        Assert.NotSame(ended, OnForeignThread(() => Application.Current));
    }

    /// <summary>
    /// UnsafeStart doesn't pass on the caller's execution context, so ask can't inherit a current
    /// game from the test. Join makes the answer complete before it is read.
    /// </summary>
    private static T OnForeignThread<T>(Func<T> ask)
    {
        var answer = default(T);
        var thread = new Thread(() => answer = ask());
        thread.UnsafeStart();
        thread.Join();
        return answer!;
    }
}
