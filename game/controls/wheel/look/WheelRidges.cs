namespace Rackmoor;

/// <summary>Lays the ridges round the wheel, as far as it has rolled.</summary>
public sealed class WheelRidges(RectTransform roll, float radius, SceneNode[] ridges) : SceneComponent
{
    /// <summary>So many pass by while the wheel rolls as far as it is high: then it looks the same again.</summary>
    private const int PerHeight = 10;

    /// <summary>Between two ridges, in radians.</summary>
    private const float Gap = 2f / PerHeight;

    public static SceneNode Create(RectTransform roll, float radius)
    {
        var ridges = new SceneNode[(int)(MathF.PI / Gap) + 1];
        for (var i = 0; i < ridges.Length; i++)
        {
            var place = Place.Fill(left: 3, right: 3);
            (place.AnchorMin, place.AnchorMax) = (new(0, 0.5f), new(1, 0.5f));
            place.SizeDelta = place.SizeDelta with { Y = radius * Gap * 0.66f };
            ridges[i] = new("Ridge", place) { new Image { Picture = new WheelRidge(), IsHitTarget = false } };
        }

        return new("Ridges", Place.Fill()) { new WheelRidges(roll, radius, ridges), ridges };
    }

    protected override void OnLateUpdate()
    {
        var first = roll.AnchoredPosition.Y / radius % Gap;
        for (var i = 0; i < ridges.Length; i++)
        {
            var angle = first + (i - ridges.Length / 2) * Gap;
            var (sin, cos) = MathF.SinCos(angle);
            ridges[i].IsActive = cos > 0.05f && MathF.Abs(angle) < MathF.PI / 2;
            ridges[i].Rect.AnchoredPosition = new(0, sin * radius);
            ridges[i].Rect.LocalScale = new(1, cos, 1);
        }
    }
}
