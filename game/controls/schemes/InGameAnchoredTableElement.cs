using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>Keeps an interface element half way between a thing on the table and the edge of the screen.</summary>
public sealed class InGameAnchoredTableElement(UITag targetTag) : UIAnchorToUITagObject(targetTag)
{
    public required RectTransform edgeScreenRectTransform;

    protected override void UpdateAnchorPosition(Vector2 position)
    {
        var edge = edgeScreenRectTransform.LocalPosition;
        Transform.LocalPosition = new(ConstrainPosition((position + new Vector2(edge.X, edge.Y)) / 2), 0);
    }
}
