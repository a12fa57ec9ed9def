using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <param name="canvas">A sheet of paper, see <see cref="Paper"/>.</param>
/// <param name="foot">Where it stands there.</param>
/// <param name="unit">How long a unit of its own is.</param>
/// <param name="city">Around it.</param>
internal delegate void ThingPainter(SKCanvas canvas, Vector2 foot, float unit, CityPlan city);

/// <summary>Something that a designer can place on the map, by its name.</summary>
/// <param name="Span">How many units of its own make up the size that the tour's file gives.</param>
internal sealed record Thing(float Span, ThingPainter Paint)
{
    public ThingLayer Layer { get; init; } = ThingLayer.Standing;

    /// <summary>Floats on water, where nothing else stands in its way.</summary>
    public bool TakesGround { get; init; } = true;
}

internal enum ThingLayer
{
    /// <summary>Flat, under the road.</summary>
    Ground,

    /// <summary>Drawn from back to front.</summary>
    Standing,

    /// <summary>Over everything.</summary>
    Sky,
}
