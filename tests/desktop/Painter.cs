using System.Numerics;
using SkiaSharp;

namespace Tests.Desktop;

/// <summary>Draws what a test says, over everything or for the cameras.</summary>
internal sealed class Painter(Action<DrawList, Matrix4x4> draw, bool isOverlay = true) : Renderer
{
    protected override bool IsOverlay => isOverlay;

    public static void Show(Action<DrawList> draw) =>
        new SceneNode("Painter") { new Painter((list, _) => draw(list)) }.Enter();

    protected override void Draw(DrawList list, in Matrix4x4 worldToPixels) => draw(list, worldToPixels);
}

internal static class Pixels
{
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Blue = new(0, 0, 1);

    /// <summary>A texture from the rows of its pixels, the upper one first.</summary>
    public static Texture2D Texture(int width, params Color[] colours) => new(width, colours.Length / width, Bytes(colours));

    public static byte[] Bytes(params Color[] colours) => [.. colours.SelectMany(colour => BitConverter.GetBytes(colour.ToPremultiplied()))];

    /// <summary>The last frame's pixel, counted from the lower left corner.</summary>
    public static void MustBe(this OffscreenGame game, int x, int y, Color colour)
    {
        using var frame = game.Read();
        var found = frame.GetPixel(x, frame.Height - 1 - y);
        var wanted = new SKColor((byte)(colour.R * 255), (byte)(colour.G * 255), (byte)(colour.B * 255));
        Assert.True(
            Math.Abs(found.Red - wanted.Red) <= 2 && Math.Abs(found.Green - wanted.Green) <= 2 && Math.Abs(found.Blue - wanted.Blue) <= 2,
            $"At ({x}, {y}) lies {found}, not {wanted}.");
    }
}
