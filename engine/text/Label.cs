using System.Numerics;

namespace Runa;

/// <summary>
/// Shows a text in its rectangle. It may hold tags: &lt;color=yellow&gt;, &lt;b&gt;, &lt;size=150%&gt;, &lt;sprite name="coin"&gt;.
/// </summary>
public class Label : Graphic, IContentSize
{
    /// <summary>Texts are painted a little too wide, in pixels, so that a number that counts up can keep its texture.</summary>
    private const float WidthStep = 16;

    private readonly PictureView view = new();
    private readonly InlinePictures inlinePictures = new();
    private readonly FittedText fitted = new();
    private readonly FittedText unbroken = new();
    private readonly FittedText unlimited = new();
    private ShapedText? shaped;
    private TextPicture? picture;

    public string Text
    {
        get;
        set => Change(ref field, value);
    }
    = "";

    public TextStyle Style
    {
        get;
        set => Change(ref field, value);
    }
    = new();

    /// <summary>Off: tags are shown as they stand. For what players typed.</summary>
    public bool HasMarkup
    {
        get;
        set => Change(ref field, value);
    }
    = true;

    public TextAlign Align { get; set; } = TextAlign.Centre;

    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;

    /// <summary>Goes on in a new line where the rectangle ends.</summary>
    public bool Wraps { get; set; }

    public TextOverflow Overflow { get; set; }

    /// <summary>The font may shrink down to this size until the text fits its rectangle.</summary>
    public float? MinSize { get; set; }

    /// <summary>The size from which it shrinks; the style's own unless it is set.</summary>
    public float? MaxSize { get; set; }

    /// <summary>The size that the text has now.</summary>
    public float FontSize => Layout.FontSize;

    /// <summary>All of the text fits its rectangle, and no word of it is cut.</summary>
    public bool HasRoom => TextFitter.HasRoom(Shaped, Style, Room, FontSize);

    /// <summary>The width of the text if no line is broken.</summary>
    public float PreferredWidth => unbroken.Get(Shaped, Style, FullSize with { Area = new(float.PositiveInfinity) }).Size.X;

    /// <summary>The height that the text needs at its present width.</summary>
    public float PreferredHeight => unlimited.Get(Shaped, Style, FullSize with { Area = new(Node.Rect.Rect.Width, float.PositiveInfinity) }).Size.Y;

    /// <summary>Without tags; a picture counts as one.</summary>
    public int CharacterCount => Layout.Source.Text.Length;

    private TextRoom Room => new(Node.Rect.Rect.Size, Wraps, Overflow, MinSize ?? MaxSize ?? Style.Size, MaxSize ?? Style.Size);

    private TextRoom FullSize => Room with { MinSize = MaxSize ?? Style.Size, Overflow = TextOverflow.Show };

    private ShapedText Shaped => shaped?.FontsVersion == Application.Fonts.Version
        ? shaped
        : shaped = new(HasMarkup ? Markup.Read(Text) : MarkedText.Unmarked(Text), Style);

    private TextLayout Layout => fitted.Get(Shaped, Style, Room);

    /// <summary>Where a character stands in the label's own space: from its foot to the top of a capital letter.</summary>
    public Rect GetCharacterArea(int character)
    {
        var block = Block;
        var place = Layout.PlaceOf(character, block.Width, Align);
        return new(block.X + place.X, block.Top - place.Top, place.Width, place.Height);
    }

    /// <summary>A character's corners in the world: bottom left, top left, top right, bottom right.</summary>
    public void GetCharacterCorners(int character, Span<Vector3> corners)
    {
        var area = GetCharacterArea(character);
        corners[0] = Transform.ToWorld(new(area.X, area.Y, 0));
        corners[1] = Transform.ToWorld(new(area.X, area.Top, 0));
        corners[2] = Transform.ToWorld(new(area.Right, area.Top, 0));
        corners[3] = Transform.ToWorld(new(area.Right, area.Y, 0));
    }

    protected internal override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
        if (Text.Length == 0)
        {
            return;
        }

        if (picture is null || !ReferenceEquals(picture.Layout, Layout) || picture.Align != Align)
        {
            picture = new(Layout, Align);
        }

        var block = Block;
        var scale = view.Settle(PixelsPerUnit, toPixels);
        var size = new Vector2(MathF.Ceiling(block.Width * scale / WidthStep) * WidthStep, MathF.Ceiling(block.Height * scale)) / scale;
        var left = block.X - TextLayout.Indent(size.X - block.Width, Align);
        view.Draw(list, picture, new(left, block.Top - size.Y, size.X, size.Y), PixelsPerUnit, toPixels, tint, Material);
        inlinePictures.Draw(list, Layout, block, Align, PixelsPerUnit, toPixels, tint);
    }

    /// <summary>The part of the rectangle that the lines take.</summary>
    private Rect Block
    {
        get
        {
            var (area, size) = (Node.Rect.Rect, Layout.Size);
            var free = area.Height - size.Y;
            var above = VerticalAlign switch
            {
                VerticalAlign.Top => 0,
                VerticalAlign.Middle => free / 2,
                _ => free,
            };
            return new(area.X + TextLayout.Indent(area.Width - size.X, Align), area.Top - above - size.Y, size.X, size.Y);
        }
    }

    private void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            shaped = null;
        }
    }
}
