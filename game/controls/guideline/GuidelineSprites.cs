/*
 * Builds the classic guide from three two-point lines and a ghost ball, and redraws it as the aim
 * changes. Create assembles the nodes and hands their renderers to the component; from then on
 * UpdateGuideline places them from a GuidelineData, and SetAlpha and OnCurrentAimBoostValueSet
 * touch nothing but colours. The base class calls the latter on enabling and follows the boost
 * variable with it. Opacity and hue arrive by separate calls in no fixed order, so each of the two
 * keeps what the other has set.
 */
using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>The guide of the classic controls: a dashed line to the touch, a ghost ball there, and the ways of both balls.</summary>
public sealed class GuidelineSprites : GuidelineUI
{
    private const float Radius = BallMotions.Radius;

    private static readonly Color HitBallColor = Color.Hex("#FFE36B");

    public required SpriteRenderer aimCircle;
    public required GuidelineSpritesLine cueBallLine;
    public required GuidelineSpritesLine cueBallExtensionLine;
    public required GuidelineSpritesLine hitBallExtensionLine;

    public static SceneNode Create()
    {
        var circle = new SpriteRenderer { Picture = new GhostBall(), Size = new(2 * Radius), SortingOrder = TableOrder.Marks };
        // The gaps keep 1.3 radii clear at the cue ball and 1.1 at the ghost ball. UpdatePosition
        // therefore hides this line once the two centres are no more than 2.4 radii apart.
        var toTouch = CreateLine(0.68f, 1.3f * Radius, 1.1f * Radius);
        (toTouch.line.DashLength, toTouch.line.GapLength) = (toTouch.outline.DashLength, toTouch.outline.GapLength) = (2.8f, 2.3f);
        var cueBall = CreateLine(0.56f, Radius, 0);
        var hitBall = CreateLine(0.76f, 1.3f * Radius, 0);
        // Has to be set before Compose runs below, which gives the head a node only if it finds
        // one.
        hitBall.head = new() { Picture = new AimArrow(), Size = new(2.8f, 3.2f), SortingOrder = TableOrder.Ways };
        return new("Classic guide")
        {
            new GuidelineSprites { aimCircle = circle, cueBallLine = toTouch, cueBallExtensionLine = cueBall, hitBallExtensionLine = hitBall },
            Compose("To the touch", toTouch),
            Compose("Cue ball's way", cueBall),
            Compose("Struck ball's way", hitBall),
            new SceneNode("Ghost ball") { circle },
        };
    }

    public override void UpdateGuideline(GuidelineData data, bool isPointingToBall, bool isAnimatingGuideline)
    {
        aimCircle.Transform.Position = new(data.CueBallStartPosition, aimCircle.Transform.Position.Z);
        cueBallLine.UpdatePosition(data.CueStartPosition, data.CueBallStartPosition);
        cueBallExtensionLine.Node.IsActive = isPointingToBall;
        // While the guide animates the struck ball's way stays hidden, yet its points are still
        // set below, so it is already in place when it appears.
        hitBallExtensionLine.Node.IsActive = isPointingToBall && !isAnimatingGuideline;
        if (isPointingToBall)
        {
            cueBallExtensionLine.UpdatePosition(data.CueBallStartPosition, data.CueBallEndPosition);
            hitBallExtensionLine.UpdatePosition(data.HitBallStartPosition, data.HitBallEndPosition);
        }
    }

    public override void SetAlpha(float alpha)
    {
        aimCircle.Color = aimCircle.Color.WithAlpha(alpha);
        cueBallLine.SetAlpha(alpha);
        cueBallExtensionLine.SetAlpha(alpha);
        hitBallExtensionLine.SetAlpha(alpha);
    }

    public override void OnCurrentAimBoostValueSet(int value)
    {
        var isBoosted = value > 0;
        var color = isBoosted ? aimBoostColor : Color.White;
        aimCircle.Color = color.WithAlpha(aimCircle.Color.A);
        cueBallLine.UpdateColor(color);
        cueBallExtensionLine.UpdateColor(color);
        // The struck ball's way has its own colour without a boost, where the other parts turn
        // white.
        hitBallExtensionLine.UpdateColor(isBoosted ? aimBoostColor : HitBallColor);
    }

    /// <summary>
    /// The outline is 0.6 wider than the line, which leaves an edge of 0.3 on either side: a width
    /// of 0.68 gets an outline of 1.28.
    /// </summary>
    private static GuidelineSpritesLine CreateLine(float width, float startGap, float endGap) => new()
    {
        line = new() { StartWidth = width, EndWidth = width, Cap = LineCap.Round, SortingOrder = TableOrder.Ways },
        outline = new() { StartWidth = width + 0.6f, EndWidth = width + 0.6f, Cap = LineCap.Round, SortingOrder = TableOrder.Ways },
        startGap = startGap,
        endGap = endGap,
    };

    private static SceneNode Compose(string name, GuidelineSpritesLine line)
    {
        // Of one order, the nearer is drawn later.
        var node = new SceneNode(name)
        {
            line,
            new SceneNode("Edge", new() { LocalPosition = new(0, 0, 0.1f) }) { line.outline },
            new SceneNode("Line") { line.line },
        };
        if (line.head is not null)
        {
            // The head needs a node of its own, because UpdatePosition moves and turns it through
            // its Transform, and the line must not turn with it.
            node.Add(new SceneNode("Head") { line.head });
        }

        return node;
    }
}
