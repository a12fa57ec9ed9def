using Microsoft.Xna.Framework.Graphics;
using DeviceColour = Microsoft.Xna.Framework.Color;
using Matrix = Microsoft.Xna.Framework.Matrix;

namespace Runa.Desktop;

/// <summary>Draws the engine's frames with the graphics card: into the window, or into a target that can be read.</summary>
internal sealed class Display : IDisplay, IDisposable
{
    private readonly GraphicsDevice device;
    private readonly Geometry geometry;
    private readonly DeviceTextures textures;
    private readonly Batches batches;
    private readonly Effects effects;
    private readonly RasterizerState clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    public Display(GraphicsDevice device)
    {
        this.device = device;
        geometry = new(device);
        textures = new(device);
        batches = new(textures);
        effects = new(device);
    }

    /// <summary>Takes the place of the window's inside; null draws into the window itself.</summary>
    public RenderTarget2D? Stage { get; set; }

    /// <summary>How often the card was told to draw for the last frame.</summary>
    public int DrawCount => batches.All.Length;

    public void Show(DrawList frame)
    {
        batches.Fill(frame, geometry.Take(frame));
        geometry.Upload();
        var next = batches.All;
        for (var i = 0; i < frame.Passes.Length; i++)
        {
            var height = Begin(frame.Passes[i]);
            for (; next.Length > 0 && next[0].Pass == i; next = next[1..])
            {
                TryDraw(next[0], height);
            }
        }

        device.SetRenderTarget(null);
        textures.FreeReplaced();
    }

    public void Dispose()
    {
        geometry.Dispose();
        textures.Dispose();
        effects.Dispose();
        clipped.Dispose();
    }

    private int Begin(in DrawPass pass)
    {
        device.SetRenderTarget(pass.Target is { } target ? textures.GetTarget(target) : Stage);
        if (pass.Clear is { } colour)
        {
            device.Clear(ClearOptions.Target, new DeviceColour(colour.ToPremultiplied()), 1, 0);
        }

        // The engine's Y grows upwards.
        var height = device.Viewport.Height;
        effects.Begin(Matrix.CreateScale(1, -1, 1) * Matrix.CreateTranslation(0, height, 0));
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = clipped;
        geometry.Bind();
        return height;
    }

    private void TryDraw(in Batch batch, int height)
    {
        try
        {
            Draw(batch, height);
        }
        catch (ShaderCompilerException e) when (batch.Material is not null)
        {
            effects.GiveUp(batch.Material.Shader, e);
        }
    }

    private void Draw(in Batch batch, int height)
    {
        device.ScissorRectangle = ToPixels(batch.Clip, height);
        effects.Apply(batch.Material, textures);
        device.Textures[0] = batch.Texture;
        device.SamplerStates[0] = batch.Fit switch
        {
            TextureFit.Repeated => SamplerState.LinearWrap,
            TextureFit.Stretched => SamplerState.LinearClamp,
            _ => SamplerState.PointClamp,
        };
        device.BlendState = batch.Fit == TextureFit.Solid ? BlendState.Opaque : BlendState.AlphaBlend;
        device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, batch.FirstIndex, batch.IndexCount / 3);
    }

    private static Microsoft.Xna.Framework.Rectangle ToPixels(Rect clip, int height)
    {
        var (left, right) = ((int)MathF.Round(clip.X), (int)MathF.Round(clip.Right));
        var (bottom, top) = ((int)MathF.Round(clip.Y), (int)MathF.Round(clip.Top));
        return new(left, height - top, right - left, top - bottom);
    }
}
