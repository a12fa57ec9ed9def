namespace CoreAds.Platforms.Desktop;

/// <summary>Gives the answers of a plugin as plugins do: on another thread, and in their order.</summary>
internal sealed class Answers
{
    private readonly Lock order = new();
    private readonly System.Collections.Concurrent.ConcurrentQueue<Action> waiting = [];

    public void Give(Action answer)
    {
        waiting.Enqueue(answer);
        Application.Workers.Run(GiveNext).ReportErrors(this);
    }

    private void GiveNext()
    {
        lock (order)
        {
            if (waiting.TryDequeue(out var next))
            {
                next();
            }
        }
    }
}
