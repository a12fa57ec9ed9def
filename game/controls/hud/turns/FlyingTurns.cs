namespace Rackmoor;

/// <summary>How the flight of the turns that are left is composed, and the area for the tap that skips it.</summary>
public static class FlyingTurns
{
    private const float BallSize = 56;

    /// <param name="from">Where the turns are counted.</param>
    /// <param name="to">The star bar.</param>
    public static SceneNode Create(RectTransform from, RectTransform to)
    {
        var tap = new NonDrawingButton();
        return new("Flying turns", Place.Fill())
        {
            // The cue ball may be on its way back meanwhile, and the match locked: the tap counts all the same.
            new Canvas { OverrideSorting = true, SortingOrder = InputBlocker.Order + 1 },
            new NonDrawingGraphic(),
            tap,
            new TurnsLeftAnimationManager { nonDrawingGraphic = tap },
            new ItemsMoveWithEmphasisAnimation
            {
                itemBlueprint = FlyingTurn.CreateBlueprint(BallSize),
                startPosition = from,
                endPosition = to,
                midPositionOffsetRelativeToStartPosition = new(230, -210, 0),
                midPositionRandomRadius = new(150, 60),
                delayBetweenItems = 0.16f,
                firstPartMovementCurve = new(new CurveKey(0, 0, 0, 4.5f), new CurveKey(0.42f, 1)),
                firstPartOpacityCurve = AnimationCurve.Linear(0, 1, 1, 1),
                secondPartMovementCurve = new(new CurveKey(0, 0), new CurveKey(0.5f, 1, 4.5f)),
            },
        };
    }
}
