using System.Numerics;
using System.Runtime.InteropServices;

namespace Runa;

/// <summary>A corner of a drawn triangle, in pixels from the target's lower left corner.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex(Vector2 position, uint color, Vector2 texCoord)
{
    public Vector2 Position = position;

    /// <summary>As <see cref="Runa.Color.ToPremultiplied"/> gives it.</summary>
    public uint Color = color;

    /// <summary>(0, 0) is the texture's upper left corner.</summary>
    public Vector2 TexCoord = texCoord;
}

/// <summary>A run of triangles that the display can draw in one go.</summary>
/// <param name="IsCalm">See <see cref="DrawList.IsCalm"/>.</param>
public readonly record struct DrawCommand(
    Texture2D? Texture, Material? Material, Rect Clip, int FirstIndex, int IndexCount, int FirstVertex, int VertexCount, bool IsCalm);

/// <summary>All that one camera, or the interface, draws into one target.</summary>
public readonly record struct DrawPass(RenderTexture? Target, Color? Clear, int FirstCommand, int CommandCount);

/// <summary>
/// What a frame shows, for the display to draw in order. It is filled anew each frame and keeps its room, so a frame
/// makes no garbage.
/// </summary>
public sealed class DrawList
{
    private static ReadOnlySpan<int> QuadIndices => [0, 1, 2, 0, 2, 3];

    private readonly List<DrawPass> passes = [];
    private readonly List<DrawCommand> commands = [];
    private readonly List<Vertex> vertices = [];
    private readonly List<int> indices = [];
    private readonly Stack<Rect> clips = new();
    private Rect clip;

    /// <summary>Pixels that one unit takes at rest in the pass being filled: what the scene's pictures are painted for.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>However it moves, some pictures a second do for what is drawn now: it is small and far, or soft.</summary>
    public bool IsCalm { get; set; }

    public ReadOnlySpan<DrawPass> Passes => CollectionsMarshal.AsSpan(passes);

    public ReadOnlySpan<DrawCommand> Commands => CollectionsMarshal.AsSpan(commands);

    public ReadOnlySpan<Vertex> Vertices => CollectionsMarshal.AsSpan(vertices);

    public ReadOnlySpan<int> Indices => CollectionsMarshal.AsSpan(indices);

    public void Reset()
    {
        passes.Clear();
        commands.Clear();
        vertices.Clear();
        indices.Clear();
        clips.Clear();
    }

    /// <summary>Starts drawing into the window, or into a texture; a colour clears it first.</summary>
    public void BeginPass(Vector2 size, Color? clear = null, RenderTexture? target = null, float pixelsPerUnit = 1)
    {
        PixelsPerUnit = pixelsPerUnit;
        clips.Clear();
        clip = new(0, 0, size.X, size.Y);
        passes.Add(new(target, clear, commands.Count, 0));
    }

    /// <summary>Until the matching pop, nothing shows outside this rectangle, in pixels.</summary>
    public void PushClip(Rect area)
    {
        clips.Push(clip);
        clip = clip.Intersect(area);
    }

    public void PopClip() => clip = clips.Pop();

    /// <summary>Draws the texture, or a plain colour, into a rectangle of the space that the matrix takes to pixels.</summary>
    public void Quad(Texture2D? texture, Rect area, in Matrix4x4 toPixels, Color tint, Material? material = null, Rect? part = null)
    {
        // The part's Y grows downwards, as texture coordinates do.
        var uv = part ?? new Rect(0, 0, 1, 1);
        var color = tint.ToPremultiplied();
        if (color == 0 && material is null)
        {
            // It keeps its place in the list, but takes no pixel's work.
            area = new(area.Min, default);
        }

        Span<Vertex> corners =
        [
            new(Pixel(area.X, area.Y, toPixels), color, new(uv.X, uv.Top)),
            new(Pixel(area.X, area.Top, toPixels), color, new(uv.X, uv.Y)),
            new(Pixel(area.Right, area.Top, toPixels), color, new(uv.Right, uv.Y)),
            new(Pixel(area.Right, area.Y, toPixels), color, new(uv.Right, uv.Top)),
        ];
        Quad(texture, corners, material);
    }

    /// <summary>Draws four corners, given in their order around it, that are in pixels already.</summary>
    public void Quad(Texture2D? texture, ReadOnlySpan<Vertex> corners, Material? material = null) =>
        Triangles(texture, corners, QuadIndices, material);

    /// <summary>Draws triangles whose corners are in pixels already.</summary>
    public void Triangles(Texture2D? texture, ReadOnlySpan<Vertex> corners, ReadOnlySpan<int> order, Material? material = null)
    {
        if (clip.Width <= 0 || clip.Height <= 0)
        {
            return;
        }

        // The display draws plain ones without a shader of their own, and many at once.
        material = material?.Shader == Shader.Plain ? null : material;
        var firstVertex = vertices.Count;
        vertices.AddRange(corners);
        var firstIndex = indices.Count;
        foreach (var index in order)
        {
            indices.Add(firstVertex + index);
        }

        var pass = passes[^1];
        if (pass.CommandCount > 0 && commands[^1] is var last && last.Texture == texture && last.Material == material && last.Clip == clip && last.IsCalm == IsCalm)
        {
            commands[^1] = last with { IndexCount = last.IndexCount + order.Length, VertexCount = last.VertexCount + corners.Length };
            return;
        }

        commands.Add(new(texture, material, clip, firstIndex, order.Length, firstVertex, corners.Length, IsCalm));
        passes[^1] = pass with { CommandCount = pass.CommandCount + 1 };
    }

    /// <summary>Changes what was drawn already.</summary>
    public void Replace(int firstVertex, ReadOnlySpan<Vertex> corners) => corners.CopyTo(CollectionsMarshal.AsSpan(vertices)[firstVertex..]);

    private static Vector2 Pixel(float x, float y, in Matrix4x4 toPixels) => Vector2.Transform(new Vector2(x, y), toPixels);
}
