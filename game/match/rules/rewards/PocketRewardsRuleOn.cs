using System.Numerics;

namespace Rackmoor;

/// <summary>
/// In some turns the pocket that is offered holds a reward. It is won if a ball drops into it and the cue ball stays on the
/// table; else it is lost.
/// </summary>
public sealed partial class PocketRewardsRuleOn : PocketRewardsRule
{
    /// <summary>The first with an id gives that reward.</summary>
    public PocketRewardHandlerBase[] handlers = [];

    private readonly IntVariable matchAppearanceCounter = PocketRewardVariables.Instance.matchAppearanceCounter;
    private PocketRewardHandlerBase? currentHandler;
    private VisualPocket? currentPocket;
    private PocketRewardsAnimationHandler? animationHandler;
    private bool pottedInvalidBall;
    private bool pottedBallInTurn;

    /// <summary>Gets the id of a reward that was won.</summary>
    public event Action<string>? OnRewardedEvent;

    private static UndoVariables Undo => UndoVariables.Instance;

    /// <summary>There is one to win in this turn.</summary>
    public bool PocketRewardAvailable { get; private set; }

    public override void OnMatchStart()
    {
        Undo.isRedoTurnActive.OnValueChanged -= OnRedo;
        Undo.isRedoTurnActive.OnValueChanged += OnRedo;
        matchAppearanceCounter.Value = 0;
        CollectRewards();
    }

    public override void OnTurnStart(int ballsLeft)
    {
        PocketRewardAvailable = pottedInvalidBall = pottedBallInTurn = false;
        if (ShouldAwardReward() && GameplayService.Instance.TargetPocket.GetTargetPocket() is { } pocket)
        {
            ProcessRewardProbabilities(isLastBall: ballsLeft < 2);
            SelectRewardOnPocket(pocket);
        }
    }

    public override void OnBallPocketed(Ball ball, Pocket pocket)
    {
        if (!PocketRewardAvailable || ball.Type == BallType.Cue)
        {
            PocketRewardAvailable = false;
            pottedInvalidBall = true;
        }
        else if (currentPocket!.PocketRepresentation == pocket)
        {
            pottedBallInTurn = true;
            animationHandler!.PlayCollectSuccessAnimation();
        }
    }

    public override void OnTurnEnd()
    {
        if (PocketRewardAvailable && pottedBallInTurn && !pottedInvalidBall)
        {
            currentHandler!.Award();
            OnRewardedEvent?.Invoke(currentHandler.AwardId);
            PlayReward(currentHandler.AwardId);
        }
        else if (animationHandler.Exists())
        {
            animationHandler.PlayFailToCollectAnimation();
        }

        animationHandler = null;
        PocketRewardAvailable = pottedInvalidBall = pottedBallInTurn = false;
    }

    public override void OnMatchEnd() => Undo.isRedoTurnActive.OnValueChanged -= OnRedo;

    /// <summary>Puts a reward on a pocket for the coming shot.</summary>
    public void SelectAward(string awardId, VisualPocket visualPocket)
    {
        if (Array.Find(handlers, handler => handler.AwardId == awardId) is not { } handler)
        {
            return;
        }

        var visual = handler.VisualRepresentation.Create(visualPocket.Node);
        visual.Transform.Position = new(visualPocket.Hole.Centre, 0);
        visual.Transform.Rotation = Quaternion.Identity;
        PocketRewardVariables.Instance.currentPocketRewardPosition.Value = visualPocket.Hole.Centre;
        (currentHandler, currentPocket, animationHandler) = (handler, visualPocket, visual.GetComponent<PocketRewardsAnimationHandler>());
        PocketRewardAvailable = true;
        matchAppearanceCounter.Value++;
    }

    public void DebugSelectAward(string awardId)
    {
        DebugRemoveAward();
        if (GameplayService.Instance.TargetPocket.GetTargetPocket() is { } pocket)
        {
            SelectAward(awardId, pocket);
        }
    }

    public void DebugRemoveAward()
    {
        if (animationHandler.Exists())
        {
            animationHandler.Node.DestroyNow();
        }

        PocketRewardAvailable = false;
    }

    protected override void OnWake() => handlers = PocketRewardKinds.CreateHandlers();

    private void OnRedo(bool isActive)
    {
        if (isActive)
        {
            OnTurnEnd();
        }
    }

    private void PlayReward(string awardId)
    {
        if (!animationHandler.Exists())
        {
            return;
        }

        switch (awardId)
        {
            case PocketRewardIds.PocketGoodies:
                animationHandler.PlayRewardPlusOneAnimation();
                break;
            case PocketRewardIds.AimBoost or PocketRewardIds.MoveCueBall:
                animationHandler.PlayRewardAnimation(new(TableVariables.Instance.cueBall.Value!.Position, 0));
                break;
            default:
                animationHandler.PlayRewardAnimation(Vector3.Zero);
                break;
        }
    }
}
