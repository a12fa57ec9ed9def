/*
 * Turns the simulation's callbacks into three parallel lists, where one index stands for the same
 * event in Events, Times and Forces. Creating the log sets it as the table's listener, so it must
 * be made before the steps it should record. Each callback passes through Note, which keeps the
 * lists equally long.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Match;

/// <summary>Writes down what happens on a simulated table.</summary>
internal sealed class SimulationLog : ISimulationListener
{
    private readonly TableSimulation table;

    public SimulationLog(TableSimulation table)
    {
        this.table = table;
        table.Listener = this;
    }

    public List<string> Events { get; } = [];

    public List<long> Times { get; } = [];

    public List<float> Forces { get; } = [];

    public void OnBallsHit(int ballA, int ballB, float force) => Note($"{ballA} hits {ballB}", force);

    public void OnCushionHit(int ball, LineSegment segment, float force) => Note($"{ball} at cushion", force);

    public void OnCornerHit(int ball, Vector2 corner, float force) => Note($"{ball} at corner", force);

    public void OnBallCaught(int ball, Pocket pocket, float force) => Note($"{ball} caught", force);

    /// <summary>
    /// No force belongs to this event, so 0 fills its place in Forces.
    /// </summary>
    public void OnBallGone(int ball) => Note($"{ball} gone", 0);

    private void Note(string what, float force)
    {
        Events.Add(what);
        Times.Add(table.Now);
        Forces.Add(force);
    }
}
