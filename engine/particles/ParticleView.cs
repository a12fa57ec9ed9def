using System.Numerics;

namespace Runa;

/// <summary>Draws the particles of one system.</summary>
internal sealed class ParticleView
{
    // Colours have their alpha multiplied in: without it they are added to what lies behind.
    private const uint NoAlpha = 0x00FFFFFF;

    /// <summary>Paper seen from its edge still shows as a line.</summary>
    private const float Edge = 0.12f;

    private const float TailAlpha = 0.6f;

    private static readonly Color Back = new(0.76f, 0.76f, 0.82f);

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
            var front = MathF.Cos(particle.Roll);
            var light = particle.Color * effect.Colors.Evaluate(share) * tint * (front < 0 ? Back : Color.White);
            var color = Mix(effect, light);
            var (sin, cos) = MathF.SinCos(particle.Angle);
            var (x, y) = ((right * cos + up * sin) * half * Math.Max(Edge, Math.Abs(front)), (up * cos - right * sin) * half);
            var centre = Vector2.Transform(particle.Position, toPixels);
            if (effect.Tail > 0)
            {
                DrawTail(list, texture, effect, centre, Vector2.TransformNormal(particle.Velocity, toPixels), half * right.Length(), Mix(effect, light.WithAlpha(light.A * TailAlpha)));
            }

            list.Quad(
                texture,
                [new(centre - x - y, color, new(0, 1)), new(centre - x + y, color, new(0, 0)), new(centre + x + y, color, new(1, 0)), new(centre + x - y, color, new(1, 1))],
                effect.Material);
        }

        // Empty ones take the place of those that have died: a frame that is built like the last one is drawn only where it differs.
        var quads = system.Count * (effect.Tail > 0 ? 2 : 1);
        mostQuads = Math.Max(mostQuads, quads);
        for (var i = quads; i < mostQuads; i++)
        {
            var place = new Vertex(new(toPixels.M41, toPixels.M42), 0, default);
            list.Quad(texture, [place, place, place, place], effect.Material);
        }
    }

    /// <summary>Half of the picture, drawn out against the way that the particle flies: bright at its head, gone at its end.</summary>
    private static void DrawTail(DrawList list, Texture2D? texture, ParticleEffect effect, Vector2 head, Vector2 velocity, float half, uint color)
    {
        var speed = velocity.Length();
        var ahead = speed > 0 ? velocity / speed : Vector2.UnitX;
        var (end, side) = (head - ahead * (half + speed * effect.Tail), new Vector2(-ahead.Y, ahead.X) * half * 0.5f);
        list.Quad(texture, [new(end - side, color, new(0, 1)), new(end + side, color, new(0, 0)), new(head + side, color, new(0.5f, 0)), new(head - side, color, new(0.5f, 1))], effect.Material);
    }

    private static uint Mix(ParticleEffect effect, Color light) => light.ToPremultiplied() & (effect.Glows ? NoAlpha : uint.MaxValue);
}
