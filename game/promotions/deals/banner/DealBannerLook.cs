/*
 * Composes the banner from a red ribbon with a looping shine, a label that the offer fills, and a
 * gift that juts out over the left end.
 */
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>How the ribbon is composed that leads to a deal in the shop.</summary>
internal static class DealBannerLook
{
    public static SceneNode Compose()
    {
        // The id "shop" must exist in the offer's configuration, or the component logs an error
        // when it refreshes.
        var (sets, action) = (new PromoSets(), new ActionComponent { actionId = "shop" });
        var label = new Label { Style = TextStyles.OnRibbon(RibbonBand.Red.Color, 21) with { HasCapitals = false }, MinSize = 12 };
        var shine = new KVShinyImage { Picture = new DealRibbon(RibbonBand.Red.Color) };
        return new("Banner", Place.Fill())
        {
            sets.Component,
            shine,
            new KVShinyMaterialManipulator { graphics = [shine], animation = new() { ShouldLoop = true, LoopDelay = 6, RandomLoopDelay = 4 } },
            action,
            sets.Words("label", label, Place.Fill(40, 0, 16)),
            new SceneNode("Gift", Place.At(0, 0.5f, 48, 48, -11, 2)) { new Image { Picture = Icons.Gift, IsHitTarget = false } },
        };
    }
}
