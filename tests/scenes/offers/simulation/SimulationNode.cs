/*
 * Shows one offer as a box whose colour and rows are refreshed on each update. Create looks the
 * offer up once to count its triggers, and hands the same labels to the box and to the component
 * that rewrites them. Only the name is kept, and the offer is looked up again each time, because
 * another may have taken its place.
 */
using System.Numerics;
using Korvelin.PromoSystem;

namespace Rackmoor.Scenes;

/// <summary>An offer in the chart: its colour tells its state, and each row when a trigger is due.</summary>
internal sealed class SimulationNode : SimulationBox
{
    public const float Width = 360;

    private readonly string offer;
    private readonly Label[] rows;

    private SimulationNode(string offer, int triggers) => (this.offer, rows) = (offer, [.. Enumerable.Range(0, triggers).Select(_ => Write(Row))]);

    public static SceneNode Create(string offer, Vector2 place)
    {
        // The offer must exist at this moment. The number of rows is settled here and doesn't
        // change later.
        var node = new SimulationNode(offer, SimulationSystem.Find(offer)!.Triggers.Count());
        return Create(node, place, Width, Write(Head, offer), node.rows);
    }

    /// <summary>
    /// An interruption outweighs the state: even an active offer is then shown in #2C8C99.
    /// </summary>
    public static Color GetColor(OfferState state, bool isInterrupted = false) => Color.Hex(isInterrupted ? "#2C8C99" : state switch
    {
        OfferState.NotStarted => "#5B6478",
        OfferState.WaitStartTrigger => "#9A7B16",
        OfferState.Active => "#2E8B45",
        OfferState.WaitWakeUpTrigger => "#B0641C",
        _ => "#A03344",
    });

    protected override void OnUpdate()
    {
        // While there is no such offer, the box keeps its last colour and words.
        if (SimulationSystem.Find(offer) is not { } now)
        {
            return;
        }

        GetComponent<RawImage>()!.Color = GetColor(now.OfferState, now.IsInterrupted).WithAlpha(now.IsEnabled ? 1 : 0.4f);
        // Zip stops at the shorter side: with three rows and two triggers, the third row keeps its
        // text.
        foreach (var (row, (name, trigger)) in rows.Zip(now.Triggers))
        {
            // A negative time means that no activation is due, and is shown as a dash.
            row.Text = trigger is TriggerOnEvent events
                ? $"{name} (events: {events.Count} | activations: {trigger.NumActivations})"
                : $"{name} (time: {(trigger.TimeOfNextActivation >= 0 ? $"{WallClock.ToDate(trigger.TimeOfNextActivation):yyyy-MM-dd HH:mm}" : "-")})";
        }
    }
}
