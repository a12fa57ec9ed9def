using System.Numerics;

namespace Rackmoor;

/// <summary>A pocket on the table's scene object.</summary>
/// <param name="representation">The same one that the table's physics knows.</param>
/// <param name="hole">Where the player sees it.</param>
public sealed class VisualPocket(Pocket representation, PocketHole hole) : SceneComponent
{
    public PocketType type;

    /// <summary>Where a light shows that this pocket is the one to hit.</summary>
    public Transform? highlightPlaceholder;

    public Pocket PocketRepresentation => representation;

    public PocketHole Hole => hole;

    public PocketType Type => type;

    public Transform? HighlightPlaceholder => highlightPlaceholder;

    /// <summary>Where a ball was last aimed at to fall in here.</summary>
    public Vector2 SelectedAimPosition { get; set; }

    /// <summary>Shows how the ball falls in, also when the table has forgotten it already.</summary>
    public void Swallow(Ball ball)
    {
        if (ball.ballMeshRenderer is { } body)
        {
            SinkingBall.Create(ball, body, this).Enter(Node);
        }
    }
}
