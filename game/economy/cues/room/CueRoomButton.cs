/*
 * Builds the map's button as one node: its click enters the cue room's state, and its look is a
 * tile with an icon and a name. The node also carries CueRoomPictures, which paints the room's
 * first cards ahead, so taking that component out would make the room open more slowly.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Leads from the map to the cue room.</summary>
public static class CueRoomButton
{
    public static SceneNode Create(RectTransform place)
    {
        var frame = new KVGradientSlicedImage(new TileFace(), TileFace.Blue);
        // The same frame object is added to the tree below, so the tint falls on the tile that is
        // seen.
        var press = new KVTintTransitionButton { Graphics = [frame] };
        press.Clicked += StateIdentifier.CueRoomState.Enter;
        return new("Cue room", place)
        {
            new UIMark(UITag.CueRoomEntry),
            new HighlightableObject(),
            press,
            new ButtonBase(),
            new CueRoomPictures(),
            new SceneNode("Frame", Place.Fill()) { frame },
            new SceneNode("Icon", Place.Centre(92, 92, 0, 18)) { new Image { Picture = Icons.Cues, IsHitTarget = false } },
            new SceneNode("Name", Place.At(0.5f, 0, 120, 28, 0, 14))
            {
                new Image { Picture = new CounterPill(), IsHitTarget = false },
                new SceneNode("Text", Place.Fill(10, 0, 10)) { new Label { Style = TextStyles.Counter with { Size = 22 }, MinSize = 12 }, new GTX_LocalizedKey(LocalizationKeys.CUESROOM_MAINMENU_BUTTON_TITLE) },
            },
        };
    }
}
