/*
 * Shows one tooltip that is moved from card to card. ShowTooltip stops the routine that still runs
 * and starts Show, which fades out the old text, changes words and place while nothing is visible,
 * fades in, waits and fades out again. The group's alpha carries over from a stopped run to the
 * next.
 */
using System.Collections;
using Korvelin.Localization;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Tells for a moment what a thing is good for, above its card.</summary>
public sealed class GoodsTooltip : SceneComponent
{
    public float tooltipDuration = 0.15f;

    /// <summary>Seconds until it leaves by itself.</summary>
    public float tooltipIntervalDuration = 4;

    private readonly CanvasGroup group = new() { Alpha = 0, BlocksInput = false };
    /// <summary>
    /// The pivot is the middle of the lower edge, so the face rises from the point at which the
    /// tooltip is placed.
    /// </summary>
    private readonly SceneNode face = Tooltip.Create("", new RectTransform { SizeDelta = new(300, 76), Pivot = new(0.5f, 0) });
    private Routine? tooltipRoutine;

    public static SceneNode Create()
    {
        var tooltip = new GoodsTooltip();
        return new("Tooltip", Place.Centre(0, 0)) { tooltip, tooltip.group, tooltip.face };
    }

    /// <summary>Another one that is still there leaves first.</summary>
    public void ShowTooltip(SceneNode card, string product) => ResumableSurrogate.StopAndStart(ref tooltipRoutine, Show(card, product), this);

    private IEnumerator Show(SceneNode card, string product)
    {
        // Takes only as long as there is something left to fade: at alpha 0.4 it is 0.4 * 0.15 =
        // 0.06 s, and at 0 no time.
        yield return group.FadeTo(0, group.Alpha * tooltipDuration);
        face.GetComponentInChildren<Label>(includeInactive: true)!.Text = Describe(product);
        // Must come after the fade, or the old tooltip would be seen jumping. The point, 6 above
        // the card's upper edge, goes through world space because it is given in the card's own
        // coordinates.
        Transform.Position = card.Transform.ToWorld(new(0, card.Rect.Rect.Top + 6, 0));
        yield return group.FadeTo(1, tooltipDuration);
        yield return new WaitForSeconds(tooltipIntervalDuration);
        yield return group.FadeTo(0, tooltipDuration);
    }

    /// <summary>A cue has its own words, and all else a name.</summary>
    private static string Describe(string product) => product switch
    {
        ProductIds.Undo => LocalizationKeys.PURCHASE_POPUP_UNDO_DESCRIPTION.Localize(),
        ProductIds.AimBoost => LocalizationKeys.PURCHASE_POPUP_AIMBOOST_DESCRIPTION.Localize(),
        ProductIds.Reposition => LocalizationKeys.PURCHASE_POPUP_REPOSITION_DESCRIPTION.Localize(),
        ProductIds.ExtraShots => LocalizationKeys.PROMO_EXTRA_SHOTS_DESCRIPTION.Localize(),
        ProductIds.InfiniteLives => LocalizationKeys.PROMO_INFINITE_LIVES_DESCRIPTION.Localize(),
        _ => PromoManager.ProductInfoDelegate.GetProductDescription(product, null),
    };
}
