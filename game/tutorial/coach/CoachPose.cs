namespace Rackmoor;

/// <summary>What the coach does while he speaks.</summary>
public enum CoachPose
{
    Hello,
    Tip,
    Yes,
    No,
    Oops,
    Sorry,
    Dunno,
}
