using System.Collections;

namespace Korvelin.Core;

public static class TaskExtensions
{
    /// <summary>
    /// The task's result, or an error once this much of the game's time has passed. The task itself goes on then, and
    /// nobody hears of its end.
    /// </summary>
    public static async Task<TResult> TimeoutAfter<TResult>(this Task<TResult> task, TimeSpan timeout, string errorMsg)
    {
        using var delay = new CancellationTokenSource();
        if (await Task.WhenAny(task, Task.Delay(timeout, Application.Clock, delay.Token)) == task)
        {
            delay.Cancel();
            return await task;
        }

        task.IgnoreLateError();
        throw new TimeoutException("The operation has timed out. " + errorMsg);
    }

    /// <summary>For a task whose end may interest nobody: its error is not reported as one that nobody saw.</summary>
    internal static void IgnoreLateError(this Task task) => _ = task.ContinueWith(
        static late => late.Exception,
        CancellationToken.None,
        TaskContinuationOptions.OnlyOnFaulted | TaskContinuationOptions.ExecuteSynchronously,
        TaskScheduler.Default);

    /// <summary>A routine's body that waits for the task; the task's error is thrown inside the routine.</summary>
    public static IEnumerator AsResumable(this Task task)
    {
        yield return new WaitUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    [Obsolete("Yield AsResumable: it doesn't hide the task's error.")]
    public static IWaitInstruction Resumable(this Task task) => new WaitUntil(() => task.IsCompleted);
}
