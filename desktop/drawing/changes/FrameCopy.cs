using System.Numerics;
using System.Runtime.InteropServices;

namespace Runa.Desktop;

internal enum FrameChange
{
    None,

    /// <summary>Something has moved by less than an eye can follow, or needs few pictures a second.</summary>
    Slight,

    /// <summary>All moves so slowly that few pictures a second do.</summary>
    Slow,

    Fast,

    /// <summary>Other things are drawn than before: no telling where.</summary>
    Everywhere,
}

/// <summary>All on which a frame's look depends, kept to be compared with later frames.</summary>
internal sealed class FrameCopy
{
    /// <summary>Pixels.</summary>
    private const float SlightMove = 0.3f;

    /// <summary>In heights of the window a second: beyond it one would see the single pictures.</summary>
    private const float SlowMove = 0.07f;

    /// <summary>Shares of full light a second.</summary>
    private const float SlowFade = 2.5f;

    private readonly List<DrawPass> passes = [];
    private readonly List<DrawCommand> commands = [];
    private readonly List<Vertex> vertices = [];
    private readonly List<int> indices = [];

    // What may change while the texture or the material stays the same object.
    private readonly List<int> versions = [];
    private readonly List<Vector4> values = [];
    private readonly List<(Texture2D? Texture, int Version)> samplers = [];

    /// <param name="frame">What is in the window now.</param>
    /// <param name="withoutSlight">Slight moves were left out of it.</param>
    public void Take(DrawList frame, bool withoutSlight = false)
    {
        if (withoutSlight)
        {
            TakeVerticesWithoutSlight(frame.Vertices);
        }
        else
        {
            Fill(vertices, frame.Vertices);
        }

        Fill(passes, frame.Passes);
        Fill(commands, frame.Commands);
        Fill(indices, frame.Indices);
        versions.Clear();
        values.Clear();
        samplers.Clear();
        foreach (ref readonly var command in frame.Commands)
        {
            versions.Add(command.Texture?.Version ?? 0);
            if (command.Material is { } material)
            {
                values.AddRange(material.Values);
                foreach (var texture in material.Textures)
                {
                    samplers.Add((texture, texture?.Version ?? 0));
                }
            }
        }
    }

    /// <param name="frame">A later one.</param>
    /// <param name="areas">Gets all of the window in which it looks different, unless that is everywhere.</param>
    /// <param name="withoutSlight">Passes over slight moves.</param>
    /// <param name="seconds">Since all was shown: the longer, the further may something slow have moved.</param>
    public FrameChange Compare(DrawList frame, ChangedAreas areas, bool withoutSlight, float seconds)
    {
        areas.Clear();
        if (!HasSameBuild(frame))
        {
            return FrameChange.Everywhere;
        }

        var change = FrameChange.None;
        var (nextValue, nextSampler) = (0, 0);
        foreach (ref readonly var pass in frame.Passes)
        {
            for (var i = pass.FirstCommand; i < pass.FirstCommand + pass.CommandCount; i++)
            {
                var isSame = HasSameLook(i, frame.Commands[i], ref nextValue, ref nextSampler);
                var found = isSame ? CompareTriangles(frame, frame.Commands[i], areas, withoutSlight, seconds) : FrameChange.Fast;
                if (!isSame)
                {
                    AddAll(commands[i], CollectionsMarshal.AsSpan(vertices), areas);
                    AddAll(frame.Commands[i], frame.Vertices, areas);
                }

                if (found != FrameChange.None && pass.Target is not null)
                {
                    // Whatever shows that texture looks different now.
                    return FrameChange.Everywhere;
                }

                change = found > change ? found : change;
            }
        }

        // What moves outside the window, or its clip, is not to be seen.
        return areas.All.Length > 0 ? change : FrameChange.None;
    }

    /// <summary>Shows what is calm as it was: where others move beside it, parts of it would else be ahead of the rest.</summary>
    public void HoldCalm(DrawList frame)
    {
        foreach (ref readonly var command in frame.Commands)
        {
            if (command.IsCalm)
            {
                frame.Replace(command.FirstVertex, CollectionsMarshal.AsSpan(vertices).Slice(command.FirstVertex, command.VertexCount));
            }
        }
    }

    private static void Fill<T>(List<T> list, ReadOnlySpan<T> items)
    {
        list.Clear();
        list.AddRange(items);
    }

    private void TakeVerticesWithoutSlight(ReadOnlySpan<Vertex> now)
    {
        var before = CollectionsMarshal.AsSpan(vertices);
        for (var i = 0; i < now.Length; i++)
        {
            if (Compare(before[i], now[i]) == FrameChange.Slight)
            {
                // Part of it may have been drawn beside something else: it must never pass for unchanged.
                before[i].Position = Vector2.Lerp(before[i].Position, now[i].Position, 0.01f);
            }
            else
            {
                before[i] = now[i];
            }
        }
    }

