/*
 * Hides a card at once, with no scale and no alpha, then after a wait sounds a cue and lets it
 * fade in and grow past its full size and back.
 */
using System.Collections;

namespace Korvelin.PurchaseComplete;

/// <summary>Lets a card jump into its place, with a sound.</summary>
internal static class DealtCard
{
    private const float GrowTime = 0.4f;

    /// <summary>The panel opens first.</summary>
    private const float FirstDelay = 0.25f;

    public static void Deal(SceneNode card, float delay)
    {
        card.Transform.LocalScale = default;
        var group = card.GetComponent<CanvasGroup>()!;
        group.Alpha = 0;
        ResumableSurrogate.StartResumable(Enter(card, group, FirstDelay + delay), group);
    }

    private static IEnumerator Enter(SceneNode card, CanvasGroup group, float delay)
    {
        yield return new WaitForSeconds(delay);
        AudioEvents.StarRoadCollect.Trigger(0.6f);
        group.FadeTo(1, GrowTime / 3);
        // The fade ends after 0.4 / 3, about 0.13 seconds, so the card is opaque while it still
        // grows.
        card.Transform.ScaleTo(1, GrowTime).WithEase(Ease.OutBack);
    }
}
