/*
 * Turns a DrawList into draw calls. Show copies the geometry, joins the commands into batches,
 * uploads the vertices and works out which parts of the window are open, then walks passes and
 * batches side by side. Begin sets up a pass's target and state, and TryDraw issues its batches.
 * Batches, parts and buffers are refilled by each Show and refer to one another by index, so they
 * belong to one frame only.
 */
using Microsoft.Xna.Framework.Graphics;
using DeviceColour = Microsoft.Xna.Framework.Color;
using Matrix = Microsoft.Xna.Framework.Matrix;
using Rectangle = Microsoft.Xna.Framework.Rectangle;
using Vector2 = Microsoft.Xna.Framework.Vector2;

namespace Runa.Desktop;

/// <summary>Draws the engine's frames with the graphics card: into the window, or into a target that can be read.</summary>
internal sealed class Display : IDisplay, IDisposable
{
    private readonly GraphicsDevice device;
    private readonly Geometry geometry;
    private readonly DeviceTextures textures;
    private readonly Batches batches;
    private readonly OpenParts parts = new();
    private readonly Effects effects;
    private readonly SpriteBatch sprites;
    /// <summary>
    /// Without the scissor test the card would ignore each batch's clip. Triangles are drawn
    /// whichever way round their corners run.
    /// </summary>
    private readonly RasterizerState clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    public Display(GraphicsDevice device)
    {
        this.device = device;
        geometry = new(device);
        textures = new(device);
        batches = new(textures);
        effects = new(device);
        sprites = new(device);
    }

    /// <summary>Takes the place of the window's inside; null draws into the window itself.</summary>
    public RenderTarget2D? Stage { get; set; }

    /// <summary>How often the card was told to draw for the last frame.</summary>
    public int DrawCount => batches.All.Length;

    public void Show(DrawList frame) => Show(frame, []);

    /// <param name="frame">What is to be seen.</param>
    /// <param name="areas">Where the window differs from the last frame, in its pixels; none draws all of it.</param>
    public void Show(DrawList frame, ReadOnlySpan<Rect> areas)
    {
        // Fill rewrites texture coordinates in the very array that Take hands out, so Upload has
        // to come after it. The parts need the finished batches, as they store batch indices.
        batches.Fill(frame, geometry.Take(frame));
        geometry.Upload();
        parts.Fill(frame, batches.All, areas);
        // Runs on across the passes, as batches are in pass order; a pass without batches leaves
        // it where it is.
        var next = 0;
        for (var i = 0; i < frame.Passes.Length; i++)
        {
            var pass = frame.Passes[i];
            // With areas given, passes into textures are skipped and their targets keep what they
            // held. Their batches are still stepped over, or the next pass would not find its own.
            var isUnchanged = areas.Length > 0 && pass.Target is not null;
            var height = isUnchanged ? 0 : Begin(pass, next);
            for (; next < batches.All.Length && batches.All[next].Pass == i; next++)
            {
                if (!isUnchanged)
                {
                    TryDraw(next, height);
                }
            }
        }

        device.SetRenderTarget(null);
        textures.FreeReplaced();
    }

    /// <summary>Copies what the stage shows into the window.</summary>
    public void ShowStage()
    {
        // Opaque and unsmoothed, so the pixels arrive unchanged. Stage must be set by then, and
        // the window must be the current target, as Show leaves it.
        sprites.Begin(blendState: BlendState.Opaque, samplerState: SamplerState.PointClamp);
        sprites.Draw(Stage, Vector2.Zero, DeviceColour.White);
        sprites.End();
    }

    /// <summary>
    /// The device and the stage come from outside and are not disposed here.
    /// </summary>
    public void Dispose()
    {
        geometry.Dispose();
        textures.Dispose();
        effects.Dispose();
        sprites.Dispose();
        clipped.Dispose();
    }

