using System.Numerics;

namespace Rackmoor;

/// <summary>
/// Is told what happens on a simulated table, in the middle of the step in which it happens. Balls go by their index. It
/// may stop and place balls, but not start another step.
/// </summary>
public interface ISimulationListener
{
    /// <param name="force">The speed with which they came together.</param>
    void OnBallsHit(int ballA, int ballB, float force);

    void OnCushionHit(int ball, LineSegment segment, float force);

    void OnCornerHit(int ball, Vector2 corner, float force);

    /// <summary>A pocket has caught the ball.</summary>
    void OnBallCaught(int ball, Pocket pocket, float force);

    /// <summary>The ball has rolled out of sight.</summary>
    void OnBallGone(int ball);
}
