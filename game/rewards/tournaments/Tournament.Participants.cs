/*
 * Keeps the player and the robots in one list whose order is the leaderboard, so a position is
 * only as fresh as the last call of OrderParticipantsByScore. That call first brings the robots'
 * scores up to date, then sorts, and at the end of a tournament may lift idle participants out of
 * the places for demotion.
 */
using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Who takes part, in the order of the leaderboard.</summary>
public abstract partial class Tournament
{
    private readonly List<TournamentParticipant> participants = [];

    public IReadOnlyList<TournamentParticipant> Participants => participants;

    /// <summary>
    /// Single throws unless the list holds exactly one player, which IsWhole checks for a saved
    /// tournament.
    /// </summary>
    public TournamentParticipantLocalPlayer LocalPlayer => field ??= participants.OfType<TournamentParticipantLocalPlayer>().Single();

    public IEnumerable<TournamentParticipantBot> Bots => participants.OfType<TournamentParticipantBot>();

    /// <summary>Counts from 1.</summary>
    public int GetPosition(TournamentParticipant participant) => participants.IndexOf(participant) + 1;

    /// <summary>Brings the robots to where they are now, and everybody to his place.</summary>
    public void OrderParticipantsByScore()
    {
        foreach (var bot in Bots)
        {
            bot.SetScore(bot.GetBotScoreAtTime(ProgressionPercentage));
        }

        // At equal scores the player comes first; robots that tie keep their former order, because
        // the sort is stable.
        Replace(participants.OrderByDescending(participant => participant.Score).ThenByDescending(participant => participant == LocalPlayer));
        if (IsFinished && LeaguesService.Instance.CurrentLeagueData.Demotion is not null)
        {
            SpareIdleParticipants();
        }
    }

    private void CreateParticipants(float botTarget)
    {
        participants.Add(new TournamentParticipantLocalPlayer());
        var names = ConfigurationService.Get<BotNames>().Keys.ToArray();
        Application.Random.Shuffle(names);
        // With fewer names than robots the names repeat from the first.
        for (var rank = 1; rank <= Service.Settings.TotalFakeParticipants; rank++)
        {
            participants.Add(new TournamentParticipantBot(names.Length > 0 ? names[(rank - 1) % names.Length] : "", rank, botTarget));
        }
    }

    /// <summary>Whoever hasn't played is spared: those who have, and did worst, go down.</summary>
    private void SpareIdleParticipants()
    {
        // With 50 participants, 10 places for demotion and 5 idle, place is 40: 35 active ones
        // stay on top, the idle take 36 to 40, and the last 10 active ones go down.
        var (idle, place) = (participants.Count(participant => participant.Score == 0), participants.Count - LeaguesService.Instance.Settings.BottomPositionsForDemotion);
        if (place - idle >= 0)
        {
            var active = participants.SkipLast(idle).ToArray();
            Replace([.. active.Take(place - idle), .. participants.TakeLast(idle), .. active.Skip(place - idle)]);
        }
    }

    private void Replace(IEnumerable<TournamentParticipant> order)
    {
        // The order is read lazily from the list itself, so it must be copied before the list is
        // cleared.
        var ordered = order.ToArray();
        participants.Clear();
        participants.AddRange(ordered);
    }
}
