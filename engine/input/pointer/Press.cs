using System.Numerics;

namespace Runa;

/// <summary>One button of the pointer, from the press over a possible drag to the release.</summary>
internal sealed class Press(int button)
{
    /// <summary>Two clicks within this many seconds are a double click.</summary>
    private const double DoubleClickTime = 0.3;

    private readonly PointerEvent pointer = new(button);
    private SceneNode? downHandler;
    private SceneNode? clickHandler;
    private SceneNode? dragHandler;
    private SceneNode? lastClicked;
    private double lastClickTime = double.NegativeInfinity;

    public PointerEvent Pointer => pointer;

    public bool IsHeld { get; private set; }

    public void Begin(Vector2 position, PointerHit? hit)
    {
        Cancel();
        IsHeld = true;
        pointer.IsCancelled = false;
        pointer.Position = pointer.PressPosition = position;
        pointer.Movement = default;
        pointer.Hit = pointer.PressHit = hit?.Node;
        pointer.PressCamera = hit?.Camera;
        clickHandler = PointerDelivery.FindHandler<IPointerClick>(pointer.PressHit);
        dragHandler = PointerDelivery.FindHandler<IDrag>(pointer.PressHit);
        downHandler = PointerDelivery.FindHandler<IPointerDown>(pointer.PressHit);
        var isQuick = clickHandler == lastClicked && Application.Time.RealNow - lastClickTime <= DoubleClickTime;
        pointer.Clicks = isQuick ? pointer.Clicks + 1 : 1;
        PointerDelivery.Tell<IPointerDown>(downHandler, pointer, static (handler, e) => handler.OnPointerDown(e));
        PointerDelivery.Tell<IPotentialDrag>(dragHandler, pointer, static (handler, e) => handler.OnInitializePotentialDrag(e));
    }

    /// <summary>The pointer is here now. A held button drags once it has moved far enough.</summary>
    public void MoveTo(Vector2 position, PointerHit? hit, float dragThreshold)
    {
        pointer.Movement = position - pointer.Position;
        pointer.Position = position;
        pointer.Hit = hit?.Node;
        if (!IsHeld || pointer.Movement == Vector2.Zero)
        {
            return;
        }

        if (!pointer.IsDragging && dragHandler.Exists() && Vector2.Distance(position, pointer.PressPosition) >= dragThreshold)
        {
            BeginDrag();
        }

        if (pointer.IsDragging)
        {
            PointerDelivery.Tell<IDrag>(dragHandler, pointer, static (handler, e) => handler.OnDrag(e));
        }
    }

    public void Release()
    {
        if (!IsHeld)
        {
            return;
        }

        // A handler may look at the pointer's state, or cancel the press: settle it first.
        var clicked = clickHandler.Exists() && PointerDelivery.FindHandler<IPointerClick>(pointer.Hit) == clickHandler ? clickHandler : null;
        End();
        if (clicked is not null)
        {
            lastClicked = clicked;
            lastClickTime = Application.Time.RealNow;
            PointerDelivery.Tell<IPointerClick>(clicked, pointer, static (handler, e) => handler.OnPointerClick(e));
        }
    }

    /// <summary>Lets go without a click.</summary>
    public void Cancel()
    {
        if (IsHeld)
        {
            pointer.IsCancelled = true;
            End();
        }
    }

    /// <summary>What was pressed may have gone: when it comes back, the press is not meant for it.</summary>
    public void ForgetGone()
    {
        if (IsGone(clickHandler))
        {
            clickHandler = null;
        }

        if (IsGone(dragHandler))
        {
            dragHandler = null;
            pointer.IsDragging = false;
        }
    }

    /// <summary>What lies below this object stands for something else now: a press on it must not click that.</summary>
    public void ForgetClick(SceneNode below)
    {
        if (clickHandler?.IsWithin(below) ?? false)
        {
            clickHandler = null;
            LetGo();
        }
    }

    private static bool IsGone(SceneNode? node) => node is not null && !(node.Exists() && node.IsActiveInScene);

    private void BeginDrag()
    {
        pointer.IsDragging = true;
        clickHandler = null;
        PointerDelivery.Tell<IBeginDrag>(dragHandler, pointer, static (handler, e) => handler.OnBeginDrag(e));
        if (downHandler != dragHandler)
        {
            LetGo();
        }
    }

    private void End()
    {
        IsHeld = false;
        clickHandler = null;
        LetGo();
        if (pointer.IsDragging)
        {
            pointer.IsDragging = false;
            PointerDelivery.Tell<IEndDrag>(dragHandler, pointer, static (handler, e) => handler.OnEndDrag(e));
        }

        dragHandler = null;
    }

    private void LetGo()
    {
        var handler = downHandler;
        downHandler = null;
        PointerDelivery.Tell<IPointerUp>(handler, pointer, static (up, e) => up.OnPointerUp(e));
    }
}
