namespace Rackmoor;

/// <summary>The cue in the player's hand. Who listens also hears when the aim boost changes what it can do.</summary>
public class CueDataVariable : Variable<CueData?>
{
    public IntVariable? currentAimBoost;

    public override CueData? Value
    {
        get => base.Value;
        set
        {
            value?.CalculateUnderlyingStatistics();
            base.Value = value;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        currentAimBoost?.OnValueSet += CurrentAimBoostValueSet;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        currentAimBoost?.OnValueSet -= CurrentAimBoostValueSet;
    }

    private void CurrentAimBoostValueSet(int boost)
    {
        if (Value is { } cue)
        {
            cue.CalculateUnderlyingStatistics();
            FireOnValueSet(cue);
        }
    }
}
