using System.Numerics;

namespace Korvelin.Rackmoor.InGame;

/// <summary>A line of the classic guide, with a dark edge that keeps it readable on any cloth.</summary>
public sealed class GuidelineSpritesLine : SceneComponent
{
    private const float OutlineAlpha = 0.45f;

    public required LineRenderer line;
    public required LineRenderer outline;

    /// <summary>Lies at the end and points on.</summary>
    public SpriteRenderer? head;

    /// <summary>Left free at both ends, so that the line doesn't cross the balls there.</summary>
    public float startGap;
    public float endGap;

    private Color color = Color.White;
    private float alpha = 1;

    public void ShowLine() => Node.IsActive = true;

    public void Hide() => Node.IsActive = false;

    public void UpdatePosition(Vector2 start, Vector2 end)
    {
        var length = Vector2.Distance(start, end);
        var isLongEnough = length > startGap + endGap;
        line.Enabled = outline.Enabled = isLongEnough;
        head?.Enabled = isLongEnough;
        if (isLongEnough)
        {
            var direction = (end - start) / length;
            var (from, to) = (new Vector3(start + direction * startGap, 0), new Vector3(end - direction * endGap, 0));
            line.SetPoints(from, to);
            outline.SetPoints(from, to);
            head?.Transform.Position = to;
            head?.Transform.LocalAngle = float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));
        }
    }

    public void UpdateColor(Color newColor)
    {
        color = newColor;
        Tint();
    }

    public void SetAlpha(float newAlpha)
    {
        alpha = newAlpha;
        Tint();
    }

    protected override void OnWake() => Tint();

    private void Tint()
    {
        var tint = color.WithAlpha(color.A * alpha);
        line.Colors = tint;
        head?.Color = tint;
        outline.Colors = Color.Black.WithAlpha(OutlineAlpha * alpha);
    }
}
