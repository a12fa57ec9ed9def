/*
 * Keeps one frame's vertices and indices in arrays and mirrors them in buffers on the card. For
 * each frame Take copies them in, Upload sends them and Bind selects them, in that order. Only the
 * counted start of each array belongs to the present frame; the rest is left over or empty.
 */
using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>The frame's triangles on the graphics card. The buffers grow with the largest frame and are kept.</summary>
internal sealed class Geometry(GraphicsDevice device) : IDisposable
{
    /// <summary>
    /// Must match the bytes of Vertex: position at 0 to 7, colour at 8 to 11, texture coordinate at
    /// 12 to 19.
    /// </summary>
    private static readonly VertexDeclaration Layout = new(
        new VertexElement(0, VertexElementFormat.Vector2, VertexElementUsage.Position, 0),
        new VertexElement(8, VertexElementFormat.Color, VertexElementUsage.Color, 0),
        new VertexElement(12, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0));

    private Vertex[] vertices = [];
    private int[] indices = [];
    private int vertexCount;
    private int indexCount;
    private DynamicVertexBuffer? vertexBuffer;
    private DynamicIndexBuffer? indexBuffer;

    /// <summary>Takes a copy of the frame's triangles, whose vertices may be changed until they are uploaded.</summary>
    public Span<Vertex> Take(DrawList frame)
    {
        vertexCount = frame.Vertices.Length;
        indexCount = frame.Indices.Length;
        // Array and buffer are replaced together, so what fits the one fits the other.
        if (vertexCount > vertices.Length)
        {
            vertices = new Vertex[RoomFor(vertexCount)];
            vertexBuffer?.Dispose();
            vertexBuffer = new(device, Layout, vertices.Length, BufferUsage.WriteOnly);
        }

        if (indexCount > indices.Length)
        {
            indices = new int[RoomFor(indexCount)];
            indexBuffer?.Dispose();
            indexBuffer = new(device, IndexElementSize.ThirtyTwoBits, indices.Length, BufferUsage.WriteOnly);
        }

        frame.Vertices.CopyTo(vertices);
        frame.Indices.CopyTo(indices);
        return vertices.AsSpan(0, vertexCount);
    }

    public void Upload()
    {
        // Before the first triangles the buffers may still be null. Discard spares waiting for the
        // card to finish with the old contents.
        if (indexCount > 0)
        {
            vertexBuffer!.SetData(vertices, 0, vertexCount, SetDataOptions.Discard);
            indexBuffer!.SetData(indices, 0, indexCount, SetDataOptions.Discard);
        }
    }

    public void Bind()
    {
        device.SetVertexBuffer(vertexBuffer);
        device.Indices = indexBuffer;
    }

    public void Dispose()
    {
        vertexBuffer?.Dispose();
        indexBuffer?.Dispose();
    }

    /// <summary>
    /// 10 gives 4096, 5000 gives 8192, and 8192 stays as it is.
    /// </summary>
    private static int RoomFor(int count) => (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)Math.Max(count, 4096));
}
