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
            TakeInHand(value);
            base.Value = value;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        TakeInHand(Value);
        currentAimBoost?.OnValueSet += CurrentAimBoostValueSet;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        currentAimBoost?.OnValueSet -= CurrentAimBoostValueSet;
    }

    /// <summary>The boost is the player's: it helps whatever cue he plays with.</summary>
    private void TakeInHand(CueData? cue)
    {
        cue?.CurrentAimBoost = currentAimBoost;
        cue?.CalculateUnderlyingStatistics();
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