    private static void AddAll(in DrawCommand command, ReadOnlySpan<Vertex> vertices, ChangedAreas areas)
    {
        var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (ref readonly var vertex in vertices.Slice(command.FirstVertex, command.VertexCount))
        {
            (min, max) = (Vector2.Min(min, vertex.Position), Vector2.Max(max, vertex.Position));
        }

        areas.Add(Rect.Between(min, max).Intersect(command.Clip));
    }

    /// <summary>Whether as many things are drawn as before, each with as many triangles.</summary>
    private bool HasSameBuild(DrawList frame)
    {
        if (frame.Commands.Length != commands.Count
            || frame.Vertices.Length != vertices.Count
            || !frame.Passes.SequenceEqual(CollectionsMarshal.AsSpan(passes))
            || !frame.Indices.SequenceEqual(CollectionsMarshal.AsSpan(indices)))
        {
            return false;
        }

        for (var i = 0; i < commands.Count; i++)
        {
            var (now, before) = (frame.Commands[i], commands[i]);
            if (now.FirstIndex != before.FirstIndex || now.FirstVertex != before.FirstVertex || now.Material?.Shader != before.Material?.Shader)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Whether the command still draws with the same pixels and values.</summary>
    private bool HasSameLook(int index, in DrawCommand now, ref int nextValue, ref int nextSampler)
    {
        var before = commands[index];
        var isSame = now.Texture == before.Texture && now.Material == before.Material && now.Clip == before.Clip
            && (now.Texture?.Version ?? 0) == versions[index];
        if (now.Material is not { } material)
        {
            return isSame;
        }

        isSame &= material.Values.SequenceEqual(CollectionsMarshal.AsSpan(values).Slice(nextValue, material.Values.Length));
        nextValue += material.Values.Length;
        foreach (var texture in material.Textures)
        {
            isSame &= samplers[nextSampler++] == (texture, texture?.Version ?? 0);
        }

        return isSame;
    }

    private FrameChange CompareTriangles(DrawList frame, in DrawCommand command, ChangedAreas areas, bool withoutSlight, float seconds)
    {
        var now = frame.Vertices;
        var before = CollectionsMarshal.AsSpan(vertices);
        var (first, count) = (command.FirstVertex, command.VertexCount);
        if (MemoryMarshal.AsBytes(now.Slice(first, count)).SequenceEqual(MemoryMarshal.AsBytes(before.Slice(first, count))))
        {
            return FrameChange.None;
        }

        var (slowMove, slowFade) = (SlowMove * Application.Screen.Height * seconds, SlowFade * byte.MaxValue * seconds);
        var change = FrameChange.None;
        var order = frame.Indices.Slice(command.FirstIndex, command.IndexCount);
        for (var i = 0; i + 2 < order.Length; i += 3)
        {
            var (found, isVisible) = (FrameChange.None, command.Material is not null);
            var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
            foreach (var corner in order.Slice(i, 3))
            {
                var (a, b) = (before[corner], now[corner]);
                var corners = Compare(a, b);
                corners = corners == FrameChange.Fast && !IsFast(a, b, slowMove, slowFade) ? FrameChange.Slow : corners;
                found = corners > found ? corners : found;
                isVisible |= (a.Color | b.Color) != 0;
                min = Vector2.Min(min, Vector2.Min(a.Position, b.Position));
                max = Vector2.Max(max, Vector2.Max(a.Position, b.Position));
            }

            found = !isVisible ? FrameChange.None : command.IsCalm && found > FrameChange.Slight ? FrameChange.Slight : found;
            if (found > (withoutSlight ? FrameChange.Slight : FrameChange.None))
            {
                areas.Add(Rect.Between(min, max).Intersect(command.Clip));
                change = found > change ? found : change;
            }
        }

        return change;
    }

    private static FrameChange Compare(in Vertex before, in Vertex now)
    {
        if (before.Color != now.Color || before.TexCoord != now.TexCoord)
        {
            return FrameChange.Fast;
        }

        var way = Vector2.DistanceSquared(before.Position, now.Position);
        return way == 0 ? FrameChange.None : way < SlightMove * SlightMove ? FrameChange.Slight : FrameChange.Fast;
    }

    private static bool IsFast(in Vertex before, in Vertex now, float slowMove, float slowFade) =>
        before.TexCoord != now.TexCoord
        || (before.Color != 0 && now.Color != 0 && Vector2.DistanceSquared(before.Position, now.Position) > slowMove * slowMove)
        || MathF.Abs((before.Color >> 24) - (float)(now.Color >> 24)) > slowFade;
}
