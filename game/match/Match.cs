namespace Rackmoor;

/// <summary>
/// One attempt at a level: loads it, then goes from turn to turn until the level is won or left. What a pot, a shot or a win
/// means is decided by the <see cref="Ruleset"/>, which is asked in a fixed order.
/// </summary>
public sealed partial class Match : SceneComponent
{
    public PopupBlueprint? winPopup;
    public PopupBlueprint? outOfTurnsPopup;
    public PopupBlueprint? outOfTurnsAdPopupBlueprint;

    /// <summary>Brings the player back to where he chose the level. Without it he can only try again.</summary>
    public Command? leaveCommand;

    private EditorTableProperties? tableProperties;
    private bool started;

    public LevelLayout? LevelLayout { get; private set; }

    public MatchAnalytics Analytics { get; } = new();

    public Ruleset Ruleset => variables.currentRuleset.Value!;

    public LevelSettings CurrentLevel => variables.currentLevel.Value!;

    public Table CurrentTable => variables.currentTable.Value!;

    public int TotalPottedTargetBalls => variables.pottedTargetBalls.Values.Length;

    public int MatchTotalTargetBall => variables.matchTotalTargetBalls.Value;

    public int CurrentScore => variables.currentScore.Value;

    /// <summary>Those of the win.</summary>
    public int StarsAchieved { get; private set; }

    public bool IsReadyToPlay => variables.turnPrepared.Value;

    private static GameplayService Service => GameplayService.Instance;

    private readonly MatchVariables variables = MatchVariables.Instance;

    protected override void OnWake()
    {
        ResumableSurrogate.StartResumable(Load(), this);
        Service.OnMatchAwake(this);
    }

    protected override void OnStart() => variables.onMatchStart.Trigger();

    protected override void OnDestroy()
    {
        if (variables.isMatchRunning.Value)
        {
            SettleAttempt();
            variables.isMatchRunning.Value = false;
            Array.ForEach(Ruleset.AllRules, rule => rule.OnMatchEnd());

            // A lesson's own rule is not among them.
            Ruleset.TurnRule.OnMatchEnd();
        }

        PromoEventLayer.OnGameplayExit();
        // What the match was in the middle of doesn't go on: nobody else would end the waiting.
        variables.blockGameplayInput.Value = false;
        variables.hasPottedCueBall.Value = false;
        variables.turnPrepared.Value = false;
        variables.matchTotalTargetBalls.Value = 0;
        Service.OnCurrentMatchStateChanged -= OnCurrentMatchStateChanged;
        Service.DispatchOnMatchEndedEvent();
        Service.OnMatchDestroyed();
    }
}
