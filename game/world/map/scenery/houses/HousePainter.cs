using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Paints a block of houses.</summary>
/// <param name="centre">Its middle, on the ground.</param>
/// <param name="unit">How wide a house's plot is.</param>
/// <param name="x">Houses to the lower right.</param>
/// <param name="y">Houses to the lower left.</param>
/// <param name="random">Chooses heights and colours.</param>
/// <param name="chimneys">Gets their tops.</param>
internal delegate void HousePainter(SKCanvas canvas, Vector2 centre, float unit, int x, int y, Random random, List<Vector2> chimneys);
