using System.Numerics;

namespace Rackmoor;

/// <summary>Where something moves on the map.</summary>
/// <param name="Item">One of <see cref="SagamapItemIdentifiers"/>.</param>
/// <param name="At">A place of the map.</param>
internal sealed record LifeSpot(string Item, Vector2 At, float Scale = 1);
