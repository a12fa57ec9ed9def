using System.Numerics;
using SkiaSharp;

namespace Rackmoor.Scenes;

/// <summary>A plain ground, so that text scenes show what lies where.</summary>
public sealed record PlainGround(Color Color) : Picture
{
    public override void Paint(SKCanvas canvas, Vector2 size) => canvas.DrawColor(Color.ToSkia());
}
