namespace Rackmoor;

/// <summary>The sea around the cities, with what floats on it and over it.</summary>
public static class Sea
{
    public static SceneNode Create() => new("Sea", Place.Fill())
    {
        new Image { Picture = new SeaPicture() },
        Float("whale", Place.At(0, 0, 92, 92, 100, 66), 10, 3.2f),
        Float("sailboat", Place.At(1, 1, 116, 116, -300, -34), -46, 14),
        Float("cloud", Place.At(0, 1, 190, 190, 480, 34), 70, 24),
        Float("cloud", Place.At(0, 0, 150, 150, 330, -26), -50, 19),
        Float("cloud", Place.At(1, 0.5f, 230, 230, 78, 190), -60, 27),
    };

    private static SceneNode Float(string picture, RectTransform place, float way, float seconds) => new(picture, place)
    {
        new Image { Picture = new ImageFile($"map/{picture}.webp"), IsHitTarget = false },
        new Drift(way, seconds),
    };

    /// <summary>Goes to and fro.</summary>
    private sealed class Drift(float way, float seconds) : SceneComponent
    {
        protected override void OnStart() =>
            Node.Rect.AnchoredMoveToX(Node.Rect.AnchoredPosition.X + way, seconds).WithEase(Ease.InOutSine).BackAndForth();
    }
}
