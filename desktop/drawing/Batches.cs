using System.Runtime.InteropServices;
using CardTexture = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Runa.Desktop;

/// <summary>What the graphics card draws in one go.</summary>
internal readonly record struct Batch(
    int Pass, CardTexture Texture, TextureFit Fit, Material? Material, Rect Clip, int FirstIndex, int IndexCount);

/// <summary>How a texture meets the target's pixels. Large pictures at rest take far less work than others without a card.</summary>
internal enum TextureFit : byte
{
    Stretched,
    Repeated,

    /// <summary>Pixel on pixel.</summary>
    Exact,

    /// <summary>The same, and nothing shows through.</summary>
    Solid,
}

/// <summary>Joins a frame's commands into as few batches as their order allows.</summary>
internal sealed class Batches(DeviceTextures textures)
{
    private readonly List<Batch> batches = [];

    public ReadOnlySpan<Batch> All => CollectionsMarshal.AsSpan(batches);

    /// <summary>Also brings all changed textures to the card, before anything is drawn with them.</summary>
    /// <param name="frame">What is to be drawn.</param>
    /// <param name="vertices">A copy of the frame's, whose texture coordinates are changed.</param>
    public void Fill(DrawList frame, Span<Vertex> vertices)
    {
        batches.Clear();
        for (var i = 0; i < frame.Passes.Length; i++)
        {
            var pass = frame.Passes[i];
            foreach (ref readonly var command in frame.Commands.Slice(pass.FirstCommand, pass.CommandCount))
            {
                var present = batches.Count > 0 ? batches[^1] : default;
                var (texture, change) = textures.Find(frame, command, present.Texture);
                Apply(change, vertices.Slice(command.FirstVertex, command.VertexCount));
                var batch = new Batch(i, texture, FindFit(frame, command), command.Material, command.Clip, command.FirstIndex, command.IndexCount);
                if (batch == present with { FirstIndex = batch.FirstIndex, IndexCount = batch.IndexCount })
                {
                    batches[^1] = present with { IndexCount = present.IndexCount + batch.IndexCount };
                }
                else
                {
                    batches.Add(batch);
                }
            }
        }
    }

    private static TextureFit FindFit(DrawList frame, in DrawCommand command) => command.Texture switch
    {
        { Repeats: true } => TextureFit.Repeated,
        { DeviceCopy: TextureCopy copy } when TextureUse.LiesOnPixels(frame, command) =>
            copy.IsOpaque && TextureUse.IsPlain(frame, command) ? TextureFit.Solid : TextureFit.Exact,
        _ => TextureFit.Stretched,
    };

    private static void Apply(TexCoordChange change, Span<Vertex> vertices)
    {
        if (change == TexCoordChange.None)
        {
            return;
        }

        foreach (ref var vertex in vertices)
        {
            vertex.TexCoord = change.Offset + vertex.TexCoord * change.Scale;
        }
    }
}
