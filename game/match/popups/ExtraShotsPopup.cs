namespace Rackmoor;

/// <summary>
/// The base of popups that offer more turns. When some were bought, they fly into the display of turns, and the match goes on.
/// </summary>
public abstract class ExtraShotsPopup : Popup
{
    /// <summary>Lets the turns fly.</summary>
    public required ItemsMoveWithEmphasisAnimation itemsAnimator;

    public AudioEvent[] departureSoundEvents = FlyingTurn.DepartureSounds;
    public AudioEvent arrivalSoundEvent = AudioEvents.BallReachedMeter1;

    private int flyingTurns;

    private static TurnVariables Turns => TurnVariables.Instance;

    protected static GameplayService Service => GameplayService.Instance;

    protected static ConsumableRuleVariableDefinition ExtraShots => BoosterVariables.Instance.extraShotsDefinition;

    protected static bool IsOutOfTurns => Service.CurrentMatchState == MatchState.LossOutOfTurns;

    /// <summary>What the player has, and still can win, stays in sight above the popup.</summary>
    private static HighlightableObject? Readings => UIMark.GetComponentInTag<HighlightableObject>(UITag.InMatchObjectiveHud);

    public sealed override void ShowPopup()
    {
        base.ShowPopup();
        OnShowing();
    }

    public sealed override void ClosePopup()
    {
        if (IsShown && IsOutOfTurns && flyingTurns > 0)
        {
            // Esc only brings the bought turns at once. The match then goes on, which closes the popup.
            itemsAnimator.StopAnimation(callOnFinished: true);
        }
        else if (IsShown)
        {
            Readings?.ResetCanvasOrder();
            LockForFlight(false);
            base.ClosePopup();
            OnClosing();
        }
    }

    protected sealed override void ShowAgain()
    {
        base.ShowAgain();
        OnShowing();
    }

    /// <summary>It begins to fade in, or is called back while it fades out.</summary>
    protected virtual void OnShowing() => OnUncovered();

    /// <summary>Nothing lies above it: it has just come, or the player is back from the shop.</summary>
    protected virtual void OnUncovered() => Readings?.AdjustCanvasOrderAndHighlight(OrderAbove);

    /// <summary>It begins to fade out.</summary>
    protected abstract void OnClosing();

    /// <summary>Shows the turns on their way.</summary>
    internal static SceneNode CreateFlight(ItemsMoveWithEmphasisAnimation animator, RectTransform from)
    {
        animator.itemBlueprint = FlyingTurn.CreateBlueprint(64);
        animator.startPosition = from;
        animator.midPositionOffsetRelativeToStartPosition = new(0, 120, 0);
        animator.midPositionRandomRadius = new(160, 40);
        animator.delayBetweenItems = 0.16f;
        return new("Flight", Place.Fill()) { new Canvas { OverrideSorting = true, SortingOrder = OrderAbove + 1 }, animator };
    }

    protected override void OnWake()
    {
        base.OnWake();
        this.Follow(Turns.onBuyExtraTurnsSuccess, OnBuyExtraTurnsSuccess);
        StateMachine.SubscribeToStateEnterForeground(StateIdentifier, OnEnteredForeground);
        AtEnd(() => StateMachine.UnsubscribeToStateEnterForeground(StateIdentifier, OnEnteredForeground));
        StateMachine.SubscribeToStateEnterBackground(StateIdentifier, OnEnteredBackground);
        AtEnd(() => StateMachine.UnsubscribeToStateEnterBackground(StateIdentifier, OnEnteredBackground));
        Service.OnCurrentMatchStateChanged += OnMatchStateChanged;
        AtEnd(() => Service.OnCurrentMatchStateChanged -= OnMatchStateChanged);
    }

    protected override void OnDestroy()
    {
        Turns.turnsLeftVisualModifier.Value += flyingTurns;
        base.OnDestroy();
    }

    private void OnEnteredForeground(StateIdentifier state)
    {
        if (IsShown && state.IsFocused())
        {
            OnUncovered();
        }
    }

    private void OnEnteredBackground(StateIdentifier state) => Readings?.ResetCanvasOrder();

    /// <summary>The player has the turns already: until they arrive, the display only doesn't count them.</summary>
    private void OnBuyExtraTurnsSuccess()
    {
        if (!IsShown)
        {
            return;
        }

        LockForFlight(true);
        flyingTurns = ExtraShots.AmountPerUse;
        Turns.turnsLeftVisualModifier.Value -= flyingTurns;
        itemsAnimator.endPosition = UIMark.Find(UITag.TurnsDecreaseHud) as RectTransform;
        itemsAnimator.StartAnimation(flyingTurns, Turns.extraShotsEventDelegate.ExtraShotsPurchasedOnOutOfTurns, () => departureSoundEvents.Random().Trigger(1), EmphasizeTurn);
    }

    /// <summary>The popup may still be fading in: the end of that must not offer him turns again.</summary>
    private void LockForFlight(bool isLocked) => InputLock.Set(Node, itemsAnimator, isLocked);

    private void EmphasizeTurn()
    {
        flyingTurns--;
        Turns.turnsLeftVisualModifier.Value++;
        arrivalSoundEvent.Trigger(1);
    }

    /// <summary>The match goes on, with bought turns or with the last one taken back.</summary>
    private void OnMatchStateChanged(MatchState state)
    {
        if (state == MatchState.Ongoing)
        {
            ClosePopup();
        }
    }
}
