using System.Numerics;

namespace Runa.Desktop;

/// <summary>Where on its sheet a small texture lies. The room is free again when the texture is destroyed or forgotten.</summary>
internal sealed class SheetPlace(TextureSheet sheet, int x, int y, TexCoordChange toSheet) : IDisposable
{
    private int version = -1;
    private bool isFree;

    ~SheetPlace() => Free();

    public TextureSheet Sheet => sheet;

    public TexCoordChange ToSheet => toSheet;

    public void Refresh(Texture2D texture)
    {
        if (version != texture.Version)
        {
            version = texture.Version;
            sheet.Write(texture, x, y);
        }
    }

    public void Dispose()
    {
        Free();
        GC.SuppressFinalize(this);
    }

    private void Free()
    {
        if (!isFree)
        {
            isFree = true;
            sheet.Free(x, y);
        }
    }
}

/// <summary>Takes texture coordinates to those of a larger texture.</summary>
internal readonly record struct TexCoordChange(Vector2 Offset, Vector2 Scale)
{
    public static readonly TexCoordChange None = new(Vector2.Zero, Vector2.One);
}
