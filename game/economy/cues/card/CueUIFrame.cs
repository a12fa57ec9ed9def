using System.Numerics;

namespace Rackmoor;

/// <summary>A card that also says what the player can do with the cue.</summary>
public sealed class CueUIFrame : BaseCueUIFrame, IPointerClick
{
    /// <summary>For what can be done.</summary>
    private const float Foot = 110;

    private static readonly Color Dusk = Color.Hex("#AEB6D4");

    public float lockedOpacity = 0.6f;

    private readonly SceneNode frameUnlocked;
    private readonly SceneNode frameLocked = CreateFrame(CueCardFrame.Locked, Foot);
    private readonly SceneNode cueInUseHighlight = CreateFrame(CueCardFrame.Gold, Foot);
    private readonly SceneNode lockImage = new("Lock", Place.At(0, 1, 66, 66, 12, -12)) { new Image { Picture = Icons.Padlock, IsHitTarget = false } };
    private readonly SceneNode favorite = FavoriteToggle.Create(Place.At(0, 1, 60, 60, 12, -12));
    private readonly CueStatusGUI[] cueStatusGUIs =
    [
        new CueAvailableGUI(), new CueInUseGUI(), new CueLockedByLevelGUI(), new CueLockedByStarsGUI(), new CueClaimableGUI(), new CueRentableGUI(),
    ];

    private CueUIFrame(bool isOffer)
    {
        isLarge = isOffer;
        frameUnlocked = CreateFrame(ChooseFace(isOffer), Foot);
    }

    public Toggle FavouriteToggle => favorite.GetComponent<Toggle>()!;

    private static CuesService Cues => CuesService.Instance;

    /// <param name="place">Where it lies.</param>
    /// <param name="isOffer">It stands out from the others.</param>
    public static SceneNode Create(RectTransform place, bool isOffer = false)
    {
        var card = new CueUIFrame(isOffer);
        var node = card.Compose(place, Foot, card.frameUnlocked, card.frameLocked, card.cueInUseHighlight);
        node.Add([.. card.cueStatusGUIs.Select(state => state.Compose(Place.Bottom(Foot + 20, CueCardFrame.Border)))]);
        node.Add([card.lockImage, card.favorite]);
        return node;
    }

    /// <summary>What takes longest to paint, each with its size.</summary>
    internal static (Picture Picture, Vector2 Size)[] GetPictures(CueData cue, Vector2 card, bool isOffer)
    {
        var stage = card - new Vector2(2 * CueCardFrame.Border, CueCardFrame.Border + PaperHeight + Foot);
        var face = cue.IsInUse ? CueCardFrame.Gold : cue.IsLocked ? CueCardFrame.Locked : ChooseFace(isOffer);
        return [(CreatePicture(cue, isOffer), stage), (CreateStage(cue, isOffer), stage), (face with { PaperHeight = PaperHeight + Foot }, card)];
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == InputEvent.LeftButton && Data is { IsLocked: true } cue)
        {
            AudioEvents.Button.Trigger(1);
            Array.Find(cueStatusGUIs, panel => panel.CueState == cue.State)?.PointOut();
        }
    }

    public override void SetData(CueData? cue)
    {
        base.SetData(cue);
        UpdateState();
    }

    /// <summary>What the player can do with the cue may have changed.</summary>
    public void UpdateState()
    {
        if (Data is not { } cue)
        {
            return;
        }

        var state = cue.State;
        foreach (var panel in cueStatusGUIs)
        {
            panel.Node.IsActive = panel.CueState == state;
            if (panel.CueState == state)
            {
                panel.SetData(cue);
            }
        }

        var isLocked = cue.IsLocked;
        cueInUseHighlight.IsActive = cue.IsInUse;
        frameLocked.IsActive = lockImage.IsActive = isLocked;
        frameUnlocked.IsActive = !isLocked;
        stageImage!.Color = cueImage!.Color = isLocked ? Dusk : Color.White;
        Node.FindChild("Content")!.GetComponent<CanvasGroup>()!.Alpha = isLocked ? lockedOpacity : 1;
        UpdateFavourite();
    }

    protected override void OnWake()
    {
        FavouriteToggle.Changed += OnFavoriteToggled;
        Cues.OnCueFavoriteChangedEvent += OnCueFavoriteChanged;
        AtEnd(() => Cues.OnCueFavoriteChangedEvent -= OnCueFavoriteChanged);
    }

    private static CueCardFrame ChooseFace(bool isOffer) => isOffer ? CueCardFrame.Orange : CueCardFrame.Blue;

    private void OnFavoriteToggled(bool isOn)
    {
        if (Data is not { } cue)
        {
            return;
        }

        if (isOn)
        {
            Cues.AddCueToFavorites(cue);
        }
        else
        {
            Cues.RemoveCueFromFavorites(cue);
        }
    }

    private void OnCueFavoriteChanged(CueData cue, bool isFavorite)
    {
        if (cue == Data)
        {
            UpdateFavourite();
        }
    }

    /// <summary>A cue that is out of reach has no heart.</summary>
    private void UpdateFavourite()
    {
        favorite.IsActive = Data!.IsInteractable;
        favorite.GetComponent<KVToggle>()!.SetIsOnWithoutNotify(Data.IsFavorite);
    }
}
