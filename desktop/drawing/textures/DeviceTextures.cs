using Microsoft.Xna.Framework.Graphics;
using CardTexture = Microsoft.Xna.Framework.Graphics.Texture2D;

namespace Runa.Desktop;

/// <summary>The graphics card's copies of the textures, made when they are first drawn: small ones on sheets, others alone.</summary>
internal sealed class DeviceTextures(GraphicsDevice device) : IDisposable
{
    private readonly List<TextureSheet> sheets = [new(device)];
    private readonly List<IDisposable> replaced = [];

    /// <summary>One white pixel.</summary>
    public CardTexture White { get; } = CreateWhite(device);

    /// <summary>The texture that a command draws with, and where in it the command's own one lies.</summary>
    /// <param name="frame">Holds the command.</param>
    /// <param name="command">What is drawn.</param>
    /// <param name="present">The texture of the command before: a plain colour is drawn with it if it can.</param>
    public (CardTexture Texture, TexCoordChange Change) Find(DrawList frame, in DrawCommand command, CardTexture? present)
    {
        if (command.Texture is not { } texture)
        {
            return command.Material is not null ? (White, TexCoordChange.None) : (SheetLike(present), TextureSheet.White);
        }

        if (texture is RenderTexture target)
        {
            return (GetTarget(target), TexCoordChange.None);
        }

        var isShrunk = TextureUse.IsStronglyShrunk(frame, command);
        var isAlone = texture.DeviceCopy is TextureCopy || isShrunk || texture.Repeats || command.Material is not null
            || !TextureSheet.Takes(texture) || TextureUse.LeavesEdges(frame, command);
        if (isAlone)
        {
            return (GetCopy(texture, isShrunk), TexCoordChange.None);
        }

        if (texture.DeviceCopy is not SheetPlace place)
        {
            texture.DeviceCopy = place = PlaceOnSheet(texture);
        }

        place.Refresh(texture);
        return (place.Sheet.Texture, place.ToSheet);
    }

    /// <summary>Gives a material's shader one of its further textures.</summary>
    public void Bind(int slot, Texture2D? texture)
    {
        device.Textures[slot] = texture switch
        {
            null => White,
            RenderTexture target => GetTarget(target),
            _ => GetCopy(texture, isShrunk: false),
        };
        device.SamplerStates[slot] = texture is { Repeats: true } ? SamplerState.LinearWrap : SamplerState.LinearClamp;
    }

    public RenderTarget2D GetTarget(RenderTexture texture)
    {
        if (texture.DeviceCopy is not RenderTarget2D target)
        {
            texture.DeviceCopy = target = Target(device, texture.Width, texture.Height);
        }

        return target;
    }

    /// <summary>Frees the copies that others took the place of. The frame in which that happened may have drawn with both.</summary>
    public void FreeReplaced()
    {
        replaced.ForEach(copy => copy.Dispose());
        replaced.Clear();
    }

    public static RenderTarget2D Target(GraphicsDevice device, int width, int height) => new(
        device, width, height, mipMap: false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);

    public void Dispose()
    {
        White.Dispose();
        foreach (var sheet in sheets)
        {
            sheet.Dispose();
        }
    }

    private CardTexture GetCopy(Texture2D texture, bool isShrunk)
    {
        if (texture.DeviceCopy is not TextureCopy copy || (isShrunk && !copy.HasSmallerLevels))
        {
            if (texture.DeviceCopy is { } old)
            {
                (old as TextureCopy)?.ReturnPixels(texture);
                replaced.Add(old);
            }

            texture.DeviceCopy = copy = new(device, texture, isShrunk);
        }

        copy.Refresh(texture);
        return copy.Texture;
    }

    private SheetPlace PlaceOnSheet(Texture2D texture)
    {
        foreach (var sheet in sheets)
        {
            if (sheet.Place(texture) is { } place)
            {
                return place;
            }
        }

        sheets.Add(new(device));
        return sheets[^1].Place(texture)!;
    }

    private CardTexture SheetLike(CardTexture? present)
    {
        foreach (var sheet in sheets)
        {
            if (sheet.Texture == present)
            {
                return present;
            }
        }

        return sheets[0].Texture;
    }

    private static CardTexture CreateWhite(GraphicsDevice device)
    {
        var texture = new CardTexture(device, 1, 1);
        texture.SetData([uint.MaxValue]);
        return texture;
    }
}
