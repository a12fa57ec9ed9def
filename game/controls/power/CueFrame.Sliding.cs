using System.Numerics;

namespace Rackmoor;

/// <summary>The bar lies where the player wants it, and leaves the screen while balls roll.</summary>
public sealed partial class CueFrame
{
    public float slideAnimationTime = 0.7f;
    public required Graphic collider;

    /// <summary>Where the bar stands when it is there.</summary>
    public required SceneNode place;
    public required CanvasGroup canvasGroup;

    private Vector2 visiblePosition;
    private Vector2 hiddenPosition;

    private static TurnVariables Turns => TurnVariables.Instance;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public void ShowFrame()
    {
        controls.canShowCueFrame.Value = true;
        ShowCueFrame(true, animated: true);
    }

    public void HideFrame(bool animated) => ShowCueFrame(false, animated);

    public void ShowCueFrame(bool show, bool animated)
    {
        if (!controls.canShowCueFrame.Value)
        {
            return;
        }

        // Nobody can take hold of it while it slides.
        collider.IsHitTarget = false;
        if (show)
        {
            Node.IsActive = true;
            InitializePosition();
            ColorBackground(0);
            canvasGroup.Alpha = 1;
        }

        cueVisuals.Node.IsActive = show;

        Node.Rect.KillTweens();
        var slide = Node.Rect.AnchoredMoveTo(show ? visiblePosition : hiddenPosition, slideAnimationTime).WithEase(Ease.InOutCirc)
            .Then(() => Arrive(show));
        if (!animated)
        {
            slide.Complete();
        }
    }

    /// <summary>Puts the bar beyond the edge of the screen at which the player wants it.</summary>
    public void InitializePosition()
    {
        var frame = PowerBarFrame.Get(Options);
        frame.Place(Node.Rect);
        frame.Place(place.Rect);
        visiblePosition = Node.Rect.AnchoredPosition;
        hiddenPosition = frame.GetHiddenPosition(Node.Rect, Node.GetComponentInParent<Canvas>()!.Root.Node.Rect.Rect.Size, GetSafeAreaStart());
        Node.Rect.AnchoredPosition = hiddenPosition;
    }

    public void UpdatePowerBarPosition()
    {
        InitializePosition();
        OnOngoingShot(Turns.ongoingShot.Value);
    }

    protected override void OnWake()
    {
        initialCueAnchoredPosition = cueVisuals.AnchoredPosition;
        InitializePosition();
        ColorBackground(0);
    }

    protected override void OnEnable()
    {
        place.IsActive = true;
        this.FollowChanges(Turns.ongoingShot, OnOngoingShot);
        Options.OnPowerBarPositionUpdatedEvent += UpdatePowerBarPosition;
        AtEnd(() => Options.OnPowerBarPositionUpdatedEvent -= UpdatePowerBarPosition);
        OnOngoingShot(Turns.ongoingShot.Value);
    }

    protected override void OnDisable()
    {
        place.IsActive = false;
    }

    protected override void OnDestroy() => LostControls.Report("Classic Controls");

    private void OnOngoingShot(bool isOngoing) => ShowCueFrame(!isOngoing, animated: true);

    private Vector2 GetSafeAreaStart() => Node.GetComponentInParent<SafeArea>() is { } safe ? safe.Node.Rect.AnchorMin : Vector2.Zero;

    private void Arrive(bool show)
    {
        if (show)
        {
            collider.IsHitTarget = true;
        }
        else
        {
            canvasGroup.Alpha = 0;
        }
    }
}
