namespace Rackmoor;

/// <summary>The turn that is played, and how many are left.</summary>
public sealed class TurnVariables
{
    private static readonly PerGame<TurnVariables> instance = new(() => Application.Assets.LoadAll(new TurnVariables()));

    public static TurnVariables Instance => instance.Value;

    /// <summary>1 for the first turn.</summary>
    public readonly IntVariable currentTurn = new();
    public readonly ExtraShotsVariable extraShots = new(PocketRewardVariables.Instance.pocketRewardGivingExtraShot);

    /// <summary>Turns that the game gave because the player lost several times.</summary>
    public readonly IntVariable difficultySegmentationShots = new();
    public readonly DecreasedShotsVariable decreasedShotsVariable = new();

    /// <summary>How many turns more the display shows than there are, while some still fly.</summary>
    [WrittenByOthers]
    public readonly IntVariable turnsLeftVisualModifier = new();

    public readonly IntVariable turnsLeftAwardAmount = new();
    public readonly TurnsLeftAnimationDataVariable turnsLeftAnimation = new();

    /// <summary>Those that still fly arrive at once: the game is being closed.</summary>
    public readonly ScriptableEvent onTurnsLeftSkipped = new();

    /// <summary>The turn is ready to be played.</summary>
    public readonly BoolVariable turnPrepared = new();

    /// <summary>Balls roll, or there is no shot to take.</summary>
    public readonly BoolVariable ongoingShot = new();

    /// <summary>The last shot potted no ball that counts.</summary>
    public readonly BoolVariable didFailShot = new();

    /// <summary>The cue ball was potted and is not back yet.</summary>
    public readonly BoolVariable hasPottedCueBall = new();

    /// <summary>The new turn's balls, targets and pockets are chosen: the player can shoot. Not for a turn that he takes back.</summary>
    public readonly ScriptableEvent onTurnReady = new();

    /// <summary>A potted cue ball has cost a turn.</summary>
    public readonly ScriptableEvent onTurnLost = new();
    public readonly OnBuyExtraTurnsSuccessScriptableEvent onBuyExtraTurnsSuccess = new();
    public readonly ExtraShotsEventDelegate extraShotsEventDelegate = new();
}
