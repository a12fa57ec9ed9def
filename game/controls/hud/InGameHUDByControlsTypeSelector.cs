/*
 * Moves the coin wallet, the star meter and the booster buttons to the places meant for the
 * controls in use. It does so once on waking and again whenever the player changes the controls in
 * the options. The wallet and the meter copy the layout of an anchor point, while the buttons
 * change their parent.
 */
namespace Rackmoor;

/// <summary>Lays the display out so that it leaves room for the controls that the player has chosen.</summary>
public sealed class InGameHUDByControlsTypeSelector : SceneComponent
{
    public required RectTransform coinWallet;
    public required RectTransform coinWalletClassicAnchorPoint;
    public required RectTransform coinWalletNewAnchorPoint;
    public required RectTransform starMeter;
    public required RectTransform starMeterAnchorClassicControlsPoint;
    public required RectTransform starMeterAnchorNewControlsAnchorPoint;

    /// <summary>The boosters, in their order.</summary>
    public RectTransform[] consumableButtons = [];
    public required RectTransform consumablesButtonsClassicControlsParent;
    public required RectTransform consumablesButtonsNewControlsParent;

    private OptionsData options = null!;

    public void UpdateIngameHUDPositions()
    {
        // Read from GameplayService and not from the options, so the service must already know the
        // new choice when the event arrives.
        var isNew = GameplayService.Instance.GameplayControls.NewControlsEnabled;
        LayLike(coinWallet, isNew ? coinWalletNewAnchorPoint : coinWalletClassicAnchorPoint);
        LayLike(starMeter, isNew ? starMeterAnchorNewControlsAnchorPoint : starMeterAnchorClassicControlsPoint);
        var parent = isNew ? consumablesButtonsNewControlsParent : consumablesButtonsClassicControlsParent;
        foreach (var button in consumableButtons)
        {
            // The button keeps its layout relative to the parent, so it takes the same row in the
            // new column.
            button.Node.SetParent(parent.Node, keepWorldPlace: false);
            button.LocalScale = parent.LocalScale;
        }
    }

    protected override void OnWake()
    {
        options = PlayerDataService.Instance.PlayerData.Options;
        options.OnNewControlSetByUserEvent += UpdateIngameHUDPositions;
        AtEnd(() => options.OnNewControlSetByUserEvent -= UpdateIngameHUDPositions);
        // The event tells only of changes, so the first layout has to be made here.
        UpdateIngameHUDPositions();
    }

    private static void LayLike(RectTransform rect, RectTransform anchorPoint)
    {
        // Size is not copied. Where a rect serves as its own anchor point, as MatchHud arranges
        // for wallet and stars, nothing changes.
        rect.AnchorMax = anchorPoint.AnchorMax;
        rect.AnchorMin = anchorPoint.AnchorMin;
        rect.AnchoredPosition = anchorPoint.AnchoredPosition;
        rect.LocalScale = anchorPoint.LocalScale;
    }
}
