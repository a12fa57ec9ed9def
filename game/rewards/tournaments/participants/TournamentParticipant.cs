/*
 * Keeps a competitor's score and announces its changes. AddScore goes through SetScore, which
 * stores the new value before it raises the event, so listeners already read the new Score and
 * Position.
 */
using System.Runtime.Serialization;

namespace Rackmoor;

[KnownType(typeof(TournamentParticipantBot))]
[KnownType(typeof(TournamentParticipantLocalPlayer))]
public abstract class TournamentParticipant : IRecord
{
    /// <summary>Gets the difference.</summary>
    public event Action<int>? OnScoreChanged;

    public abstract string Name { get; }

    public int Score { get; private set; }

    /// <summary>On the leaderboard, from 1.</summary>
    public int Position => TournamentsService.Instance.CurrentTournament?.GetPosition(this) ?? 0;

    /// <summary>
    /// Sets Score directly and not through SetScore, so loading a saved tournament raises no event.
    /// </summary>
    public virtual void NameFields(RecordFields fields) => Score = fields.Value("score", Score);

    public void SetScore(int value)
    {
        var difference = value - Score;
        if (difference != 0)
        {
            Score = value;
            DispatchOnScoreChanged(difference);
        }
    }

    public void AddScore(int amount) => SetScore(Score + amount);

    protected virtual void DispatchOnScoreChanged(int difference) => OnScoreChanged?.Invoke(difference);
}
