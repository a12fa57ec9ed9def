namespace Rackmoor;

/// <summary>Marks a ball that the level wants potted.</summary>
public sealed class BallTargetter : SceneComponent
{
    public bool isTarget;

    public bool IsTarget => isTarget;
}
