using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Offers a player without lives all of them, or lets him wait for the next one. In a match he then plays the level again, or goes.</summary>
public sealed class OutOfLivesPopup : Popup
{
    public required RefillLivesConsumableButton refillLivesConsumableButton;

    public TransactionContext RefillLivesTransactionContext
    {
        set => refillLivesConsumableButton.TransactionContext = value;
    }

    private static LivesService Service => LivesService.Instance;

    private static bool IsInMatch => StateIdentifier.GameplayState.IsOpen() && !GameplayService.Instance.IsGoingToWin;

    /// <param name="shortcut">Brings a life without waiting.</param>
    public static SceneNode Compose(SceneNode? shortcut = null)
    {
        OutOfLivesPopup popup = null!;
        var refill = RefillLivesConsumableButton.Create(Place.At(0.5f, 0, 500, 112, 22, 40));
        var panel = Panel.Create(LocalizationKeys.OUT_OF_LIVES_LABEL, () => popup.ClosePopupWithAction(), Place.Centre(680, 590, 0, -14),
            HeartRow.Create(Place.At(0.5f, 1, 560, 132, 0, -64)),
            LivesGUI.CreateTimer(Place.At(0.5f, 0, 580, 132, 0, 186), shortcut),
            refill);
        popup = new() { refillLivesConsumableButton = refill.GetComponent<RefillLivesConsumableButton>()! };
        var screen = PopupScreen.Create(popup, panel);
        screen.Add(new EscapeAction(StateIdentifier.OutOfLivesPopupState, popup.ClosePopupWithAction));
        return screen;
    }

    /// <summary>A lost match has nothing more to offer, so it leads to the map.</summary>
    public void ClosePopupWithAction() => ClosePopup(
        () =>
        {
            if (IsInMatch)
            {
                LevelCommands.Instance.leave.Execute();
            }
        },
        FadeDuration);

    protected override void OnWake()
    {
        base.OnWake();
        Service.OnAmountOfLivesChangedEvent += OnLivesChanged;
        Service.OnModifierAddedEvent += OnModifierAdded;
        StateMachine.SubscribeToStateEnterForeground(StateIdentifier, OnUncovered);
        AtEnd(StopListening);
    }

    private void StopListening()
    {
        Service.OnAmountOfLivesChangedEvent -= OnLivesChanged;
        Service.OnModifierAddedEvent -= OnModifierAdded;
        StateMachine.UnsubscribeToStateEnterForeground(StateIdentifier, OnUncovered);
    }

    private void OnLivesChanged(int old, int now, int change) => GoOn();

    private void OnUncovered(StateIdentifier state) => GoOn();

    private void OnModifierAdded(LivesSystemTimeBasedModifier modifier) => GoOn();

    /// <summary>He has bought some, or waited long enough. If he did so in the shop above, he looks at that before he plays on.</summary>
    private void GoOn()
    {
        if (!Service.CanSpendLife() || !IsShown || (IsInMatch && !StateIdentifier.IsFocused()))
        {
            return;
        }

        StopListening();
        if (IsInMatch)
        {
            LevelCommands.Instance.again.Execute();
        }

        ClosePopup();
    }
}
