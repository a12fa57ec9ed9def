using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>The frame's triangles on the graphics card. The buffers grow with the largest frame and are kept.</summary>
internal sealed class Geometry(GraphicsDevice device) : IDisposable
{
    private static readonly VertexDeclaration Layout = new(
        new VertexElement(0, VertexElementFormat.Vector2, VertexElementUsage.Position, 0),
        new VertexElement(8, VertexElementFormat.Color, VertexElementUsage.Color, 0),
        new VertexElement(12, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0));

    private Vertex[] vertices = [];
    private int[] indices = [];
    private DynamicVertexBuffer? vertexBuffer;
    private DynamicIndexBuffer? indexBuffer;

    public void Upload(DrawList frame)
    {
        if (frame.Indices.Length == 0)
        {
            return;
        }

        if (frame.Vertices.Length > vertices.Length)
        {
            vertices = new Vertex[RoomFor(frame.Vertices.Length)];
            vertexBuffer?.Dispose();
            vertexBuffer = new(device, Layout, vertices.Length, BufferUsage.WriteOnly);
        }

        if (frame.Indices.Length > indices.Length)
        {
            indices = new int[RoomFor(frame.Indices.Length)];
            indexBuffer?.Dispose();
            indexBuffer = new(device, IndexElementSize.ThirtyTwoBits, indices.Length, BufferUsage.WriteOnly);
        }

        frame.Vertices.CopyTo(vertices);
        frame.Indices.CopyTo(indices);
        vertexBuffer!.SetData(vertices, 0, frame.Vertices.Length, SetDataOptions.Discard);
        indexBuffer!.SetData(indices, 0, frame.Indices.Length, SetDataOptions.Discard);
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

    private static int RoomFor(int count) => (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)Math.Max(count, 4096));
}
