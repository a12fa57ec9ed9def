namespace Rackmoor;

/// <summary>
/// After a win the turns that are left fly into the star bar one by one, and each of them scores. A tap anywhere brings them
/// there at once.
/// </summary>
public sealed class TurnsLeftAnimationManager : SceneComponent
{
    public AudioEvent[] departureSoundEvents = FlyingTurn.DepartureSounds;

    /// <summary>The more turns are left, the later in the list.</summary>
    public AudioEvent[] arrivalSoundEvents = [AudioEvents.BallReachedMeter1, AudioEvents.BallReachedMeter2, AudioEvents.BallReachedMeterMultiple];

    /// <summary>Takes the tap.</summary>
    public required NonDrawingButton nonDrawingGraphic;

    private ItemsMoveWithEmphasisAnimation animator = null!;
    private TurnsLeftAnimationData? turnsLeftAnimationData;
    private AudioEvent? arrivalToPlay;
    private int turnsAdded;

    private static TurnVariables Turns => TurnVariables.Instance;

    protected override void OnWake()
    {
        animator = GetComponent<ItemsMoveWithEmphasisAnimation>()!;
        nonDrawingGraphic.onClicked += _ => SkipAnimation();
        nonDrawingGraphic.SetEnabled(false);
    }

    protected override void OnEnable()
    {
        this.Follow(Turns.turnsLeftAnimation, StartAnimation);
        this.Follow(Turns.onTurnsLeftSkipped, SkipAnimation);
    }

    private void StartAnimation(TurnsLeftAnimationData? data)
    {
        Reset();
        if (data is null)
        {
            return;
        }

        if (HudVariables.Instance.starMeter.Value is not { Node.IsActiveInScene: true })
        {
            AddScoreOfRemainingTurns(data);
            data.OnFinished();
            return;
        }

        turnsLeftAnimationData = data;
        arrivalToPlay = arrivalSoundEvents[Math.Clamp(data.TurnsLeft, 1, arrivalSoundEvents.Length) - 1];
        nonDrawingGraphic.SetEnabled(true);
        animator.StartAnimation(data.TurnsLeft, Finish, EmphasizeTurn, AddTurnScore);
    }

    /// <summary>Only flying turns can be skipped: the data of an older match must not score again.</summary>
    private void Reset()
    {
        turnsLeftAnimationData = null;
        turnsAdded = 0;
        nonDrawingGraphic.SetEnabled(false);
    }

    private void EmphasizeTurn()
    {
        Turns.turnsLeftVisualModifier.Value--;
        departureSoundEvents.Random().Trigger();
    }

    private void AddTurnScore()
    {
        turnsAdded++;
        ScoringSystem.Instance.OnMatchEndSingleTurnScore();
        arrivalToPlay?.Trigger();
        arrivalToPlay = null;
    }

    private void Finish()
    {
        var data = turnsLeftAnimationData;
        Reset();
        data?.OnFinished();
    }

    private void SkipAnimation()
    {
        if (turnsLeftAnimationData is not { } data)
        {
            return;
        }

        MatchVariables.Instance.blockGameplayInput.Set(this, true);
        var meter = HudVariables.Instance.starMeter.Value!.Node.GetComponent<StarMeter>()!;
        meter.StopUpdatingWithScore();
        AddScoreOfRemainingTurns(data);
        Turns.turnsLeftVisualModifier.Value = -data.TurnsLeft;
        meter.SkipAnimation();
        animator.StopAnimation(callOnFinished: false);
        Finish();
    }

    private void AddScoreOfRemainingTurns(TurnsLeftAnimationData data)
    {
        for (var i = turnsAdded; i < data.TurnsLeft; i++)
        {
            ScoringSystem.Instance.OnMatchEndSingleTurnScore();
        }
    }
}
