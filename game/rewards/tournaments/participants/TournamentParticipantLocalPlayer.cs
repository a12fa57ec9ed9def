namespace Rackmoor;

/// <summary>The player himself.</summary>
public sealed class TournamentParticipantLocalPlayer : TournamentParticipant
{
    private int lastPosition = 1;
    private TimeSpan lastSurpassedTime;
    private TimeSpan lastSurpassingTime;

    public delegate void OnPositionChangedDelegate(int oldPosition, int newPosition);

    public event OnPositionChangedDelegate? OnSurpassed;

    public event OnPositionChangedDelegate? OnSurpassing;

    public override string Name => PlayerDataService.Instance.PlayerData.Profile.DisplayName;

    /// <summary>What the last match brought, until the map has shown it.</summary>
    public int LastScoredPoints { get; private set; }

    /// <summary>He has climbed with it.</summary>
    public bool IsSurpassing { get; private set; }

    public bool WasSurpassedInTheLastHour => TimeSpanHelper.UTC_NOW - lastSurpassedTime < TimeSpanHelper.ONE_HOUR && lastSurpassingTime < lastSurpassedTime;

    public override void NameFields(RecordFields fields)
    {
        // He is known by his place in the list: his id may have changed, and his name, too.
        fields.Value("id", PlayerDataService.Instance.PlayerData.VandrelUserID);
        fields.Value("name", Name);
        base.NameFields(fields);
        lastPosition = fields.Value("lastPosition", lastPosition);
        lastSurpassedTime = fields.Value("lastSurpassedTime", lastSurpassedTime);
        lastSurpassingTime = fields.Value("lastSurpassingTime", lastSurpassingTime);
    }

    public void CheckPositionChanges()
    {
        var (before, now) = (lastPosition, Position);
        lastPosition = now;
        if (now > before)
        {
            lastSurpassedTime = TimeSpanHelper.UTC_NOW;
            OnSurpassed?.Invoke(before, now);
        }
        else if (now < before)
        {
            lastSurpassingTime = TimeSpanHelper.UTC_NOW;
            IsSurpassing = true;
            OnSurpassing?.Invoke(before, now);
        }
    }

    /// <summary>The map has shown them.</summary>
    public void ResetLastMatchResults() => (IsSurpassing, LastScoredPoints) = (false, 0);

    protected override void DispatchOnScoreChanged(int difference)
    {
        base.DispatchOnScoreChanged(difference);
        (IsSurpassing, LastScoredPoints) = (false, difference);
    }
}
