using System.Numerics;
using Korvelin.PromoSystem;

namespace Rackmoor.Scenes;

/// <summary>The chart of the offers, and above it their clock, their events and the colours of their states. It drives the real offers.</summary>
internal sealed class DebugNodeView : SceneComponent, IDrag, IScroll
{
    private const float PanelHeight = 214;
    private const float ScrollStep = 90;

    private readonly SceneNode chart = new("Chart", Place.Centre(0, 0));

    private DebugNodeView()
    {
    }

    /// <param name="simulation">The offers.</param>
    /// <param name="win">Lets the player win a level.</param>
    public static SceneNode Create(SimulationSystem simulation, Action win)
    {
        var view = new DebugNodeView();
        for (var i = 0; i < simulation.Names.Length; i++)
        {
            view.chart.Add(SimulationNode.Create(simulation.Names[i], new((i % 4 - 1.5f) * (SimulationNode.Width + 24), 200 - i / 4 * 160)));
        }

        // Several may join the same two offers.
        foreach (var links in simulation.Links.GroupBy(link => (link.Source, link.Target)))
        {
            foreach (var (i, link) in links.Index())
            {
                view.chart.Add(SimulationLinkBox.Create(link, (GetPlace(link.Source) + GetPlace(link.Target)) / 2 + new Vector2(i * 30, -76 - i * 30)));
            }
        }

        var clock = SimulationClock.Create();
        var restart = clock.GetComponent<SimulationClock>()!;
        return new("Simulation", Place.Fill())
        {
            new RawImage { Color = Color.Hex("#151A25") },
            view,
            view.chart,
            new SceneNode("Panel", Place.Top(PanelHeight))
            {
                new RawImage { Color = Color.Hex("#222A3A") },
                new SceneNode("Clock", Place.Fill(70, 0, 70, 14)) { clock },
                GameButton.Create("Reset", ButtonColor.Red, () => Reset(restart), Place.At(0, 1, 170, 46, 316, -66)),
                GameButton.Create("Win a level", ButtonColor.Green, win, Place.At(0, 1, 220, 46, 500, -66)),
                CreateEvents(simulation.KnownEvents),
                CreateLegend(),
            },
        };

        Vector2 GetPlace(string name) => view.chart.Children[Array.IndexOf(simulation.Names, name)].Rect.AnchoredPosition;
    }

    public void OnDrag(PointerEvent pointer) => Move(pointer.Movement / Node.GetComponentInParent<Canvas>()!.ScaleFactor);

    public void OnScroll(PointerEvent pointer) => Move(pointer.Scroll * -ScrollStep);

    private static void Reset(SimulationClock clock)
    {
        PromoSystem.Instance.ForgetAll();
        clock.Restart();
    }

    /// <summary>A click publishes the event.</summary>
    private static SceneNode CreateEvents(string[] events)
    {
        var row = new SceneNode("Events", Place.Fill(70, 10, 70, 122));
        for (var i = 0; i < events.Length; i++)
        {
            var name = events[i];
            var words = Shorten(name).Replace("NOT_ENOUGH_COINS_BUY", "TOO DEAR:").Replace('_', ' ');
            row.Add(GameButton.Create(words, ButtonColor.Blue, () => PromoManager.Publish(name), Place.At(0, 1, 280, 40, i % 5 * 292, -i / 5 * 44)));
        }

        return row;
    }

    private static string Shorten(string name)
    {
        var start = name.StartsWith("ON_", StringComparison.Ordinal) ? 3 : 0;
        return name.EndsWith("_EVENT", StringComparison.Ordinal) && name.Length > start + 6 ? name[start..^6] : name[start..];
    }

    private static SceneNode CreateLegend()
    {
        var legend = new SceneNode("Legend", Place.At(1, 1, 700, 40, -70, -70));
        var states = Enum.GetValues<OfferState>().Select(state => ($"{state}", SimulationNode.GetColor(state))).Append(("Interrupted", SimulationNode.GetColor(default, isInterrupted: true))).ToArray();
        for (var i = 0; i < states.Length; i++)
        {
            var (name, color) = states[i];
            legend.Add(new SceneNode("State", Place.At(0, 0.5f, 112, 34, i * 117))
            {
                new RawImage { Color = color, IsHitTarget = false },
                new SceneNode("Text", Place.Fill(4, 0, 4)) { new Label { Text = name, Style = new() { Size = 16, Color = Color.White }, MinSize = 9, IsHitTarget = false } },
            });
        }

        return legend;
    }

    private void Move(Vector2 by) => chart.Rect.AnchoredPosition += by;

    private sealed class SimulationLinkBox : SimulationBox
    {
        public static SceneNode Create(SimulationLink link, Vector2 place) =>
            Create(new SimulationLinkBox(), place, 260, Write(Head, $"{link.Source} > {link.Target}"), [.. link.MatchedEvents.Select(name => Write(Row, name))]);
    }
}
