using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Fills the player's lives with what he has for it, or sells it to him.</summary>
public sealed class RefillLivesConsumableButton : SceneComponent
{
    /// <summary>Says how many lives it brings.</summary>
    public required Label refillAmountLabel;
    public required Label refillAmountPrice;

    /// <summary>Full lives hide the button. Else it only turns grey.</summary>
    public bool disableWhenUnavailable;

    /// <summary>Where it lies, for the report of what is bought.</summary>
    public TransactionContext TransactionContext { get; set; } = TransactionsContextKeys.LIVES_SHOP;

    public bool CanUseOrPurchaseRefill => !Service.IsFull;

    private static LivesService Service => LivesService.Instance;

    private static RefillLivesConsumableImplementation Refill => Service.RefillLivesConsumableImplementation;

    public static SceneNode Create(RectTransform place)
    {
        var amount = new Label { Style = LivesGUI.OnHeart(42) };
        var button = HeartButton.Create(ButtonColor.Green, place, new SceneNode("Amount", Place.Fill(bottom: 10)) { amount });
        button.Add(new LockWhileBuying());
        button.Add(new RefillLivesConsumableButton { refillAmountLabel = amount, refillAmountPrice = button.GetComponentInChildren<Label>(includeInactive: true)! });
        return button;
    }

    protected override void OnWake()
    {
        refillAmountLabel.Text = LivesService.GetLivesRefillAmountText(Service.MaxLives);
        GetComponent<Button>()!.Clicked += OnButtonClicked;
        Service.OnAmountOfLivesChangedEvent += OnLivesChanged;
        AtEnd(() => Service.OnAmountOfLivesChangedEvent -= OnLivesChanged);
        LivesVariables.Instance.refills.OnUntypedValueSet += OnRefillsSet;
        AtEnd(() => LivesVariables.Instance.refills.OnUntypedValueSet -= OnRefillsSet);
        SetPriceText();
    }

    private void OnButtonClicked()
    {
        if (!CanUseOrPurchaseRefill)
        {
            return;
        }

        if (Refill.HasInventory)
        {
            Refill.Use();
        }
        else
        {
            Refill.Purchase(TransactionContext, Refill.Use);
        }
    }

    private void OnLivesChanged(int old, int now, int change) => SetPriceText();

    private void OnRefillsSet(BaseVariable refills) => SetPriceText();

    private void SetPriceText()
    {
        Node.IsActive = CanUseOrPurchaseRefill || !disableWhenUnavailable;
        GetComponent<Button>()!.Interactable = CanUseOrPurchaseRefill;
        refillAmountPrice.Text = !CanUseOrPurchaseRefill ? LocalizationKeys.CONSUMABLES_FULL.Localize()
            : Refill.HasInventory ? LocalizationKeys.CONSUMABLES_FREE.Localize()
            : $"{LocalizationKeys.OUT_OF_LIVES_REFILL.Localize()}  <sprite name=\"coin\"> {Math.Max(0, Refill.Cost)}";
    }
}
