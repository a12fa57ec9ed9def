using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>Strikes something out, such as an old price: a line from the lower left of one thing to the upper right of another.</summary>
public sealed class Strikethrough : SceneComponent
{
    public Image? strikeImage;

    /// <summary>Without both there is no line.</summary>
    public Graphic? startGraphic;
    public Graphic? endGraphic;

    /// <summary>Moves the line's ends, in the world.</summary>
    public Vector3 startOffset;
    public Vector3 endOffset;

    /// <summary>In a text the line may begin later and end earlier.</summary>
    public int startCharacterOffset;
    public int endCharacterOffset;

    /// <summary>The line is as high as what it strikes out; else it has a height of its own, in the middle.</summary>
    public bool overrideY = true;
    public float lineHeight = 14;

    private RectTransform rectTransform = null!;

    /// <summary>A red line through both.</summary>
    public static SceneNode Create(Graphic from, Graphic to)
    {
        var line = new Image { Picture = new StrikeLine(), IsHitTarget = false };
        return new("Strikethrough", new RectTransform { Pivot = Vector2.Zero, SizeDelta = Vector2.Zero })
        {
            line,
            new Strikethrough { strikeImage = line, startGraphic = from, endGraphic = to },
        };
    }

    /// <summary>Follows a text that has changed.</summary>
    public void Refresh()
    {
        if (!startGraphic.Exists() || !endGraphic.Exists())
        {
            return;
        }

        var (start, end) = (GetBottomLeft(startGraphic) + startOffset, GetTopRight(endGraphic) + endOffset);
        var matrix = rectTransform.LocalToWorld;
        var scale = new Vector2(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length());
        var span = end - start;
        var height = overrideY ? span.Y / scale.Y : lineHeight;
        rectTransform.Position = overrideY ? start : start + new Vector3(0, (span.Y - lineHeight * scale.Y) / 2, 0);
        rectTransform.SizeDelta = new(span.X / scale.X, height);
    }

    protected override void OnStart()
    {
        rectTransform = Node.Rect;
        ResumableSurrogate.StartResumable(RefreshAfterLayout(), this);
    }

    private static Vector3 GetCorner(Graphic graphic, int character, int corner)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        if (graphic.GetComponent<Label>() is { CharacterCount: > 0 and var count } label)
        {
            label.GetCharacterCorners(Math.Clamp(character < 0 ? count + character : character, 0, count - 1), corners);
        }
        else
        {
            graphic.Node.Rect.GetWorldCorners(corners);
        }

        return corners[corner];
    }

    private Vector3 GetBottomLeft(Graphic graphic) => GetCorner(graphic, Math.Max(0, startCharacterOffset), 0);

    private Vector3 GetTopRight(Graphic graphic) => GetCorner(graphic, -1 - Math.Max(0, endCharacterOffset), 2);

    private IEnumerator RefreshAfterLayout()
    {
        yield return null;
        Refresh();
    }
}
