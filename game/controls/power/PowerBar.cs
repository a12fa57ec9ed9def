/*
 * Builds the node tree of the classic power bar and wires it for pulling. Create makes the knob
 * and the marks first, hands their rectangles to a CueFrame, and then hangs them under one node,
 * where PowerBarLook stretches the fill down to the knob and PowerBarGlow drives the light. Bar
 * and place come back as two separate trees of the same size, not yet hung anywhere.
 */
namespace Rackmoor;

/// <summary>How the classic power bar is composed: a knob in a groove.</summary>
public static class PowerBar
{
    /// <summary>
    /// 392, which leaves 31 beyond the groove at either end.
    /// </summary>
    public const float Length = GrooveLength + KnobSize;

    private const float Width = 90;
    private const float KnobSize = 62;
    private const float GrooveWidth = 46;
    private const float GrooveLength = 330;
    private const float Rim = 5;

    /// <summary>The shortest pull that counts, and a little to see.</summary>
    private const float CancelLength = 16;

    /// <returns>The bar, and what lies below it where it stands.</returns>
    public static (SceneNode Bar, SceneNode Place) Create(Cue cue)
    {
        // With y counted upwards from the middle, 134 puts the knob's upper edge at 165, level
        // with the groove's end. Full force mirrors it at -134, so the whole pull is 268 long.
        const float Rest = (GrooveLength - KnobSize) / 2;
        // The pictures are no hit targets, which leaves the presses on the bar to the area.
        var fill = new Image { Picture = new PowerFill(GrooveLength - 2 * Rim), IsHitTarget = false };
        var area = new NonDrawingGraphic();
        var group = new CanvasGroup();
        var knob = new SceneNode("Knob", Place.Centre(KnobSize, KnobSize, 0, Rest));
        var full = new SceneNode("Full force", Place.Centre(0, 0, 0, -Rest));
        // Covers 149 to 165, the topmost strip of the resting knob.
        var cancel = new SceneNode("Cancel area", Place.Centre(KnobSize, CancelLength, 0, Rest + KnobSize / 2 - CancelLength / 2));
        var grip = new SceneNode("Grip", Place.Centre(40, 40, 0, 3)) { new Image { Picture = Glyphs.Menu, IsHitTarget = false } };
        var cross = new SceneNode("Cross", Place.Centre(34, 34, 0, 3)) { new Image { Picture = Glyphs.Close, IsHitTarget = false } };
        knob.Add(new Image { Picture = new ButtonFace(ButtonColor.Orange, IsRound: true), IsHitTarget = false });
        knob.Add(grip);
        knob.Add(cross);
        var place = new SceneNode("Power bar's place", Place.Centre(Width, Length)) { new NonDrawingGraphic() };
        var frame = new CueFrame
        {
            background = fill,
            lightStartColor = new(0.8f, 0.8f, 0.8f),
            cueVisuals = knob.Rect,
            lowestCuePosition = full.Rect,
            cueInputCancelArea = cancel.Rect,
            gameCue = cue,
            collider = area,
            place = place,
            canvasGroup = group,
        };
        // The frame needs the place and the grip needs the frame, so the grip can only join now.
        place.Add(new EarlyGrip { bar = frame });
        var light = new Image { Picture = new PowerGlow(), Color = Color.Hex("#FFC62B"), IsHitTarget = false };
        var bar = new SceneNode("Power bar", Place.Centre(Width, Length))
        {
            frame,
            new PowerBarLook(frame, grip, cross),
            area,
            group,
            new UIMark(UITag.PowerBar),
            new SceneNode("Glow", Place.Centre(GrooveWidth, GrooveLength)) { light, new PowerBarGlow(light) },
            new SceneNode("Groove", Place.Centre(GrooveWidth, GrooveLength)) { new Image { Picture = new ProgressTrack(Color.Hex("#9CC0FF").WithAlpha(0.6f)), IsHitTarget = false } },
            new SceneNode("Fill", HangFromTop(GrooveWidth - 2 * Rim)) { fill },
            full,
            cancel,
            knob,
        };
        return (bar, place);
    }

    /// <summary>The fill's picture grows upwards: here it stands on its head.</summary>
    private static RectTransform HangFromTop(float width)
    {
        // The pivot sits at 160 and the flipped scale lets the height run downwards from there.
        // PowerBarLook makes it 160 + 134 = 294 at full force.
        var place = Place.Centre(width, 0, 0, GrooveLength / 2 - Rim);
        place.Pivot = new(0.5f, 0);
        place.LocalScale = new(1, -1, 1);
        return place;
    }
}
