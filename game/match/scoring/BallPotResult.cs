namespace Rackmoor;

/// <summary>What one pot of the turn achieved. Each score rule fills in its own part.</summary>
public sealed class BallPotResult(BallPocketCollision collision)
{
    public BallPocketCollision Collision { get; } = collision;

    public bool IsTarget { get; set; }

    public bool IsConsecutive { get; set; }

    public int ConsecutiveCounter { get; set; }

    public bool IsCombination { get; set; }

    public bool IsMultiShot { get; set; }

    public bool IsCushion { get; set; }
}

public class BallPotResultArrayVariable : ArrayVariable<BallPotResult>
{
    public BallPotResult? GetResult(BallPocketCollision collision) => Array.Find(Values, result => result.Collision == collision);

    public BallPotResult AddValue(BallPocketCollision collision)
    {
        var result = new BallPotResult(collision);
        AddValue(result);
        return result;
    }
}
