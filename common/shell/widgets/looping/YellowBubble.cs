/*
 * Runs a hint's entrance as a routine: it waits unseen, drops to its place while fading in, then
 * hovers without end. OnWake keeps the resting place, from which every move is reckoned. OnDisable
 * ends routine and tweens and returns the element there, so each enabling plays the entrance from
 * the start.
 */
using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>Lets a hint drop in from above, and hover.</summary>
public sealed class YellowBubble : SceneComponent
{
    /// <summary>Times are in seconds, ways in units.</summary>
    public float initialDelay = 0.3f;
    public float entranceDisplacement = 250;
    public float entranceDuration = 0.5f;
    public float yoyoDisplacement = 25;
    public float yoyoDuration = 2;

    private Vector2 place;

    private CanvasGroup Group => this.GetOrAddComponent<CanvasGroup>();

    protected override void OnWake() => place = Node.Rect.AnchoredPosition;

    protected override void OnEnable()
    {
        Group.Alpha = 0;
        StartRoutine(Enter());
    }

    protected override void OnDisable()
    {
        // The routine stops first, so that it cannot start another tween after Stop has ended the
        // running ones.
        StopAllRoutines();
        Stop();
    }

    private IEnumerator Enter()
    {
        yield return new WaitForSeconds(initialDelay);
        // The jump upwards is not seen, as the alpha is still 0.
        Node.Rect.AnchoredPosition = place with { Y = place.Y + entranceDisplacement };
        Node.Rect.AnchoredMoveToY(place.Y, entranceDuration).WithEase(Ease.OutQuad);
        // Fully visible halfway through the drop: after 0.25 of 0.5 seconds.
        Group.FadeTo(1, entranceDuration / 2);
        // The hover waits for the drop to end, as both drive the same Y.
        yield return new WaitForSeconds(entranceDuration);
        Node.Rect.AnchoredMoveToY(place.Y + yoyoDisplacement, yoyoDuration).WithEase(Ease.InOutSine).BackAndForth();
    }

    private void Stop()
    {
        Transform.KillTweens();
        Group.KillTweens();
        Node.Rect.AnchoredPosition = place;
    }
}
