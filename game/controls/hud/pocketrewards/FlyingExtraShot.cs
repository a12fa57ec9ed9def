namespace Rackmoor;

/// <summary>How the flight of an extra shot from its pocket into the display of turns is composed.</summary>
public static class FlyingExtraShot
{
    private const float Size = 84;

    /// <param name="to">Where the turns are counted.</param>
    public static SceneNode Create(RectTransform to)
    {
        var start = Place.Centre(0, 0);
        return new("Flying extra shot", Place.Fill())
        {
            new SceneNode("Pocket", start),
            new PocketRewardExtraShotAnimationManager(),
            new ItemsMoveWithEmphasisAnimation
            {
                itemBlueprint = new("Extra shot", () => new("Extra shot", Place.Centre(Size, Size)) { new Image { Picture = Icons.ExtraShots, IsHitTarget = false }, new ItemMoveWithEmphasis() }),
                startPosition = start,
                endPosition = to,
                midPositionOffsetRelativeToStartPosition = new(0, -90, 0),
                midPositionRandomRadius = new(20, 10),
                firstPartMovementCurve = new(new CurveKey(0, 0, 0, 4.5f), new CurveKey(0.45f, 1)),
                secondPartMovementCurve = new(new CurveKey(0, 0), new CurveKey(0.6f, 1, 4.5f)),
            },
        };
    }
}
