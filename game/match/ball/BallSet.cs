/*
 * Each set answers for one ball whether a rule concerns it: any ball, or those matched by number,
 * by type or by both.
 */
namespace Rackmoor;

/// <summary>A choice of balls, for rules that care only for some.</summary>
public abstract class BallSet : DataAsset
{
    public abstract bool IsBallFromSet(Ball ball);
}

public sealed class BallSetAny : BallSet
{
    public override bool IsBallFromSet(Ball ball) => true;
}

public sealed class BallSetByNumber : BallSet
{
    /// <summary>
    /// Empty, as by default, it matches no ball; 0 stands for the cue ball.
    /// </summary>
    public int[] numbers = [];

    public override bool IsBallFromSet(Ball ball) => numbers.Contains(ball.Number);
}

public sealed class BallSetByType : BallSet
{
    public BallType[] types = [];

    public override bool IsBallFromSet(Ball ball) => types.Contains(ball.Type);
}

public sealed class BallSetSpecific : BallSet
{
    public BallType ballType;
    public int number;

    /// <summary>
    /// Both must match: Solid with number 12 finds no ball, since 12 is striped.
    /// </summary>
    public override bool IsBallFromSet(Ball ball) => ball.Type == ballType && ball.Number == number;
}
