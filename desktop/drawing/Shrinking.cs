using System.Numerics;

namespace Runa.Desktop;

/// <summary>Finds what is drawn much smaller than it was painted.</summary>
internal static class Shrinking
{
    // Down to about two thirds of its width, a texture looks right without smaller copies.
    private const float LargestShare = 2.2f;

    /// <summary>Whether a triangle of the command squeezes several of the texture's pixels into one.</summary>
    public static bool IsStrong(DrawList frame, in DrawCommand command)
    {
        if (command.Texture is not { } texture || texture is RenderTexture)
        {
            return false;
        }

        var size = new Vector2(texture.Width, texture.Height);
        var vertices = frame.Vertices;
        var indices = frame.Indices.Slice(command.FirstIndex, command.IndexCount);
        for (var i = 0; i + 2 < indices.Length; i += 3)
        {
            ref readonly var a = ref vertices[indices[i]];
            ref readonly var b = ref vertices[indices[i + 1]];
            ref readonly var c = ref vertices[indices[i + 2]];
            var painted = Area((b.TexCoord - a.TexCoord) * size, (c.TexCoord - a.TexCoord) * size);
            var shown = Area(b.Position - a.Position, c.Position - a.Position);
            if (painted > LargestShare * shown && shown > 0)
            {
                return true;
            }
        }

        return false;
    }

    private static float Area(Vector2 u, Vector2 v) => MathF.Abs(u.X * v.Y - u.Y * v.X);
}
