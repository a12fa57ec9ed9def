using System.Numerics;

namespace Runa;

/// <summary>A ball seen from above. It shows its object's rotation about all three axes, so it can roll.</summary>
public sealed class SphereRenderer : Renderer, IColored
{
    private readonly List<SphereLook> looks = [];
    private long frame;
    private int camerasInFrame;

    public float Radius { get; set; } = 1;

    public SphereSkin Skin { get; set; } = new(Color.White);

    public Color Color { get; set; } = Color.White;

    /// <summary>The colour of what lies below: it shines back on the sphere's lower side.</summary>
    public Color GroundColor { get; set; } = Color.Black;

    /// <summary>A circle in the world outside of which nothing of the sphere shows: the hole that it falls into.</summary>
    public (Vector2 Centre, float Radius)? Opening { get; set; }

    protected internal override void Draw(DrawList list, in Matrix4x4 worldToPixels)
    {
        var place = Transform.LocalToWorld;
        var radius = Radius * new Vector3(place.M11, place.M12, place.M13).Length();
        var pixelRadius = radius * new Vector2(worldToPixels.M11, worldToPixels.M12).Length();
        if (pixelRadius <= 0 || Color.A <= 0)
        {
            return;
        }

        var look = NextLook();
        look.Turn(Transform.Rotation);
        look.Paint(Skin, GroundColor, pixelRadius);
        look.Open(Opening, place.Translation.AsVector2(), radius);

        var right = new Vector2(worldToPixels.M11, worldToPixels.M12) * radius;
        var up = new Vector2(worldToPixels.M21, worldToPixels.M22) * radius;
        look.Draw(list, Vector2.Transform(place.Translation.AsVector2(), worldToPixels), right, up, Color);
    }

    /// <summary>The display reads materials when the whole frame is listed, so each camera needs its own.</summary>
    private SphereLook NextLook()
    {
        if (frame != Application.Time.FrameCount)
        {
            (frame, camerasInFrame) = (Application.Time.FrameCount, 0);
        }

        if (camerasInFrame == looks.Count)
        {
            looks.Add(new());
        }

        return looks[camerasInFrame++];
    }
}
