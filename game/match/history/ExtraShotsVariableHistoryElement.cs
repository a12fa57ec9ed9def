namespace Rackmoor;

/// <summary>Shots that were bought survive when a turn is taken back; those that a pocket gave do not.</summary>
public sealed class ExtraShotsVariableHistoryElement : IntVariableHistoryElement
{
    private readonly ExtraShotsVariable extraShots;

    public ExtraShotsVariableHistoryElement(ExtraShotsVariable target) : base(target)
    {
        extraShots = target;
        target.OnValueChanged += OnExtraShotsChanged;
    }

    private void OnExtraShotsChanged(int value)
    {
        if (extraShots.IsPocketRewardGivingExtraShot || !HasMementos())
        {
            return;
        }

        var more = value - CurrentMemento!.Value;
        foreach (var memento in more > 0 ? Mementos : [])
        {
            memento.Value += more;
        }
    }
}
