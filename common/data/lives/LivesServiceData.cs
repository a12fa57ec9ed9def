using Rackmoor;

namespace Korvelin.Economy.Lives;

/// <summary>When the player's lives last changed, and what makes them last longer.</summary>
public sealed class LivesServiceData : IRecord
{
    private readonly List<LivesSystemTimeBasedModifier> activeModifiers = [];
    private TimeService.DateTimeInfo? lastLifeChangeDateTimeInfo;

    /// <summary>From then on the next life is on its way; null for a new player.</summary>
    public DateTime? LastLifeChangeDateTime => lastLifeChangeDateTimeInfo?.UtcNow;

    public List<LivesSystemTimeBasedModifier> ActiveModifiers => activeModifiers;

    public void NameFields(RecordFields fields)
    {
        lastLifeChangeDateTimeInfo = fields.Optional("lastLifeChangeDateTimeInfo", lastLifeChangeDateTimeInfo);
        fields.Collection("activeModifiers", activeModifiers);
    }

    public void SetLastLifeChangeTime() => lastLifeChangeDateTimeInfo = TimeService.GetCurrentTime();

    public void SetLastLifeChangeTime(DateTime dateTime) => lastLifeChangeDateTimeInfo = new(dateTime, TimeService.ServerInformation.Online);
}
