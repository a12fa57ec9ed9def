namespace Rackmoor;

/// <summary>What happened in the last shot, in order.</summary>
public sealed class ShotResults
{
    public readonly List<BallPocketCollision> pocketCollisions = new(10);
    public readonly List<BallCollision> cushionCollisions = new(10);
    public readonly List<BallBallCollision> ballCollisions = new(10);

    public IReadOnlyList<BallPocketCollision> PocketCollisions => pocketCollisions;

    /// <summary>Of balls in play with cushions, and of any ball with their corners.</summary>
    public IReadOnlyList<BallCollision> CushionCollisions => cushionCollisions;

    /// <summary>The ball that the cue ball hit first.</summary>
    public Ball? FirstCollision =>
        ballCollisions is [var first, ..] ? first.BallA.Type == BallType.Cue ? first.BallB : first.BallA : null;

    public void BallPocketed(BallPocketCollision collision) => pocketCollisions.Add(collision);

    public void BallCushionCollision(BallCollision collision) => cushionCollisions.Add(collision);

    public void BallBallCollision(BallBallCollision collision) => ballCollisions.Add(collision);

    public void Clear()
    {
        pocketCollisions.Clear();
        cushionCollisions.Clear();
        ballCollisions.Clear();
    }
}
