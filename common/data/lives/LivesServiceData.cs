using System.Diagnostics.CodeAnalysis;
using Korvelin.Rackmoor.TimeManagement;

namespace Korvelin.Economy.Lives;

/// <summary>
/// Since when the next life is on its way, and what makes the player's lives last longer. Each change is saved at once, also
/// during a match: the wallet with the lives is too, and a game that is killed must find both.
/// </summary>
public sealed class LivesServiceData : IRecord
{
    private readonly List<LivesSystemTimeBasedModifier> activeModifiers = [];

    /// <summary>The next life is on its way from then on; null for a new player.</summary>
    public TimeService.DateTimeInfo? LastLifeChangeDateTimeInfo { get; private set; }

    public DateTime? LastLifeChangeDateTime => LastLifeChangeDateTimeInfo?.UtcNow;

    public List<LivesSystemTimeBasedModifier> ActiveModifiers => activeModifiers;

    /// <summary>What ended last by the clock, which may have been wrong.</summary>
    public LivesSystemTimeBasedModifier? LastEndedModifier { get; private set; }

    public void NameFields(RecordFields fields)
    {
        LastLifeChangeDateTimeInfo = fields.Optional("lastLifeChangeDateTimeInfo", LastLifeChangeDateTimeInfo);
        fields.Collection("activeModifiers", activeModifiers);
        LastEndedModifier = fields.Optional("lastEndedModifier", LastEndedModifier);
    }

    public void SetLastLifeChangeTime() => SetLastLifeChangeTime(TimeService.Instance.GetCurrentTime());

    public void SetLastLifeChangeTime(DateTime dateTime) => SetLastLifeChangeTime(new TimeService.DateTimeInfo(dateTime, TimeService.ServerInformation.Online));

    /// <returns>False when one of its kind runs already, and it shouldn't change that one.</returns>
    public bool AddModifier(LivesSystemTimeBasedModifier modifier)
    {
        if (!TryToGetModifierByType(modifier.Modifier, out var running))
        {
            activeModifiers.Add(modifier);
        }
        else if (modifier.Operation == CombineOperation.Ignore)
        {
            return false;
        }
        else if (modifier.Operation == CombineOperation.Add)
        {
            running.AddDuration(modifier.Duration);
        }
        else
        {
            running.OverrideDuration(modifier.Duration);
            running.OverrideStartTime(modifier.StartTime);
        }

        Save();
        return true;
    }

    public bool TryToGetModifierByType(ModifierType type, [NotNullWhen(true)] out LivesSystemTimeBasedModifier? modifier)
    {
        modifier = activeModifiers.Find(running => running.Modifier == type);
        return modifier is not null;
    }

    public void RemoveModifier(LivesSystemTimeBasedModifier modifier)
    {
        activeModifiers.Remove(modifier);
        LastEndedModifier = modifier.IsActive ? null : modifier;
        Save();
    }

    /// <summary>What a clock that was ahead has ended runs on.</summary>
    /// <returns>Null when the clock isn't back between its start and its end.</returns>
    public LivesSystemTimeBasedModifier? ResumeModifier()
    {
        if (LastEndedModifier is not { IsActive: true } ended || ended.StartTime > TimeService.Instance.GetCurrentTime().UtcNow || TryToGetModifierByType(ended.Modifier, out _))
        {
            return null;
        }

        LastEndedModifier = null;
        activeModifiers.Add(ended);
        Save();
        return ended;
    }

    private static void Save() => PlayerDataService.Instance.SetPlayerDataDirty(triggerSave: true);

    private void SetLastLifeChangeTime(TimeService.DateTimeInfo time)
    {
        LastLifeChangeDateTimeInfo = time;
        Save();
    }
}
