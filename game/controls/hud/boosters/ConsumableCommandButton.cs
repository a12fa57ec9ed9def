namespace Rackmoor;

/// <summary>
/// The button of a booster: uses one that the player has, or buys one for it. It can be pressed from a turn's start until the
/// shot, and wiggles when the booster would help.
/// </summary>
public abstract class ConsumableCommandButton(ConsumableProductCommand consumable) : CommandButton, IPointerClick
{
    /// <summary>A click with the right button opens it.</summary>
    public required StateIdentifier explanation;

    /// <summary>Shows while the booster is at work.</summary>
    public required SceneNode atWorkSign;

    /// <summary>Gives the booster again when the turn is taken back, unless it was bought for that turn.</summary>
    public ConditionalCommand? conditionalCommand;

    private ConsumablesHUD consumablesHUD = null!;

    private static BoosterVariables Booster => BoosterVariables.Instance;

    protected static GameplayService Service => GameplayService.Instance;

    protected Button Button => GetComponent<Button>()!;

    protected ButtonWiggleAnimation ButtonWiggleAnimation => GetComponent<ButtonWiggleAnimation>()!;

    /// <summary>It has its use in the turn that begins.</summary>
    protected virtual bool IsUseful => Service.CurrentMatchState == MatchState.Ongoing;

    /// <summary>It was used, and the shot that it is for is still to come.</summary>
    protected virtual bool IsAtWork => false;

    /// <summary>Off while nobody would see the button wiggle.</summary>
    protected virtual bool IsInSight => true;

    /// <summary>A player in this position would do well to use it.</summary>
    public abstract bool ShouldAnimate();

    public override void OnPress()
    {
        if (consumable.CanUse())
        {
            SwitchOff();
            base.OnPress();
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == InputEvent.RightButton && Button.IsOperable && Service.CurrentMatchState == MatchState.Ongoing)
        {
            explanation.Enter();
        }
    }

    protected override void OnWake()
    {
        Initialize(consumable);
        consumablesHUD = Node.GetComponentInParent<ConsumablesHUD>()!;
        base.OnWake();
    }

    protected override void OnEnable()
    {
        consumablesHUD.RegisterConsumableButtonChild(this);
        Service.OnMatchTurnStartEvent += OnMatchTurnStartEvent;
        AtEnd(() => Service.OnMatchTurnStartEvent -= OnMatchTurnStartEvent);
        this.FollowChanges(Booster.canUseConsumables, OnCanUseConsumables);
        consumable.Ended += OnEnded;
        AtEnd(() => consumable.Ended -= OnEnded);
        Button.Interactable = Booster.canUseConsumables.Value && IsUseful;
        ShowWhetherAtWork();
    }

    protected override void OnDisable()
    {
        consumablesHUD.UnregisterConsumableButtonChild(this);
    }

    protected virtual void OnMatchTurnStartEvent()
    {
        Button.Interactable = IsUseful;
        if (Button.Interactable && IsInSight && ShouldAnimate())
        {
            ButtonWiggleAnimation.Animate();
        }
    }

    /// <summary>It can't be pressed then, but must not look as if it were of no use.</summary>
    protected void ShowWhetherAtWork()
    {
        atWorkSign.IsActive = IsAtWork;
        GetComponent<ButtonLook>()!.LooksUsable = IsAtWork;
    }

    private void SwitchOff()
    {
        Button.Interactable = false;
        ButtonWiggleAnimation.Stop();
    }

    /// <summary>A shot begins, or the last one is taken back.</summary>
    private void OnCanUseConsumables(bool canUse)
    {
        if (!canUse)
        {
            SwitchOff();
        }
    }

    private void OnEnded(bool hasBeenUsed)
    {
        if (!hasBeenUsed)
        {
            Button.Interactable = true;
            return;
        }

        SwitchOff();
        if (conditionalCommand is not null && !consumable.WasBought)
        {
            conditionalCommand.IsActive = true;
            MatchHistory.Instance.RewriteCurrentMemento();
        }
    }
}
