namespace Rackmoor;

/// <summary>An opponent. What he has at any moment follows from the time alone.</summary>
public sealed class TournamentParticipantBot : TournamentParticipant
{
    private string name = "";
    private float finalScore;
    private string curve = "";

    /// <param name="name">What the leaderboard calls him.</param>
    /// <param name="rank">The lower, the better he does.</param>
    /// <param name="baseTargetValue">What the best ones reach.</param>
    public TournamentParticipantBot(string name, int rank, float baseTargetValue)
    {
        this.name = name;
        finalScore = GetBotFinalScore(rank, baseTargetValue);
        var curves = ProgressionCurve.Values.Items;
        curve = curves[Application.Random.Next(curves.Count)].Identifier;
    }

    private TournamentParticipantBot()
    {
    }

    public override string Name => name;

    public int FinalScore => (int)MathF.Round(finalScore);

    /// <summary>Null when a later build has no such curve.</summary>
    public AnimationCurve? Curve => ProgressionCurve.Values.Find(curve)?.curve;

    /// <summary>Drawn from a band, which for good ranks lies above their mean and for weak ones below it.</summary>
    public static float GetBotFinalScore(int rank, float baseTargetValue)
    {
        var service = TournamentsService.Instance;
        var mean = (1 - service.Settings.BotPerformanceRate * (rank - 1)) * (service.Settings.BotDifficultyRate * service.PersistentData.BotDifficultyTier + 1);
        var (above, width) = ((49 - rank) / 48f, (73 - rank) / 480f);
        return Math.Max(0, Application.Random.Range(mean - (1 - above) * width, mean + above * width) * baseTargetValue);
    }

    /// <param name="time">From 0 at the tournament's start to 1 at its end.</param>
    public int GetBotScoreAtTime(float time) => (int)MathF.Round(finalScore * Math.Clamp(Curve!.Evaluate(time), 0, 1));

    public override void NameFields(RecordFields fields)
    {
        name = fields.Value("name", name);
        base.NameFields(fields);
        finalScore = fields.Value("finalScore", finalScore);
        curve = fields.Item("progressionCurveIndirectReference", curve, ProgressionCurves.Id);
    }
}
