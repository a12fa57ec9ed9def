using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Sells some hours in which lives don't run out.</summary>
public sealed class InfiniteLives6HoursConsumableButton : SceneComponent
{
    public required Label buttonTimeLeftLabel;
    public required Label buttonPriceLabel;

    private readonly InfiniteLivesConsumableProductCommand infiniteLivesIapCommand = new(Offer);

    private static ConsumableRuleVariableDefinition Offer => LivesVariables.Instance.infiniteLives6Hours;

    public static SceneNode Create(RectTransform place)
    {
        var time = new Label { Style = LivesGUI.OnHeart(32) };
        var button = HeartButton.Create(ButtonColor.Purple, place,
            new SceneNode("Infinite", Place.Centre(56, 56, 0, 16)) { new Image { Picture = Glyphs.Infinity, IsHitTarget = false } },
            new SceneNode("Time", Place.Centre(80, 40, 0, -16)) { time });
        var price = button.GetComponentInChildren<Label>(includeInactive: true)!;
        button.Add(new InfiniteLives6HoursConsumableButton { buttonTimeLeftLabel = time, buttonPriceLabel = price });
        return button;
    }

    protected override void OnWake()
    {
        GetComponent<Button>()!.Clicked += infiniteLivesIapCommand.Execute;
        buttonTimeLeftLabel.Text = LivesService.DisplayInfinityLivesIapHours;
        buttonPriceLabel.Text = $"{LocalizationKeys.INFINITE_LIVES_LABEL.Localize()}  {EconomyWrapper.GetPriceForTransaction(Offer.TransactionVariable.Value)}";
    }
}
