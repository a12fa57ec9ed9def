using System.Collections;
using System.Text.Json.Serialization;
using Korvelin.FetchableAssets;

namespace Rackmoor;

/// <summary>
/// A level as the designer sets it: a file of content/levels, named as the level. Table and balls lie beside it in the level's
/// <see cref="LevelLayout"/>.
/// </summary>
public sealed class LevelSettings : DataAsset
{
    private const int MostTurns = 99;

    private RulesetIndexer? rulesetIndexer;

    /// <summary>Which rules apply. The rule for turns follows <see cref="TurnConstraints"/>.</summary>
    [JsonPropertyName("rules")]
    public RulesetIndexer? RulesetIndexer
    {
        get
        {
            UpdateRulesetIndexer();
            return rulesetIndexer;
        }

        init => rulesetIndexer = value;
    }

    /// <summary>In degrees.</summary>
    public float InitialCueAngle { get; init; }

    /// <summary>How many turns the player has; 0 for as many as he likes.</summary>
    public int TurnConstraints { get; set; } = 1;

    /// <summary>The score that each star takes.</summary>
    public int[] ScoreProgression { get; init; } = [1000, 4500, 10000];

    /// <summary>What entering costs: transactions of the catalogue.</summary>
    public string[] EnterTransactions { get; init; } = [];

    public LevelLeague League { get; init; } = LevelLeague.Standard;

    /// <summary>Moves each ball by a hair, so that no two breaks are alike.</summary>
    public bool RandomBallPlacement { get; init; } = true;

    public bool IsManualScoreProgression { get; init; }

    /// <summary>Counts from 0 through the whole world, which numbers its levels when it is loaded.</summary>
    [JsonIgnore]
    public int LevelNumber { get; set; }

    /// <summary>The number that the player sees.</summary>
    [JsonIgnore]
    public string Name => $"{LevelNumber + 1}";

    /// <summary>The key of the level's <see cref="LevelLayout"/>.</summary>
    public string LayoutName => $"{name} Layout";

    /// <summary>The layout of a level that has no file for it.</summary>
    [JsonIgnore]
    public LevelLayout? Layout { get; init; }

    /// <summary>Its file can't be used: the map shows it, but no match of it begins.</summary>
    [JsonIgnore]
    public bool IsBroken { get; init; }

    /// <summary>Why these settings fit no match, whatever lies on the table.</summary>
    public IReadOnlyList<string> FindFaults()
    {
        (bool Holds, string Otherwise)[] demands =
        [
            (rulesetIndexer is not null, "it has no rules"),
            (TurnConstraints is >= 0 and <= MostTurns, $"it can't give {TurnConstraints} turns"),
            (InitialCueAngle is >= -360 and <= 360, $"its cue can't point to {InitialCueAngle} degrees"),
            (ScoreProgression is [> 0 and var first, var second, var third] && first < second && second < third, "it needs three rising scores for its stars"),
        ];
        return [.. demands.Where(demand => !demand.Holds).Select(demand => demand.Otherwise)];
    }

    public void Setup(RulesetIndexer indexer)
    {
        rulesetIndexer = indexer;
        UpdateRulesetIndexer();
    }

    public void UpdateRulesetIndexer() => rulesetIndexer?.TurnRule =
        TurnConstraints == 0 ? RulesDatabase.TurnDurationRuleId.Unlimited : RulesDatabase.TurnDurationRuleId.Fixed;

    /// <summary>0 for a level that costs no coins.</summary>
    public long CoinEntryCost() => EnterTransactions.Select(EconomyWrapper.CoinPrice).FirstOrDefault(price => price >= 0);

    /// <summary>How many balls the player has to pot.</summary>
    public int GetBallsToPot(LevelLayout levelLayout) => RulesetIndexer?.TargetBallsRule == RulesDatabase.TargetBallsRuleId.On
        ? GetTargetBallsToPot(levelLayout)
        : GetSequenceBallsToPot(this, levelLayout);

    public int GetTargetBallsToPot(LevelLayout levelLayout) => levelLayout.Balls.Count(ball => ball.IsTarget);

    /// <summary>With an order only the balls that have a place in it count.</summary>
    public int GetSequenceBallsToPot(LevelSettings levelSettings, LevelLayout levelLayout) =>
        levelSettings.RulesetIndexer?.SequenceRule == RulesDatabase.BallSequenceRuleId.On
            ? levelLayout.Balls.Count(ball => ball.UseBallSequence)
            : levelLayout.Balls.Count;

    /// <param name="onLoadComplete">Gets null when the layout can't be loaded.</param>
    public IEnumerator LoadLayoutRoutine(Action<LevelLayout?>? onLoadComplete)
    {
        if (Layout is not null || IsBroken)
        {
            yield return null;
            onLoadComplete?.Invoke(Layout);
            yield break;
        }

        var loading = KVFetchables.LoadAssetAsync<LevelLayout>(LayoutName);
        yield return loading;
        if (loading.OperationException is ContentException e)
        {
            Application.Content.ReportBroken(e);
        }

        onLoadComplete?.Invoke(loading.Result);
        KVFetchables.Release(loading);
    }
}

public enum LevelLeague
{
    None,
    Standard,
    Professional,
}
