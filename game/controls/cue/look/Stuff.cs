using SkiaSharp;

namespace Rackmoor;

/// <summary>What a thing is made of, as the lamp sees it.</summary>
internal readonly record struct Stuff(float Gloss, float Metal, float Height)
{
    public static readonly Stuff Wood = new(0.45f, 0, 0.5f);

    public static readonly Stuff Lacquer = new(0.9f, 0, 0.5f);

    public static readonly Stuff Inlay = new(0.9f, 0.12f, 0.62f);

    public static readonly Stuff Brass = new(1, 1, 0.75f);

    public static readonly Stuff Thread = new(0.12f, 0, 0.45f);

    public SKColor ToSkia() => new((byte)(Gloss * 255), (byte)(Metal * 255), (byte)(Height * 255));
}
