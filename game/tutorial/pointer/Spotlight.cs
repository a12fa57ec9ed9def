using System.Numerics;

namespace Rackmoor;

/// <summary>Keeps holes in a dark sheet over the things that are spoken of.</summary>
public sealed class Spotlight : SceneComponent
{
    private const float Margin = 16;
    private const float Roundness = 30;

    public UITag? subject;

    /// <summary>What is meant on the table.</summary>
    public Func<IEnumerable<TableSpot>> findSpots = () => [];

    public float darkness = 0.6f;

    protected override void OnEnable() => Follow();

    protected override void OnLateUpdate() => Follow();

    private void Follow()
    {
        var holes = GameplayService.Instance.GameplayCamera.Value is { } camera ? findSpots().Select(spot => FindHole(spot, camera)) : [];
        if (subject is { } tag && UIMark.Find(tag) is RectTransform target)
        {
            holes = holes.Prepend(new(FindArea(target), Roundness));
        }

        GetComponent<Image>()?.Picture = new DarkSheet(darkness, [.. holes]);
    }

    private Rect FindArea(RectTransform target)
    {
        // A button that wiggles keeps its size here; what turns and scales its place counts.
        var place = target.Parent!;
        var (centre, half) = (place.ToLocal(target.ToWorld(new(target.Rect.Centre, 0))), new Vector3(target.Rect.Size / 2 + new Vector2(Margin), 0));
        return Between(place.ToWorld(centre - half), place.ToWorld(centre + half));
    }

    private SheetHole FindHole(TableSpot spot, Camera camera)
    {
        var (centre, half) = (new Vector3(spot.Centre, 0), new Vector3(spot.Radius, spot.Radius, 0));
        var area = Between(camera.WorldToScreen(centre - half), camera.WorldToScreen(centre + half));
        return new(area, area.Width / 2);
    }

    /// <summary>In whole units: a sheet is painted anew only when its holes have really moved.</summary>
    private Rect Between(Vector3 one, Vector3 other)
    {
        var (first, second) = (Transform.ToLocal(one).AsVector2(), Transform.ToLocal(other).AsVector2());
        var (sheet, hole) = (Node.Rect.Rect, Rect.Between(Vector2.Min(first, second), Vector2.Max(first, second)));
        return new(MathF.Round(hole.X - sheet.X), MathF.Round(sheet.Top - hole.Top), MathF.Round(hole.Width), MathF.Round(hole.Height));
    }
}
