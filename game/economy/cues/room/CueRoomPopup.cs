/*
 * Joins a scrolling list of cues, a row of category tabs and a rental offered at the left into one
 * popup. Compose builds the nodes; OnWake has to tie them together before the list's start reports
 * the rental and then that its cards are placed. After that the list tells the tabs which group is
 * in view, and a chosen tab makes the list scroll. The rental's card lies outside the list, so the
 * popup refreshes it itself.
 */
using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Where the player looks at his cues, takes one, marks those that he likes best, and rents others.</summary>
public sealed class CueRoomPopup : Popup
{
    /// <summary>What a rental that is offered apart takes of the room.</summary>
    private const float OfferWidth = 306;

    /// <summary>Of a card in the list.</summary>
    internal static readonly Vector2 CardSize = new(CueRoomRCYListAdapter.CueSize, 602);

    internal static readonly Vector2 OfferSize = new(264, 676);

    private static readonly Vector2 PanelSize = new(1530, 798);

    private readonly SceneNode stickyRentalCue = CueUIFrame.Create(Place.At(0, 0, OfferSize.X, OfferSize.Y, 24, 36), isOffer: true);
    private readonly SceneNode stickyRentalCueSeparator = new("Divider", Place.At(0, 0.5f, 3, 660, OfferWidth, -8)) { new Image { Picture = new Groove(Color.Hex("#8FB2E3")) } };
    private readonly CueRoomRCYListAdapter cueRoomRcyListAdapter = new();
    /// <summary>
    /// A tab's index is its place in InDisplayOrder, and the list takes it as the index of a group,
    /// so both must keep the same order.
    /// </summary>
    private readonly SceneNode categoryTabs = Choice.Create(Place.Top(54, -44), [.. CueCategoryExtensions.InDisplayOrder.Select(category => category.GetLocalizedKey())]);

    /// <summary>The cards stand in their places.</summary>
    public bool IsInitialized { get; private set; }

    private Choice Tabs => categoryTabs.GetComponent<Choice>()!;

    public static SceneNode Compose()
    {
        var popup = new CueRoomPopup();
        popup.stickyRentalCue.Add(new UIMark(UITag.CueToRent));
        popup.stickyRentalCue.GetComponent<CueUIFrame>()!.cueVisualStatistics!.Node.Add(new UIMark(UITag.CueRatings));
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.CUE_ROOM_TITLE, popup.ClosePopup, Place.Centre(PanelSize.X, PanelSize.Y, 0, -18),
            new SceneNode("Cues", Place.Fill(0, 0, 0, 100)) { new RectMask(), popup.cueRoomRcyListAdapter },
            popup.stickyRentalCueSeparator,
            popup.stickyRentalCue,
            popup.categoryTabs));
    }

    protected override void OnWake()
    {
        base.OnWake();
        cueRoomRcyListAdapter.OnStickyRentalCueInitialized += SetupStickyRentalCue;
        cueRoomRcyListAdapter.OnVisibleCategoryIndexChanged += Tabs.Show;
        cueRoomRcyListAdapter.OnCueRoomInitialized += OnCueRoomInitialized;
        Tabs.Changed += OnTabChosen;
        // CuesService is shared and can outlive the popup, so this handler is taken off again at
        // the end; the list and the tabs are the popup's own.
        CuesService.Instance.OnCueInUseChangedEvent += OnCueInUseChanged;
        AtEnd(() => CuesService.Instance.OnCueInUseChangedEvent -= OnCueInUseChanged);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        CuesService.Instance.UnloadAllCueSprites();
    }

    private void OnCueRoomInitialized()
    {
        // Only cards in sight are searched, so a first locked cue further along gets no mark.
        cueRoomRcyListAdapter.FindFirstLocked()?.Add(new UIMark(UITag.LockedCue));
        CuesService.Instance.onEnteredCueRoom.Trigger();
        IsInitialized = true;
    }

    private void SetupStickyRentalCue(CueData? cue)
    {
        stickyRentalCue.IsActive = stickyRentalCueSeparator.IsActive = cue is not null;
        stickyRentalCue.GetComponent<CueUIFrame>()!.SetData(cue);
        // With an offer the list starts at 306 and the tabs at 330; without one they move back to
        // 0 and 24.
        var left = cue is null ? 0 : OfferWidth;
        cueRoomRcyListAdapter.Node.Rect.OffsetMin = new(left, 0);
        categoryTabs.Rect.OffsetMin = new(left + 24, categoryTabs.Rect.OffsetMin.Y);
        categoryTabs.Rect.OffsetMax = new(-46, categoryTabs.Rect.OffsetMax.Y);
    }

    private void OnTabChosen(int index)
    {
        // The tabs stay locked until the list calls back, on arrival or when the player takes hold
        // of it; a scroll that never did so would leave them locked.
        SetTabsInteractable(false);
        cueRoomRcyListAdapter.ScrollToCategory(index, () => SetTabsInteractable(true));
    }

    private void SetTabsInteractable(bool interactable)
    {
        foreach (var tab in Tabs.Toggles)
        {
            tab.Interactable = interactable;
        }
    }

    private void OnCueInUseChanged(CueData cue) => stickyRentalCue.GetComponent<CueUIFrame>()!.UpdateState();
}
