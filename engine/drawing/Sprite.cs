using System.Numerics;

namespace Runa;

/// <summary>A picture with the size that it has by itself, in units.</summary>
public sealed class Sprite(Picture picture, Vector2 size) : RunaObject
{
    public Picture Picture { get; } = picture;

    public Vector2 Size { get; } = size;
}
