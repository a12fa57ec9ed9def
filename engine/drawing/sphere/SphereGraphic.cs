using System.Numerics;

namespace Runa;

/// <summary>A ball seen from above, in the interface. It is as wide as its rectangle.</summary>
public sealed class SphereGraphic : Graphic
{
    private readonly SphereLook look = new();

    public SphereGraphic() => IsHitTarget = false;

    public SphereSkin Skin { get; set; } = new(Color.White);

    /// <summary>How it is turned about all three axes. Its object's own rotation would also turn the light.</summary>
    public Quaternion Turn { get; set; } = Quaternion.Identity;

    /// <summary>The colour of what lies below: it shines back on the sphere's lower side.</summary>
    public Color GroundColor { get; set; } = Color.Black;

    /// <summary>A circle around a point, counted from the sphere's middle, outside of which nothing of it shows: the hole that it falls into.</summary>
    public (Vector2 Centre, float Radius)? Opening { get; set; }

    protected internal override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
        var area = Node.Rect.Rect;
        var radius = area.Width / 2;
        var right = new Vector2(toPixels.M11, toPixels.M12) * radius;
        if (right == Vector2.Zero || tint.A <= 0)
        {
            return;
        }

        look.Turn(Turn);
        look.Paint(Skin, GroundColor, right.Length());
        look.Open(Opening, Vector2.Zero, radius);
        look.Draw(list, Vector2.Transform(area.Centre, toPixels), right, new Vector2(toPixels.M21, toPixels.M22) * radius, tint);
    }
}
