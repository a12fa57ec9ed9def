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

        // A button that wiggles keeps its size here.
        var (sheet, size) = (Node.Rect.Rect, target.Rect.Size + new Vector2(2 * Margin));
        var centre = Transform.ToLocal(target.ToWorld(new(target.Rect.Centre, 0)));
        return new(MathF.Round(centre.X - size.X / 2 - sheet.X), MathF.Round(sheet.Top - centre.Y - size.Y / 2), MathF.Round(size.X), MathF.Round(size.Y));
    }
}
