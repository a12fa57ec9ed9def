using System.Numerics;

namespace Runa.Desktop;

/// <summary>What a command does with its texture.</summary>
internal static class TextureUse
{
    // Down to about two thirds of its width, a texture looks right without smaller copies of itself.
    private const float LargestShare = 2.2f;
    private const float Rounding = 0.001f;

    /// <summary>Whether a triangle squeezes several of the texture's pixels into one.</summary>
    public static bool IsStronglyShrunk(DrawList frame, in DrawCommand command)
    {
        var size = new Vector2(command.Texture!.Width, command.Texture.Height);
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

    /// <summary>Whether the command shows what lies beyond the texture's edges.</summary>
    public static bool LeavesEdges(DrawList frame, in DrawCommand command)
    {
        foreach (ref readonly var vertex in frame.Vertices.Slice(command.FirstVertex, command.VertexCount))
        {
            var place = vertex.TexCoord;
            if (MathF.Min(place.X, place.Y) < -Rounding || MathF.Max(place.X, place.Y) > 1 + Rounding)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Whether the command is one upright rectangle in which each pixel of the texture covers one of the target.</summary>
    public static bool LiesOnPixels(DrawList frame, in DrawCommand command)
    {
        var vertices = frame.Vertices.Slice(command.FirstVertex, command.VertexCount);
        if (vertices.Length != 4)
        {
            return false;
        }

        var size = new Vector2(command.Texture!.Width, command.Texture.Height);
        var corner = vertices[0];
        foreach (ref readonly var vertex in vertices)
        {
            // The texture's Y grows downwards.
            var painted = (vertex.TexCoord - corner.TexCoord) * size * new Vector2(1, -1);
            if (vertex.Position != Vector2.Round(vertex.Position) || vertex.Position - corner.Position != painted)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>The pixels between which the command draws.</summary>
    public static Rect Bounds(DrawList frame, in DrawCommand command)
    {
        var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (ref readonly var vertex in frame.Vertices.Slice(command.FirstVertex, command.VertexCount))
        {
            (min, max) = (Vector2.Min(min, vertex.Position), Vector2.Max(max, vertex.Position));
        }

        return Rect.Between(min, max);
    }

    /// <summary>Where the texture's solid part lies on the target, if it lies on its pixels.</summary>
    public static Rect FindSolid(DrawList frame, in DrawCommand command)
    {
        var texture = command.Texture!;
        var vertex = frame.Vertices[command.FirstVertex];
        var corner = vertex.Position - new Vector2(vertex.TexCoord.X, 1 - vertex.TexCoord.Y) * new Vector2(texture.Width, texture.Height);
        var solid = ((TextureCopy)texture.DeviceCopy!).Solid;
        return new(Vector2.Round(corner) + solid.Min, solid.Size);
    }

    /// <summary>Whether the texture shows as it is, neither tinted nor faint.</summary>
    public static bool IsPlain(DrawList frame, in DrawCommand command)
    {
        foreach (ref readonly var vertex in frame.Vertices.Slice(command.FirstVertex, command.VertexCount))
        {
            if (vertex.Color != uint.MaxValue)
            {
                return false;
            }
        }

        return command.Material is null;
    }

    private static float Area(Vector2 u, Vector2 v) => MathF.Abs(u.X * v.Y - u.Y * v.X);
}
