using System.Runtime.InteropServices;
using CardTexture = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Runa.Desktop;

/// <summary>What the graphics card draws in one go.</summary>
/// <param name="Bounds">The pixels between which it draws.</param>
internal readonly record struct Batch(
    int Pass, CardTexture Texture, TextureFit Fit, Material? Material, Rect Clip, int FirstIndex, int IndexCount, Rect Bounds);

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
    /// <summary>Pixels.</summary>
    private const int WorthDividing = 1 << 16;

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
                var fit = FindFit(frame, command, texture == present.Texture ? present.Fit : TextureFit.Stretched);
                var batch = new Batch(i, texture, fit, command.Material, command.Clip, command.FirstIndex, command.IndexCount, TextureUse.Bounds(frame, command));
                if (fit == TextureFit.Exact && command.Texture is { DeviceCopy: TextureCopy } && TextureUse.IsPlain(frame, command))
                {
                    AddParts(batch, TextureUse.FindSolid(frame, command));
                }
                else
                {
                    Add(batch);
                }
            }
        }
    }

    /// <param name="frame">Holds the command.</param>
    /// <param name="command">What is drawn.</param>
    /// <param name="present">That of the command before on the same texture: a plain colour takes any.</param>
    private static TextureFit FindFit(DrawList frame, in DrawCommand command, TextureFit present) => command.Texture switch
    {
        null => present,
        { Repeats: true } => TextureFit.Repeated,
        { DeviceCopy: TextureCopy or SheetPlace } when TextureUse.LiesOnPixels(frame, command) => TextureFit.Exact,
        _ => TextureFit.Stretched,
    };

    /// <summary>What nothing shows through is drawn by itself: without a card that saves mixing, and what lies below.</summary>
    private void AddParts(in Batch batch, Rect solid)
    {
        var all = batch.Clip.Intersect(batch.Bounds);
        solid = solid.Intersect(all);
        if (solid.Width * solid.Height < WorthDividing)
        {
            Add(batch);
            return;
        }

        Add(batch with { Fit = TextureFit.Solid, Clip = solid });
        for (var side = 0; side < PixelRect.Sides; side++)
        {
            if (PixelRect.Beside(all, solid, side) is { Width: > 0, Height: > 0 } part)
            {
                Add(batch with { Clip = part });
            }
        }
    }

    private void Add(in Batch batch)
    {
        var last = batches.Count > 0 ? batches[^1] : default;
        if (batch == last with { FirstIndex = batch.FirstIndex, IndexCount = batch.IndexCount, Bounds = batch.Bounds })
        {
            batches[^1] = last with { IndexCount = last.IndexCount + batch.IndexCount, Bounds = last.Bounds.Union(batch.Bounds) };
        }
        else
        {
            batches.Add(batch);
        }
    }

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
