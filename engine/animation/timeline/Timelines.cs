namespace Runa;

/// <summary>The timelines that play. They run after all animation states, whose objects they may take over.</summary>
internal sealed class Timelines
{
    private readonly List<TrackPlayer> playing = [];

    public void Add(TrackPlayer player)
    {
        if (!playing.Contains(player))
        {
            playing.Add(player);
        }
    }

    public void Advance()
    {
        for (int i = 0, count = playing.Count; i < count; i++)
        {
            if (playing[i].IsPlaying)
            {
                Guard.Run(playing[i], static player => player.Advance(Application.Time.DeltaTime));
            }
        }

        playing.RemoveAll(static player => !player.IsPlaying);
    }
}
