using System.Numerics;

namespace Runa;

/// <summary>Shows a picture in the scene, its middle being the object's place. It is painted for the size that it has on the screen.</summary>
public sealed class SpriteRenderer : Renderer, IColored
{
    private readonly PictureView view = new();
    private Vector2? size;

    public Picture? Picture { get; set; }

    /// <summary>A picture that has a size of its own.</summary>
    public Sprite? Sprite
    {
        get;
        set
        {
            field = value;
            Picture = value?.Picture;
        }
    }

    /// <summary>In units. Pictures paint themselves anew for any size; until it is set, it is the sprite's own.</summary>
    public Vector2 Size
    {
        get => size ?? Sprite?.Size ?? Vector2.One;
        set => size = value;
    }

    public Color Color { get; set; } = Color.White;

    public Material? Material { get; set; }

    protected internal override void Draw(DrawList list, in Matrix4x4 worldToPixels)
    {
        if (Picture is null || Color.A <= 0)
        {
            return;
        }

        view.Draw(list, Picture, new(-Size.X / 2, -Size.Y / 2, Size.X, Size.Y), list.PixelsPerUnit, Transform.LocalToWorld * worldToPixels, Color, Material);
    }
}
