using System.Collections.Immutable;
using System.Numerics;

namespace Rackmoor;

/// <summary>Small clouds that fly by before the large ones: whoever looks travels.</summary>
/// <param name="getClosed">How far the large ones are closed. Without them there are no small ones.</param>
/// <param name="direction">-1 for whoever travels to the right, else 1.</param>
public sealed class PassingClouds(Func<float> getClosed, int direction) : SceneComponent
{
    /// <summary>Their way leads past the view by so much on each side.</summary>
    private const float Margin = 260;

    /// <summary>The near ones are larger, and faster.</summary>
    private static readonly ImmutableArray<(float Height, float Size, float Speed, float Start)> Clouds =
        [(0.86f, 170, 520, 0.1f), (0.66f, 240, 800, 0.75f), (0.44f, 150, 460, 0.5f), (0.24f, 270, 920, 0.3f), (0.08f, 200, 640, 0.9f)];

    private readonly List<Image> images = [];

    public static SceneNode Create(Func<float> getClosed, int direction = -1)
    {
        var passing = new PassingClouds(getClosed, direction);
        var node = new SceneNode("Passing clouds", Place.Fill()) { passing };
        foreach (var (height, size, _, _) in Clouds)
        {
            var image = new Image { Picture = new ImageFile("map/cloud.webp"), IsHitTarget = false };
            passing.images.Add(image);
            node.Add(new SceneNode("Cloud", new RectTransform { AnchorMin = new(0, height), AnchorMax = new(0, height), SizeDelta = new(size) }) { image });
        }

        return node;
    }

    protected override void OnWake() => OnLateUpdate();

    protected override void OnLateUpdate()
    {
        var way = Node.Rect.Rect.Width + 2 * Margin;
        var alpha = Math.Clamp(2 * getClosed() - 1, 0, 1);
        for (var i = 0; i < images.Count; i++)
        {
            var gone = (Clouds[i].Start + (float)(Application.Time.Now * Clouds[i].Speed / way % 1)) % 1;
            images[i].Color = Color.White.WithAlpha(alpha);
            images[i].Node.Rect.AnchoredPosition = new Vector2((direction > 0 ? gone : 1 - gone) * way - Margin, 0);
        }
    }
}
