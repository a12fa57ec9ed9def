using Microsoft.Xna.Framework.Graphics;
using CardTexture = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Runa.Desktop;

/// <summary>The graphics card's copies of the textures, made when they are first drawn.</summary>
internal sealed class DeviceTextures(GraphicsDevice device) : IDisposable
{
    private readonly CardTexture white = White(device);

    /// <param name="slot">0 is the drawn texture, the others are a material's further ones.</param>
    /// <param name="texture">Null is plain white.</param>
    /// <param name="isShrunk">It is drawn so small that it needs smaller copies of itself, or it flickers.</param>
    public void Bind(int slot, Texture2D? texture, bool isShrunk = false)
    {
        device.Textures[slot] = texture is null ? white : Get(texture, isShrunk);
        device.SamplerStates[slot] = texture is { Repeats: true } ? SamplerState.LinearWrap : SamplerState.LinearClamp;
    }

    public RenderTarget2D GetTarget(RenderTexture texture)
    {
        if (texture.DeviceCopy is not RenderTarget2D { IsDisposed: false } target)
        {
            texture.DeviceCopy = target = Target(device, texture.Width, texture.Height);
        }

        return target;
    }

    public static RenderTarget2D Target(GraphicsDevice device, int width, int height) => new(
        device, width, height, mipMap: false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);

    public void Dispose() => white.Dispose();

    private CardTexture Get(Texture2D texture, bool isShrunk)
    {
        if (texture is RenderTexture target)
        {
            return GetTarget(target);
        }

        var copy = texture.DeviceCopy as TextureCopy;
        if (copy is null || copy.IsDisposed || (isShrunk && !copy.HasSmallerLevels))
        {
            copy?.Dispose();
            texture.DeviceCopy = copy = new(device, texture, isShrunk);
        }

        copy.Refresh(texture);
        return copy.Texture;
    }

    private static CardTexture White(GraphicsDevice device)
    {
        var texture = new CardTexture(device, 1, 1);
        texture.SetData([uint.MaxValue]);
        return texture;
    }
}
