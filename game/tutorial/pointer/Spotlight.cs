using System.Numerics;

namespace Rackmoor;

/// <summary>Keeps the hole of a dark sheet over the thing that is spoken of.</summary>
public sealed class Spotlight : SceneComponent
{
    private const float Margin = 16;

    public UITag? subject;
    public float darkness = 0.6f;

    protected override void OnEnable() => Follow();

    protected override void OnLateUpdate() => Follow();

    private void Follow() => GetComponent<Image>()?.Picture = new DarkSheet(FindHole(), darkness);

    /// <summary>In whole units: a sheet is painted anew only when its hole has really moved.</summary>
    private Rect FindHole()
    {
        if (subject is not { } tag || UIMark.Find(tag) is not RectTransform target)
        {
            return default;
        }

        // A button that wiggles keeps its size here; what turns and scales its place counts.
        var place = target.Parent!;
        var (centre, half) = (place.ToLocal(target.ToWorld(new(target.Rect.Centre, 0))), new Vector3(target.Rect.Size / 2 + new Vector2(Margin), 0));
        var (one, other) = (Transform.ToLocal(place.ToWorld(centre - half)).AsVector2(), Transform.ToLocal(place.ToWorld(centre + half)).AsVector2());
        var (sheet, hole) = (Node.Rect.Rect, Rect.Between(Vector2.Min(one, other), Vector2.Max(one, other)));
        return new(MathF.Round(hole.X - sheet.X), MathF.Round(sheet.Top - hole.Top), MathF.Round(hole.Width), MathF.Round(hole.Height));
    }
}
