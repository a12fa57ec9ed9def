/*
 * Pins the booster panel to the screen side opposite the power bar and holds the set of enabled
 * booster buttons. Buttons join in their OnEnable and leave in OnDisable, so a question about the
 * others covers only those enabled now. The side is taken at start and again at each power bar
 * event.
 */
namespace Rackmoor;

/// <summary>Keeps the boosters on the side of the screen where the power bar is not.</summary>
public sealed class ConsumablesHUD : SceneComponent
{
    private readonly HashSet<ConsumableCommandButton> consumableCommandButtons = [];

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public void RegisterConsumableButtonChild(ConsumableCommandButton button) => consumableCommandButtons.Add(button);

    public void UnregisterConsumableButtonChild(ConsumableCommandButton button) => consumableCommandButtons.Remove(button);

    /// <summary>Another booster than this one would help too.</summary>
    public bool WillOtherConsumableButtonsAnimate(ConsumableCommandButton button) =>
        consumableCommandButtons.Any(other => other != button && other.ShouldAnimate());

    protected override void OnStart()
    {
        Options.OnPowerBarPositionUpdatedEvent += TakeSide;
        AtEnd(() => Options.OnPowerBarPositionUpdatedEvent -= TakeSide);
        TakeSide();
    }

    private void TakeSide()
    {
        var isPowerBarOnTheRight = Options is { PowerBarLocation: 1, PowerBarOrientation: 1 };
        var rect = Node.Rect;
        var side = isPowerBarOnTheRight ? 0 : 1;
        rect.Pivot = rect.Pivot with { X = side };
        rect.AnchorMin = rect.AnchorMin with { X = side };
        rect.AnchorMax = rect.AnchorMax with { X = side };
        // The offset counts from the chosen edge and must point inwards: -40 at the right becomes
        // 40 at the left. The absolute value keeps repeated calls from changing the distance.
        var distance = Math.Abs(rect.AnchoredPosition.X);
        rect.AnchoredPosition = rect.AnchoredPosition with { X = isPowerBarOnTheRight ? distance : -distance };
    }
}
