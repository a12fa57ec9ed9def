namespace Runa;

/// <summary>A clip or a mixer in the graph of a player.</summary>
public sealed class Playable
{
    private readonly Playable?[] inputs;
    private readonly float[] weights;

    internal Playable(TrackGraph graph, PlayableBehaviour? behaviour, int inputCount)
    {
        Graph = graph;
        Behaviour = behaviour;
        inputs = new Playable?[inputCount];
        weights = new float[inputCount];
    }

    public TrackGraph Graph { get; }

    public PlayableBehaviour? Behaviour { get; }

    /// <summary>Seconds since a clip's start, from 0 to its duration.</summary>
    public double Time { get; internal set; }

    public double Duration { get; internal set; }

    public int InputCount => inputs.Length;

    /// <summary>When the clip starts in the timeline.</summary>
    internal double Start { get; set; }

    internal bool IsPlaying { get; set; }

    public Playable GetInput(int index) => inputs[index] ?? throw new InvalidOperationException($"Nothing is connected to input {index}.");

    /// <summary>0 while the clip does not play; between 0 and 1 while it fades over into another.</summary>
    public float GetInputWeight(int index) => weights[index];

    internal void SetInput(int index, Playable input) => inputs[index] = input;

    internal void SetWeight(int index, float weight) => weights[index] = weight;
}
