namespace Rackmoor;

/// <summary>What the parts of a match share. Each of these is there once: whoever needs it takes it from here.</summary>
public sealed class MatchVariables
{
    private static readonly PerGame<MatchVariables> instance = new(() => Application.Assets.LoadAll(new MatchVariables()));

    // The level.
    public readonly LevelSettingsVariable currentLevel = new();

    /// <summary>The level whose description is open.</summary>
    public readonly LevelSettingsVariable intendedLevel = new();
    public readonly RulesetVariable currentRuleset = new();

    /// <summary>The player starts the level again, or is asked whether he wants to.</summary>
    public readonly BoolVariable isReplay = new();

    // The table and its balls.
    public readonly TableVariable currentTable = new();
    public readonly PocketVariables currentPockets = new();
    public readonly BallVariable cueBall = new();
    public readonly TransformVariable cueBallTransform = new();

    /// <summary>Every ball of the match, wherever it is.</summary>
    public readonly BallVariables currentBalls = new();

    /// <summary>The balls that count in this turn.</summary>
    public readonly BallVariables currentTargetBalls = new();

    /// <summary>Balls that were potted and stayed so.</summary>
    public readonly BallVariables pottedBalls = new();
    public readonly BallVariables pottedTargetBalls = new();
    public readonly BallVariable lastPocketedBall = new();

    /// <summary>How many balls the player has to pot in all.</summary>
    public readonly MatchTotalTargetBalls matchTotalTargetBalls = new();

    // An order of balls.

    /// <summary>All balls that have a place in the order, the first one first.</summary>
    public readonly BallVariables currentBallSequence = new();

    /// <summary>What is left of each group, in their order.</summary>
    public readonly BallVariablesArrayVariable ballSequencesValues = new();
    public readonly IntVariable currentSequenceIndex = new();

    // The cue.
    public readonly CueVariable currentCue = new();
    public readonly CueDataVariable currentCueData;

    /// <summary>How much better the player aims for this turn.</summary>
    public readonly IntVariable currentAimBoost = new();

    /// <summary>In degrees.</summary>
    public readonly FloatVariable currentCueAngle = new();

    // Turns.

    /// <summary>1 for the first turn.</summary>
    public readonly IntVariable currentTurn = new();
    public readonly ExtraShotsVariable extraShots;

    /// <summary>Turns that the game gave because the player lost several times.</summary>
    public readonly IntVariable difficultySegmentationShots = new();
    public readonly DecreasedShotsVariable decreasedShotsVariable = new();

    /// <summary>How many turns more the display shows than there are, while some still fly.</summary>
    public readonly IntVariable turnsLeftVisualModifier = new();
    public readonly IntVariable turnsLeftAwardAmount = new();
    public readonly TurnsLeftAnimationDataVariable turnsLeftAnimation = new();

    /// <summary>The turn is ready to be played.</summary>
    public readonly BoolVariable turnPrepared = new();

    /// <summary>Balls roll, or there is no shot to take.</summary>
    public readonly BoolVariable ongoingShot = new();

    /// <summary>The last shot potted no ball that counts.</summary>
    public readonly BoolVariable didFailShot = new();

    /// <summary>The cue ball was potted and is not back yet.</summary>
    public readonly BoolVariable hasPottedCueBall = new();

    /// <summary>A turn is being taken back.</summary>
    public readonly BoolVariable isRedoTurnActive = new();

    /// <summary>It is taken back by a lesson, which counts the shot all the same.</summary>
    public readonly BoolVariable isResettingOnPottedCueBall = new();

    // The match.
    public readonly BoolVariable isMatchRunning = new();
    public readonly BoolVariable canPlayCoinSound = new() { initialValue = true };
    public readonly BoolVariable isLostGame = new();
    public readonly BlockGameplayInputVariable blockGameplayInput = new();
    public readonly BoolVariable isShowingFTUEVariable = new();

    // Score and stars.
    public readonly ScoreVariable currentScore = new();

    /// <summary>A line for each award.</summary>
    public readonly StringVariable scoreLog = new();

