using System.Numerics;

namespace Runa;

/// <summary>Draws the particles of one system.</summary>
internal sealed class ParticleView
{
    // Colours have their alpha multiplied in: without it they are added to what lies behind.
    private const uint NoAlpha = 0x00FFFFFF;

    private PaintedPicture? painted;
    private int mostQuads;

    public void Draw(DrawList list, ParticleSystem system, in Matrix4x4 toPixels, Color tint, float pixelsPerUnit)
    {
        var effect = system.Effect;
        var grow = 0.5f;
        if (effect.Picture is { } picture)
        {
            var size = effect.Size.Max;
            painted = Application.Pictures.Get(painted, picture, new(size), pixelsPerUnit);
            if (painted.Texture is null)
            {
                return;
            }

            grow = 0.5f + picture.Bleed / size;
        }

        var texture = effect.Picture is null ? null : painted?.Texture;
        var (right, up) = (new Vector2(toPixels.M11, toPixels.M12), new Vector2(toPixels.M21, toPixels.M22));
        foreach (ref readonly var particle in system.Living)
        {
            var share = particle.Age / particle.Life;
            var half = particle.Size * (effect.SizeOverLife?.Invoke(share) ?? 1) * grow;
            var color = (particle.Color * effect.Colors.Evaluate(share) * tint).ToPremultiplied() & (effect.Glows ? NoAlpha : uint.MaxValue);
            var (sin, cos) = MathF.SinCos(particle.Angle);
            var (x, y) = ((right * cos + up * sin) * half, (up * cos - right * sin) * half);
            var centre = Vector2.Transform(particle.Position, toPixels);
            list.Quad(
                texture,
                [new(centre - x - y, color, new(0, 1)), new(centre - x + y, color, new(0, 0)), new(centre + x + y, color, new(1, 0)), new(centre + x - y, color, new(1, 1))],
                effect.Material);
        }

        // Empty ones take the place of those that have died: a frame that is built like the last one is drawn only where it differs.
        mostQuads = Math.Max(mostQuads, system.Count);
        for (var i = system.Count; i < mostQuads; i++)
        {
            var place = new Vertex(new(toPixels.M41, toPixels.M42), 0, default);
            list.Quad(texture, [place, place, place, place], effect.Material);
        }
    }
}
