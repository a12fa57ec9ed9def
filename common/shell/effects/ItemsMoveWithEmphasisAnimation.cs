using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Items that leave one place one after the other, pause on their way, and fly on to another: turns to the star bar, coins to
/// their counter. They fly in the space of this object, so that a larger window shows the same flight.
/// </summary>
public sealed class ItemsMoveWithEmphasisAnimation : SceneComponent
{
    /// <summary>One item.</summary>
    public Blueprint<ItemMoveWithEmphasis>? itemBlueprint;
    public float animationSpeedMultiplier = 1;
    public RectTransform? startPosition;

    /// <summary>Where they pause; without it an offset from the start says so.</summary>
    public RectTransform? midPosition;
    public RectTransform? endPosition;
    public Vector3 midPositionOffsetRelativeToStartPosition = Vector3.One;

    /// <summary>How far items may start, and pause, beside the place: half the size of an ellipse.</summary>
    public Vector2 startPositionRandomRadius;
    public Vector2 midPositionRandomRadius;

    /// <summary>From 0 to 1 over the seconds of each part of the way.</summary>
    public AnimationCurve firstPartMovementCurve = AnimationCurve.EaseInOut(0, 0, 0.4f, 1);
    public AnimationCurve secondPartMovementCurve = AnimationCurve.EaseInOut(0, 0, 0.5f, 1);

    /// <summary>Over the share of each part.</summary>
    public AnimationCurve firstPartOpacityCurve = AnimationCurve.Linear(0, 0, 1, 1);
    public AnimationCurve secondPartOpacityCurve = AnimationCurve.Linear(0, 1, 1, 1);
    public float delayBetweenItems = 0.1f;

    private ItemMoveWithEmphasis[] items = [];
    private Action? cachedOnAnimationFinished;
    private Action? cachedOnItemDeparture;
    private Action? cachedOnItemArrival;
    private Action? cachedOnCanceled;
    private int itemAnimationsCompleted;
    private bool animating;

    public Vector3 MidPositionOffsetRelativeToStartPosition
    {
        get => midPosition is null ? midPositionOffsetRelativeToStartPosition : PlaceOf(midPosition) - PlaceOf(startPosition!);
        set => midPositionOffsetRelativeToStartPosition = value;
    }

    /// <summary>Does nothing while items still fly. With wrong settings nothing flies, and it is finished at once.</summary>
    public void StartAnimation(int numberOfItems, Action? onFinished, Action? onItemDeparture = null, Action? onItemArrival = null, Action? onCanceled = null)
    {
        if (animating)
        {
            return;
        }

        if (!ValidateInputs(numberOfItems))
        {
            onFinished?.Invoke();
            return;
        }

        animating = true;
        cachedOnAnimationFinished = onFinished;
        cachedOnItemDeparture = onItemDeparture;
        cachedOnItemArrival = onItemArrival;
        cachedOnCanceled = onCanceled;
        itemAnimationsCompleted = 0;
        items = [.. Enumerable.Range(0, numberOfItems).Select(CreateItem)];
    }

    /// <summary>Takes away what still flies.</summary>
    public void StopAnimation(bool callOnFinished)
    {
        if (animating)
        {
            DestroyAllItems();
            if (callOnFinished)
            {
                cachedOnAnimationFinished?.Invoke();
            }
        }
    }

    public void OnCanceled() => cachedOnCanceled?.Invoke();

    protected override void OnDestroy() => OnCanceled();

    internal Vector3 PlaceOf(RectTransform mark) => Transform.ToLocal(mark.Position);

    private bool ValidateInputs(int numberOfItems) =>
        itemBlueprint is not null
        && startPosition is not null
        && endPosition is not null
        && numberOfItems > 0
        && midPositionRandomRadius is { X: > 0, Y: > 0 }
        && ValidateAnimationCurve(firstPartMovementCurve)
        && ValidateAnimationCurve(secondPartMovementCurve)
        && ValidateNormalizedAnimationCurve(firstPartOpacityCurve)
        && ValidateNormalizedAnimationCurve(secondPartOpacityCurve);

    private static bool ValidateAnimationCurve(AnimationCurve curve) => curve.Keys.Count == 2;

    private static bool ValidateNormalizedAnimationCurve(AnimationCurve curve) =>
        ValidateAnimationCurve(curve) && curve.Keys[0].Time.IsAbout(0) && curve.Keys[1].Time.IsAbout(1);

    private ItemMoveWithEmphasis CreateItem(int index)
    {
        var node = itemBlueprint!.Compose();
        var item = node.GetComponent<ItemMoveWithEmphasis>()!;
        item.ParentAnimation = this;
        item.Delay = index * delayBetweenItems;
        item.OnDeparture += OnItemDeparture;
        item.OnArrival += OnItemArrival;
        node.Enter(Node);
        return item;
    }

    private void OnItemDeparture() => cachedOnItemDeparture?.Invoke();

    private void OnItemArrival()
    {
        cachedOnItemArrival?.Invoke();
        itemAnimationsCompleted++;
        if (itemAnimationsCompleted == items.Length)
        {
            DestroyAllItems();
            cachedOnAnimationFinished?.Invoke();
        }
    }

    private void DestroyAllItems()
    {
        foreach (var item in items)
        {
            // Or it would fly on, and count, for the rest of the frame.
            item.Node.IsActive = false;
            item.Node.Destroy();
        }

        animating = false;
    }
}
