/*
 * Composes the badge as a tree of nodes: a tile that takes the click, a glow, the offer's picture
 * with a looping shine, and a clock. The PromoSets passes the offer's values to the components
 * registered with it, and BadgeMoves animates the whole.
 */
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>How a deal looks at the map's edge: its picture on a tile, and how long it lasts.</summary>
internal static class DealBadgeLook
{
    private static readonly KVGradientSlicedImageColors Skin = new(Color.Hex("#C68BFF"), Color.Hex("#6A2BD0"));

    public static SceneNode Compose()
    {
        // The offer's configuration needs an action with the id "open"; without it a click only
        // logs an error.
        var (sets, picture, action) = (new PromoSets(), new SpriteAssetComponent(), new ActionComponent { actionId = "open" });
        sets.Fill("picture", nameof(AssetComponent.SetAssetName), picture);
        // The same instance is drawn by the tile and tinted by the button, so both must get this
        // one.
        var face = new KVGradientSlicedImage(new TileFace(), Skin);
        var press = new KVTintTransitionButton { Graphics = [face] };
        press.Clicked += action.ExecuteAction;
        return new("Deal", Place.Fill())
        {
            sets.Component,
            press,
            action,
            new ButtonBase(),
            BadgeMoves.CreateAnimator(),
            new SceneNode("Tile", Place.Top(112)) { face },
            new SceneNode("Light", Place.At(0.5f, 1, 130, 120, 0, 4)) { new Image { Picture = new SoftGlow(Color.Hex("#FFF0B8").WithAlpha(0.8f)), IsHitTarget = false } },
            new SceneNode("Picture", Place.At(0.5f, 1, 126, 126, 0, 12))
            {
                new KVShinyImage { IsHitTarget = false },
                picture,
                new KVShinyMaterialManipulator { animation = new() { ShouldLoop = true, LoopDelay = 5, RandomLoopDelay = 3 } },
            },
            CreateClock(),
        };
    }

    private static SceneNode CreateClock()
    {
        // The timer sits on the text but is handed the pill around it.
        var clock = new SceneNode("Time", Place.At(0.5f, 0, 112, 36, 0, 4)) { new Image { Picture = new CounterPill(), IsHitTarget = false } };
        clock.Add(new SceneNode("Text", Place.Fill(8, 0, 8)) { new Label { Style = TextStyles.Counter with { Size = 22, HasEvenDigits = true }, MinSize = 12 }, new PromoTimer { clock = clock } });
        return clock;
    }
}
