using System.Numerics;
using System.Runtime.InteropServices;

namespace Runa.Desktop;

internal enum FrameChange
{
    None,

    /// <summary>Something has moved by less than an eye can follow.</summary>
    Slight,

    Plain,
}

/// <summary>All on which a frame's look depends, kept to be compared with later frames.</summary>
internal sealed class FrameCopy
{
    /// <summary>Pixels.</summary>
    private const float SlightMove = 0.3f;

    private readonly List<DrawPass> passes = [];
    private readonly List<DrawCommand> commands = [];
    private readonly List<Vertex> vertices = [];
    private readonly List<int> indices = [];

    // Both may change while they stay the same objects.
    private readonly List<(Texture2D? Texture, int Version)> textures = [];
    private readonly List<Vector4> values = [];

    public void Take(DrawList frame)
    {
        Fill(passes, frame.Passes);
        Fill(commands, frame.Commands);
        Fill(vertices, frame.Vertices);
        Fill(indices, frame.Indices);
        textures.Clear();
        values.Clear();
        foreach (ref readonly var command in frame.Commands)
        {
            textures.Add(Describe(command.Texture));
            if (command.Material is { } material)
            {
                values.AddRange(material.Values);
                foreach (var texture in material.Textures)
                {
                    textures.Add(Describe(texture));
                }
            }
        }
    }

    public FrameChange Compare(DrawList frame) =>
        frame.Passes.SequenceEqual(CollectionsMarshal.AsSpan(passes))
        && frame.Commands.SequenceEqual(CollectionsMarshal.AsSpan(commands))
        && frame.Indices.SequenceEqual(CollectionsMarshal.AsSpan(indices))
        && HasSameLook(frame.Commands)
            ? Compare(frame.Vertices)
            : FrameChange.Plain;

    private static void Fill<T>(List<T> list, ReadOnlySpan<T> items)
    {
        list.Clear();
        list.AddRange(items);
    }

    private static (Texture2D? Texture, int Version) Describe(Texture2D? texture) => (texture, texture?.Version ?? 0);

    /// <summary>Whether pixels and values are still those of the copy, whose commands are the same.</summary>
    private bool HasSameLook(ReadOnlySpan<DrawCommand> now)
    {
        var (nextTexture, nextValue) = (0, 0);
        foreach (ref readonly var command in now)
        {
            if (textures[nextTexture++] != Describe(command.Texture))
            {
                return false;
            }

            if (command.Material is not { } material)
            {
                continue;
            }

            if (!material.Values.SequenceEqual(CollectionsMarshal.AsSpan(values).Slice(nextValue, material.Values.Length)))
            {
                return false;
            }

            nextValue += material.Values.Length;
            foreach (var texture in material.Textures)
            {
                if (textures[nextTexture++] != Describe(texture))
                {
                    return false;
                }
            }
        }

        return true;
    }

    private FrameChange Compare(ReadOnlySpan<Vertex> now)
    {
        var before = CollectionsMarshal.AsSpan(vertices);
        if (MemoryMarshal.AsBytes(now).SequenceEqual(MemoryMarshal.AsBytes(before)))
        {
            return FrameChange.None;
        }

        for (var i = 0; i < now.Length; i++)
        {
            ref readonly var a = ref before[i];
            ref readonly var b = ref now[i];
            if (a.Color != b.Color || a.TexCoord != b.TexCoord || !(Vector2.DistanceSquared(a.Position, b.Position) < SlightMove * SlightMove))
            {
                return FrameChange.Plain;
            }
        }

        return FrameChange.Slight;
    }
}
