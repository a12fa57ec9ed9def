namespace Rackmoor;

/// <summary>Saves the match at the start of each turn, so that a turn can be taken back.</summary>
public sealed class MatchHistory : ResourceDataAssetSingleton<MatchHistory>
{
    private readonly List<IHistoryElement> historyElements = [];

    /// <summary>
    /// What is saved. The table's balls come last: of all lists only theirs is brought up to date when a shot begins, so the
    /// others would put balls back to older places.
    /// </summary>
    public BaseVariable[] variables = [];

    /// <summary>How many turns are saved.</summary>
    public int HistorySize { get; private set; }

    private static TableVariables Table => TableVariables.Instance;

    private static TurnVariables Turns => TurnVariables.Instance;

    private static SequenceVariables Sequence => SequenceVariables.Instance;

    public void ResetMementos()
    {
        HistorySize = 0;
        historyElements.ForEach(element => element.ClearMementos());
        historyElements.Clear();
        historyElements.AddRange(variables.Select(variable => variable.GetHistoryElement()!));
        Sequence.ballSequencesValues.Clear();
    }

    public void SaveMemento()
    {
        HistorySize++;
        historyElements.ForEach(element => element.SaveMemento());
    }

    /// <summary>Forgets the newest turn.</summary>
    public void DeletePreviousMemento()
    {
        if (HistorySize > 0)
        {
            HistorySize--;
            historyElements.ForEach(element => element.DeletePreviousMemento());
        }
    }

    /// <summary>Puts everything back to how it was one turn earlier.</summary>
    public void LoadPreviousMemento()
    {
        if (HistorySize > 0)
        {
            HistorySize--;
            historyElements.ForEach(element => element.LoadPreviousMemento());
        }
    }

    /// <summary>The turn is saved anew as it is now.</summary>
    public void RewriteCurrentMemento()
    {
        DeletePreviousMemento();
        SaveMemento();
    }

    /// <summary>The same for one variable.</summary>
    public void RewriteElementMemento(IHistoryElement? element)
    {
        if (element is not null && historyElements.Contains(element))
        {
            element.RewriteMemento();
        }
    }

    protected override void OnWake() => variables =
    [
        Turns.currentTurn,
        CueVariables.Instance.currentCueAngle,
        ScoreVariables.Instance.currentScore,
        Table.pottedBalls,
        Table.pottedTargetBalls,
        ScoreVariables.Instance.consecutiveBallsShot,
        Sequence.currentSequenceIndex,
        Sequence.ballSequencesValues,
        Sequence.currentBallSequence,
        Turns.decreasedShotsVariable,
        Turns.extraShots,
        PocketRewardVariables.Instance.awardPocketRewardsMoveCueBall,
        PocketRewardVariables.Instance.awardPocketRewardsAimBoost,
        Table.currentBalls,
    ];
}
