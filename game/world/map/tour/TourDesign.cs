using System.Numerics;

namespace Rackmoor;

/// <summary>A tour as it is written in a file of content/map. From this little <see cref="TourPlan"/> computes the whole map.</summary>
public sealed class TourDesign : DataAsset
{
    /// <summary>Another one gives the same map other houses and trees.</summary>
    public int Seed { get; init; } = 1;

    /// <summary>From left to right.</summary>
    public required CityDesign[] Cities { get; init; }
}

/// <param name="Name">The key of the city's name.</param>
/// <param name="From">Where its land begins.</param>
/// <param name="To">Where its land ends.</param>
/// <param name="Way">How high each of its levels lies.</param>
public sealed record CityDesign(string Name, float From, float To, float[] Way)
{
    /// <summary>A curve with two handles: its start, the handles, and its end. Empty where there is no river.</summary>
    public Vector2[] River { get; init; } = [];

    /// <summary>What is placed by hand; all else grows around it.</summary>
    public ThingDesign[] Things { get; init; } = [];
}
