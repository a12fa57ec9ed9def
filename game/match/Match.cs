namespace Rackmoor;

/// <summary>
/// One attempt at a level: loads it, then goes from turn to turn until the level is won or left. What a pot, a shot or a win
/// means is decided by the <see cref="Ruleset"/>, which is asked in a fixed order. It has a rule for each kind of decision; the
/// level's file says which of those in the <see cref="RulesDatabase"/>. The <see cref="Table"/> plays the shots, and tells of each.
/// </summary>
public sealed partial class Match : SceneComponent
{
    public StateIdentifier? winPopup;
    public StateIdentifier? outOfTurnsPopup;
    public StateIdentifier? outOfTurnsAdPopupBlueprint;

    private readonly MatchVariables variables = MatchVariables.Instance;
    private EditorTableProperties? tableProperties;
    private bool started;

    public LevelLayout? LevelLayout { get; private set; }

    public MatchAnalytics Analytics { get; } = new();

    public Ruleset Ruleset => variables.currentRuleset.Value!;

    /// <summary>The level that is played, or was last. The player's record may name another one: it moves with the pin on the map.</summary>
    public static LevelSettings CurrentLevel => LevelVariables.Instance.currentLevel.Value!;

    public Table CurrentTable => Table.currentTable.Value!;

    public int TotalPottedTargetBalls => Table.pottedTargetBalls.Values.Length;

    public int MatchTotalTargetBall => Table.matchTotalTargetBalls.Value;

    public int CurrentScore => ScoreVariables.Instance.currentScore.Value;

    /// <summary>The stars that this match was won with.</summary>
    public int StarsAchieved { get; private set; }

    public bool IsReadyToPlay => Turns.turnPrepared.Value;

    private static TableVariables Table => TableVariables.Instance;

    private static TurnVariables Turns => TurnVariables.Instance;

    private static UndoVariables Undo => UndoVariables.Instance;

    private static GameplayService Service => GameplayService.Instance;

    protected override void OnWake()
    {
        ResumableSurrogate.StartResumable(LoadOrTell(), this);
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

        // What the match was in the middle of doesn't go on: nobody else would end the waiting.
        variables.blockGameplayInput.Clear();
        Turns.hasPottedCueBall.Value = false;
        Turns.turnPrepared.Value = false;
        Table.matchTotalTargetBalls.Value = 0;
        Service.OnCurrentMatchStateChanged -= OnCurrentMatchStateChanged;
        Service.DispatchOnMatchEndedEvent();
        MatchAnalytics.OnLeft();
        Service.OnMatchDestroyed();
    }
}