    /// <summary>The pots of this turn.</summary>
    public readonly BallPotResultArrayVariable ballResults = new();

    /// <summary>Balls potted in a row, over several turns.</summary>
    public readonly BallVariables consecutiveBallsShot = new();
    public readonly SpecialShotAnimationDefinitionVariables specialShots = new();
    public readonly PotHudVariable currentPotHud = new();
    public readonly TransformVariable starMeter = new();
    public readonly BoolVariable isStarMeterAnimating = new();

    // Boosters and rewards.
    public readonly ConsumableRuleVariableDefinition undoDefinition = new(Products.Undo);
    public readonly ConsumableRuleVariableDefinition repositionDefinition = new(Products.Reposition);
    public readonly ConsumableRuleVariableDefinition aimBoostDefinition = new(Products.AimBoost);
    public readonly ConsumableRuleVariableDefinition extraShotsDefinition = new(Products.ExtraShots);

    /// <summary>A pocket gives a single one.</summary>
    public readonly ConsumableRuleVariableDefinition wonExtraShotDefinition = new(Products.ExtraShots, isForSale: false);
    public readonly WalletProductVariable coins = new(Products.Coins);

    /// <summary>Off while a reward is shown: until then the counters of coins stay as they are.</summary>
    public readonly BoolVariable canUpdateCurrency = new() { initialValue = true };

    /// <summary>In seconds, from a change of the coins to its count.</summary>
    public readonly FloatVariable coinUpdateAnimationDelay = new();
    public readonly BoolVariable canUseConsumables = new();
    public readonly BoolVariable isMoveCueBallActive = new();

    /// <summary>A pocket gives the right to place the cue ball.</summary>
    public readonly BoolVariable awardPocketRewardsMoveCueBall = new();
    public readonly BoolVariable awardPocketRewardsAimBoost = new();
    public readonly BoolVariable awardPocketRewardsPlus1Shot = new();
    public readonly BoolVariable awardPocketRewardsCoins = new();
    public readonly IntVariable coinsAwardAmount = new();

    /// <summary>A pocket gives something that a tournament collects.</summary>
    public readonly BoolVariable awardPocketGoodies = new();
    public readonly BoolVariable pocketRewardGivingExtraShot = new();
    public readonly BoolVariable pocketRewardVisualAnimationRunning = new();

    /// <summary>Where on the table the last reward lies or lay.</summary>
    public readonly Vector2Variable currentPocketRewardPosition = new();

    /// <summary>An extra shot leaves its pocket for the display of turns.</summary>
    public readonly ScriptableEvent pocketRewardExtraShotAnimationEvent = new();

    // Events.

    /// <summary>The match has woken; its level is still loading.</summary>
    public readonly ScriptableEvent onMatchStart = new();

    /// <summary>The rules are chosen, and may still be replaced.</summary>
    public readonly ScriptableEvent onRulesSetted = new();
    public readonly ScriptableEvent onMatchPrepared = new();
    public readonly ScriptableEvent onTurnPrepared = new();

    /// <summary>A potted cue ball has cost a turn.</summary>
    public readonly ScriptableEvent onTurnLost = new();

    /// <summary>A turn is about to be taken back.</summary>
    public readonly ScriptableEvent onRedoWillLoadPreviousMemento = new();
    public readonly ScriptableEvent onRedoFinished = new();

    /// <summary>A lesson wants its shot played again.</summary>
    public readonly ResetOnPottedCueBallEvent resetOnPottedCueBallEvent = new();
    public readonly OnBuyExtraTurnsSuccessScriptableEvent onBuyExtraTurnsSuccess = new();
    public readonly ExtraShotsEventDelegate extraShotsEventDelegate = new();
    public readonly PermanentCoinMovementEvent permanentCoinMovementEvent = new();

    private MatchVariables()
    {
        currentCueData = new() { initialValue = CueData.OneBeginnerCue, currentAimBoost = currentAimBoost };
        extraShots = new(pocketRewardGivingExtraShot);
    }

    public static MatchVariables Instance => instance.Value;
}