    private int Begin(in DrawPass pass, int firstBatch)
    {
        device.SetRenderTarget(pass.Target is { } target ? textures.GetTarget(target) : Stage);
        // Setting a target also resets the viewport, so this is the new target's height, which the
        // flipping of Y relies on.
        var height = device.Viewport.Height;
        if (pass.Clear is { } colour)
        {
            Clear(new(colour.ToPremultiplied()), height, firstBatch);
        }

        // The engine's Y grows upwards.
        effects.Begin(Matrix.CreateScale(1, -1, 1) * Matrix.CreateTranslation(0, height, 0));
        // Clear may have used the sprite batch, which leaves its own states and buffers on the
        // device; hence these are set after it.
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = clipped;
        geometry.Bind();
        return height;
    }

    private void Clear(DeviceColour colour, int height, int firstBatch)
    {
        // There are no parts just when the whole window is drawn. Otherwise a real clear would
        // wipe what lies outside the areas, so rectangles are painted instead.
        if (parts.All.IsEmpty)
        {
            device.Clear(ClearOptions.Target, colour, 1, 0);
            return;
        }

        sprites.Begin(blendState: BlendState.Opaque);
        foreach (var part in parts.All)
        {
            // If the pass starts at batch 3 and solid batch 5 covers the part, clearing it would
            // be wasted; a pass that starts at batch 7 clears over that solid batch and must do
            // so.
            if (part.FirstBatch <= firstBatch)
            {
                sprites.Draw(textures.White, ToPixels(part.Area, height), colour);
            }
        }

        sprites.End();
    }

    /// <summary>
    /// After a shader fails to compile, the rest of this batch is left out of the frame; later uses
    /// of the shader find it given up and are drawn plainly.
    /// </summary>
    private void TryDraw(int index, int height)
    {
        var batch = batches.All[index];
        try
        {
            Draw(batch, index, height);
        }
        catch (ShaderCompilerException e) when (batch.Material is not null)
        {
            effects.GiveUp(batch.Material.Shader, e);
        }
    }

    private void Draw(in Batch batch, int index, int height)
    {
        if (parts.All.IsEmpty)
        {
            Prepare(batch);
            Draw(batch, ToPixels(batch.Clip, height));
            return;
        }

        var isReady = false;
        foreach (var part in parts.All)
        {
            // Skips parts that a later solid batch will cover, and those the batch does not reach.
            // State is set only once a part needs it.
            if (part.FirstBatch > index || !batch.Bounds.Overlaps(part.Area) || !batch.Clip.Overlaps(part.Area))
            {
                continue;
            }

            if (!isReady)
            {
                Prepare(batch);
                isReady = true;
            }

            Draw(batch, ToPixels(batch.Clip.Intersect(part.Area), height));
        }
    }

    private void Prepare(in Batch batch)
    {
        // A material binds its textures from slot 1 on, which leaves slot 0 for the batch's own.
        effects.Apply(batch.Material, textures);
        device.Textures[0] = batch.Texture;
        device.SamplerStates[0] = batch.Fit switch
        {
            TextureFit.Repeated => SamplerState.LinearWrap,
            TextureFit.Stretched => SamplerState.LinearClamp,
            _ => SamplerState.PointClamp,
        };
        device.BlendState = batch.Fit == TextureFit.Solid ? BlendState.Opaque : BlendState.AlphaBlend;
    }

    private void Draw(in Batch batch, Rectangle clip)
    {
        device.ScissorRectangle = clip;
        device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, batch.FirstIndex, batch.IndexCount / 3);
    }

    /// <summary>
    /// Turns Y round, as the card counts from the top: at height 720, a clip from 100 up to 150
    /// starts at 720 - 150 = 570 and is 50 high.
    /// </summary>
    private static Rectangle ToPixels(Rect clip, int height)
    {
        var pixels = PixelRect.Round(clip);
        return new((int)pixels.X, height - (int)pixels.Top, (int)pixels.Width, (int)pixels.Height);
    }
}
