namespace Rackmoor;

/// <summary>True while the match must ignore what the player does: as long as anybody has a reason for it.</summary>
public class BlockGameplayInputVariable : Variable<bool>
{
    private readonly HashSet<object> reasons = [];

    public new bool Value => base.Value;

    public void Set(object reason, bool isBlocked)
    {
        _ = isBlocked ? reasons.Add(reason) : reasons.Remove(reason);
        base.Value = reasons.Count > 0;
    }

    /// <summary>The match is over, and with it whatever it was in the middle of.</summary>
    public void Clear()
    {
        reasons.Clear();
        base.Value = false;
    }

    public override void ResetVariable()
    {
        reasons.Clear();
        base.ResetVariable();
    }
}
