using Microsoft.Xna.Framework.Graphics;
using DeviceColour = Microsoft.Xna.Framework.Color;
using Matrix = Microsoft.Xna.Framework.Matrix;

namespace Runa.Desktop;

/// <summary>Draws the engine's frames with the graphics card: into the window, or into a target that can be read.</summary>
internal sealed class Display(GraphicsDevice device) : IDisplay, IDisposable
{
    private readonly Geometry geometry = new(device);
    private readonly DeviceTextures textures = new(device);
    private readonly Effects effects = new(device);
    private readonly RasterizerState clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    /// <summary>Takes the place of the window's inside; null draws into the window itself.</summary>
    public RenderTarget2D? Stage { get; set; }

    public void Show(DrawList frame)
    {
        geometry.Upload(frame);
        foreach (ref readonly var pass in frame.Passes)
        {
            Draw(frame, pass);
        }

        device.SetRenderTarget(null);
    }

    public void Dispose()
    {
        geometry.Dispose();
        textures.Dispose();
        effects.Dispose();
        clipped.Dispose();
    }

    private void Draw(DrawList frame, in DrawPass pass)
    {
        device.SetRenderTarget(pass.Target is { } target ? textures.GetTarget(target) : Stage);
        if (pass.Clear is { } colour)
        {
            device.Clear(ClearOptions.Target, new DeviceColour(colour.ToPremultiplied()), 1, 0);
        }

        // The engine's Y grows upwards.
        var height = device.Viewport.Height;
        effects.Begin(Matrix.CreateScale(1, -1, 1) * Matrix.CreateTranslation(0, height, 0));
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        device.RasterizerState = clipped;
        geometry.Bind();
        foreach (ref readonly var command in frame.Commands.Slice(pass.FirstCommand, pass.CommandCount))
        {
            device.ScissorRectangle = ToPixels(command.Clip, height);
            effects.Apply(command.Material, textures);
            textures.Bind(0, command.Texture, Shrinking.IsStrong(frame, command));
            device.DrawIndexedPrimitives(PrimitiveType.TriangleList, 0, command.FirstIndex, command.IndexCount / 3);
        }
    }

    private static Microsoft.Xna.Framework.Rectangle ToPixels(Rect clip, int height)
    {
        var (left, right) = ((int)MathF.Round(clip.X), (int)MathF.Round(clip.Right));
        var (bottom, top) = ((int)MathF.Round(clip.Y), (int)MathF.Round(clip.Top));
        return new(left, height - top, right - left, top - bottom);
    }
}
