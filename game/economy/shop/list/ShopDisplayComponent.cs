namespace Korvelin.Shop;

/// <summary>
/// The shop's list: all sections one after the other. It shows the offers that the promotion engine gives it, each on the card
/// that the offer names.
/// </summary>
public sealed partial class ShopDisplayComponent : RecyclingList, IPromotionComponent
{
    public DisplayType[] displayTypes = [];

    /// <summary>Under its name is reported what the player has seen.</summary>
    public required DisplayType analyticsDisplayType;

    /// <summary>The most offers that it takes; below 0, any number.</summary>
    public int numberOfDisplays = -1;

    public TernaryBoolean sendAnalyticsEvents = TernaryBoolean.Yes;

    /// <summary>Holds for offers that leave it open.</summary>
    public TernaryBoolean keepInFocusIfDeactivatedWhileOnFocus = TernaryBoolean.Yes;

    /// <summary>Takes the room between a background's edge and its cards.</summary>
    public Blueprint backgroundPaddingObject = new("Room", () => new("", new RectTransform()));

    /// <summary>From the window's edge to the card that was asked for.</summary>
    private const float Margin = 22;

    private readonly Dictionary<DisplayType, SortedList<int, SegmentInformation>> segmentsInformation = [];
    private DisplayType? focusedDisplayTypeTab;
    private bool isJumping;

    /// <summary>Where the last jump ended. The section that was asked for counts until the list leaves this place.</summary>
    private float? jumpEnd;

    public ShopDisplayComponent() => Horizontal = true;

    /// <summary>Another section has come to the front.</summary>
    public event Action<DisplayType>? OnFocusedSectionChanged;

    /// <summary>A section has lost its last offer.</summary>
    public event Action<DisplayType>? OnSectionRemoved;

    /// <summary>The items of the list.</summary>
    public List<ShopModel> Data { get; } = [];

    /// <summary>On the card of which the player pressed a button last.</summary>
    public Offer? CurrentOffer { get; private set; }

    public DisplayType? DisplayTypeOfPressedOffer { get; private set; }

    private IEnumerable<SegmentBackground> Backgrounds => segmentsInformation.Values.SelectMany(segments => segments.Values).Select(segment => segment.SegmentBackground).OfType<SegmentBackground>();

    /// <summary>Goes to a section, to a segment of it or to an offer's card.</summary>
    /// <param name="displayType">Null for the first one.</param>
    /// <param name="segmentId">Counts the segments that are left.</param>
    /// <param name="offer">Only cards in rows are found.</param>
    /// <param name="skipAnimation">Jumps there at once.</param>
    /// <param name="duration">Of the way, in seconds.</param>
    public void RedirectToShopSection(DisplayType? displayType, int segmentId, Offer? offer, bool skipAnimation, float duration)
    {
        displayType ??= displayTypes[0];
        if (!segmentsInformation.TryGetValue(displayType, out var segments) || segments.Count == 0)
        {
            return;
        }

        var target = segments.Values[Math.Clamp(segmentId, 0, segments.Count - 1)].StartingIndex;
        if (offer is not null && Data.FindIndex(target, model => (model as HorizontalLayoutModel)?.Offer == offer) is >= 0 and var card)
        {
            target = card;
        }

        target += Data[target] is HorizontalLayoutBackgroundPaddingModel ? 1 : 0;
        var margin = Margin / Viewport.Rect.Width;

        // A section at the end may not reach the front: it counts all the same until the player scrolls himself.
        StopMovement();
        isJumping = true;
        if (skipAnimation)
        {
            JumpToItem(target, margin);
            EndJump();
        }
        else
        {
            ScrollToItem(target, duration, margin, done: EndJump);
        }

        Focus(displayType);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Application.Layouts.Rebuild(Node);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        PromoManager.RegisterDisplayComponent(this);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        PromoManager.UnregisterDisplayComponent(this);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Data.ForEach(model => model.UnloadAssets());
        CloseDisplay();
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        foreach (var background in Backgrounds)
        {
            background.Decorator.UpdatePosition();
        }
    }

    protected override void OnScrollPositionChanged()
    {
        base.OnScrollPositionChanged();
        CalculateCurrentSection();
    }

    private void EndJump()
    {
        isJumping = false;
        jumpEnd = InsetFromStart;
    }

    private void CalculateCurrentSection()
    {
        if (isJumping || Data.Count == 0 || FirstVisibleItem < 0 || (jumpEnd is { } end && Math.Abs(InsetFromStart - end) < 2))
        {
            return;
        }

        jumpEnd = null;

        // The last section may be too short to reach the front.
        var isAtEnd = InsetFromEnd > -1 && InsetFromStart < -1;
        Focus(Data[isAtEnd ? ^1 : FirstVisibleItem].DisplayType);
    }

    private void Focus(DisplayType displayType)
    {
        if (focusedDisplayTypeTab != displayType)
        {
            focusedDisplayTypeTab = displayType;
            OnFocusedSectionChanged?.Invoke(displayType);
        }
    }
}
