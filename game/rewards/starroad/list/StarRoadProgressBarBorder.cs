namespace Rackmoor;

/// <summary>One end of the road's bar.</summary>
public sealed class StarRoadProgressBarBorder(bool isLeft) : SceneComponent
{
    private const float Length = 190;

    private readonly Image image = new();

    public static SceneNode Create(bool isLeft, float height, float thickness)
    {
        var border = new StarRoadProgressBarBorder(isLeft);
        return new("End", Place.At(isLeft ? 1 : 0, 0.5f, Length, thickness, 0, height))
        {
            border,
            new Image { Picture = new RoadBand(IsFilled: false, HasLeftEnd: isLeft, HasRightEnd: !isLeft) },
            // A little over its neighbour, or the dark band would show between them.
            new SceneNode("Fill", Place.Fill(isLeft ? 3 : -1, 3, isLeft ? -1 : 3, 3)) { border.image },
        };
    }

    public void SetFilled(bool isFilled)
    {
        image.Picture = new RoadBand(IsFilled: true, HasLeftEnd: isLeft, HasRightEnd: !isLeft);
        image.Enabled = isFilled;
    }
}
