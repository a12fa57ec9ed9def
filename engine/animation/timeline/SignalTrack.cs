/*
 * Raises named signals on the bound receiver as frames pass their times. The signals also set the
 * track's end and its stops, so a long frame is split at each of them.
 */
namespace Runa;

/// <summary>Calls by name what a <see cref="SignalReceiver"/> holds, each at its second.</summary>
public sealed class SignalTrack(string name) : TimelineTrack(name)
{
    private readonly List<(double Time, string Signal)> signals = [];

    protected internal override double End => signals.Count == 0 ? 0 : signals.Max(signal => signal.Time);

    protected internal override IEnumerable<double> Stops => signals.Select(signal => signal.Time);

    public void Add(double time, string signal) => signals.Add((time, signal));

    /// <summary>
    /// The mixer reads the track's own list, not a copy, but a graph takes its stops and duration
    /// when it is built.
    /// </summary>
    protected internal override Playable CreateTrackMixer(TrackGraph graph, SceneNode owner, int inputCount) => graph.Create(new Mixer(signals));

    private sealed class Mixer(List<(double Time, string Signal)> signals) : PlayableBehaviour
    {
        public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
        {
            if (playerData is not EventReceiver receiver)
            {
                return;
            }

            foreach (var (time, signal) in signals)
            {
                // A frame from 1.9 to 2 covers a signal at 2, the next one from 2 does not.
                if (info.Covers(time))
                {
                    receiver.Raise(signal);
                }
            }
        }
    }
}
