/*
 * Moves a control between its parent's place and a hidden mark while fading it. SetVisible records
 * the new state and its target, then Slide starts both tweens and a routine, Arrive, that makes
 * sure of the final position. OnAnchorChange swaps the parent and the mark without animation. The
 * subclasses' hooks hang on the start and the end of the slide.
 */
using System.Collections;
using System.Numerics;

namespace Korvelin.Rackmoor.InGame;

/// <summary>A control at an edge of the screen. It slides in when a shot can be played, and out while the balls roll.</summary>
public abstract class AnchorableController : SceneComponent
{
    public Ease animateInEase = Ease.OutBack;
    public Ease animateOutEase = Ease.InBack;
    public float inAnimationDuration = 0.3f;
    public float outAnimationDuration = 0.3f;
    public required CanvasGroup canvasGroup;

    /// <summary>Marks where the control lies while it is hidden.</summary>
    public RectTransform? hidePositionRectTransform;

    /// <summary>
    /// Bars only showing: a control that is already visible stays so, and hiding still works.
    /// </summary>
    private bool canBecomeVisible = true;
    private Vector2 currentTargetPosition;
    private Tween<Vector2>? slide;
    private Tween<float>? fade;
    private Routine? placement;

    /// <summary>
    /// Changes as soon as a slide is ordered, not when it ends. It starts out true, so a first call
    /// to show does nothing.
    /// </summary>
    public bool IsVisible { get; private set; } = true;

    public bool IsAnimating => slide.IsValid();

    /// <summary>
    /// Zero is the control's own anchor in its parent; without a mark, the hidden position is the
    /// same and only the fade tells them apart.
    /// </summary>
    private Vector2 TargetPosition => IsVisible ? Vector2.Zero : hidePositionRectTransform?.AnchoredPosition ?? Vector2.Zero;

    public void SetCanBecomeVisible(bool value) => canBecomeVisible = value;

    /// <summary>Hangs the control into another place, at once.</summary>
    public void OnAnchorChange(RectTransform parent, RectTransform hiddenPosition)
    {
        // A slide still running aims at a position in the old parent and would go on moving the
        // control in the new one.
        slide?.Complete();
        hidePositionRectTransform = hiddenPosition;
        Node.SetParent(parent.Node, keepWorldPlace: false);
        Node.Rect.AnchoredPosition = currentTargetPosition = TargetPosition;
        // Turn and scale come from the parent alone, so a place at -90 degrees and 0.64 passes on
        // just that.
        Node.Rect.LocalAngle = 0;
        Node.Rect.LocalScale = Vector3.One;
    }

    public virtual void SetVisible(bool visible, bool instant)
    {
        if (visible == IsVisible || (visible && !canBecomeVisible))
        {
            return;
        }

        IsVisible = visible;
        currentTargetPosition = TargetPosition;
        // A slide already on its way to the same target is left to finish.
        if (!slide.IsTweeningTo(currentTargetPosition))
        {
            Slide(visible ? inAnimationDuration : outAnimationDuration, instant);
        }
    }

    protected virtual void OnWillBecomeHidden()
    {
    }

    protected virtual void OnWillBecomeVisible()
    {
    }

    protected virtual void OnHiddenAnimationFinished()
    {
    }

    protected virtual void OnVisibleAnimationFinished()
    {
    }

    protected override void OnDestroy()
    {
        ResumableSurrogate.StopAndClear(ref placement);
        slide?.Kill();
        fade?.Kill();
    }

    private void Slide(float duration, bool instant)
    {
        // Both old tweens must go first, or they would pull against the new ones.
        slide?.Kill();
        fade?.Kill();
        slide = Node.Rect.AnchoredMoveTo(currentTargetPosition, duration);
        slide = IsVisible
            ? slide.WithEase(animateInEase).OnStart(OnWillBecomeVisible).Then(OnVisibleAnimationFinished)
            : slide.WithEase(animateOutEase).OnStart(OnWillBecomeHidden).Then(OnHiddenAnimationFinished);
        fade = canvasGroup.FadeTo(IsVisible ? 1 : 0, duration);
        // Replaces the routine of the slide before, which would otherwise cut this one short.
        ResumableSurrogate.StopAndStart(ref placement, Arrive(instant ? 0 : duration), this);
        if (instant)
        {
            slide.Complete();
            fade.Complete();
        }
    }

    /// <summary>The control ends where it should, also when something else has ended its slide.</summary>
    private IEnumerator Arrive(float seconds)
    {
        if (seconds > 0)
        {
            yield return new WaitForSeconds(seconds);
        }

        slide?.Complete();
        Node.Rect.AnchoredPosition = currentTargetPosition;
    }
}
