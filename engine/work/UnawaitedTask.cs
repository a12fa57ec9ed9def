namespace Runa;

public static class UnawaitedTask
{
    /// <summary>
    /// For a task that nobody waits for: its error is reported instead of lost. It takes the place of "async void", which
    /// would end the program with an error, and holds up a test that ends before it.
    /// </summary>
    public static void ReportErrors(this Task task, object? context = null) => _ = Watch(task, context);

    private static async Task Watch(Task task, object? context)
    {
        try
        {
            await task;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Application.Log.Exception(e, context);
        }
    }
}
