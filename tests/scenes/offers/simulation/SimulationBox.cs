/*
 * Builds a box of the chart from a title and a column of rows, and moves it under the mouse.
 * Create puts the given component into a new node together with the background and the labels, so
 * a subclass brings the behaviour and keeps its own hold on the labels it means to rewrite.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>A box of the chart. The mouse moves it.</summary>
internal class SimulationBox : SceneComponent, IDrag
{
    public const float TriggerHeight = 26;

    private const float TopMargin = 34;

    protected static readonly TextStyle Head = new() { Size = 20, Color = Color.White };
    protected static readonly TextStyle Row = new() { Size = 16, Color = Color.Hex("#DCE4F5") };

    /// <summary>
    /// Divided by the canvas scale so that the box keeps up with the mouse: at a scale of 2, a
    /// movement of 10 shifts it by 5. A Canvas must stand above the node.
    /// </summary>
    public virtual void OnDrag(PointerEvent pointer) => Node.Rect.AnchoredPosition += pointer.Movement / Node.GetComponentInParent<Canvas>()!.ScaleFactor;

    /// <param name="box">Its component.</param>
    /// <param name="place">Of its upper edge.</param>
    /// <param name="width">So much room its words take.</param>
    /// <param name="head">Its title.</param>
    /// <param name="rows">What stands below.</param>
    public static SceneNode Create(SimulationBox box, Vector2 place, float width, Label head, IReadOnlyList<Label> rows)
    {
        // Three rows make it 34 + 26 * 3 + 6 = 118 high. The pivot lies on the upper edge, so more
        // rows lengthen it downwards only.
        var node = new SceneNode("Box", new RectTransform { SizeDelta = new(width, TopMargin + TriggerHeight * rows.Count + 6), Pivot = new(0.5f, 1), AnchoredPosition = place })
        {
            new RawImage { Color = Color.Hex("#39445C") },
            box,
            new SceneNode("Head", Place.Top(TopMargin)) { new SceneNode("Text", Place.Fill(10, 0, 10)) { head } },
        };
        for (var i = 0; i < rows.Count; i++)
        {
            // Rows follow the title without gaps: the third one (i = 2) begins at -34 - 52 = -86.
            node.Add(new SceneNode("Row", Place.Top(TriggerHeight, -TopMargin - TriggerHeight * i)) { new SceneNode("Text", Place.Fill(10, 0, 10)) { rows[i] } });
        }

        return node;
    }

    /// <summary>
    /// Markup is off so that names with special signs are shown as they are written.
    /// </summary>
    protected static Label Write(TextStyle style, string text = "") => new() { Text = text, Style = style, Align = TextAlign.Left, HasMarkup = false, MinSize = 10, IsHitTarget = false };
}
