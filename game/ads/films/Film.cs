using System.Numerics;

namespace Rackmoor;

/// <summary>A trick shot, as content/films.json describes it: one stroke, and every ball drops but the white one.</summary>
public sealed class Film
{
    public const string File = "films.json";

    /// <summary>The file of the table on which it is played.</summary>
    public required string Table { get; init; }

    public required Vector2 CueBall { get; init; }

    /// <summary>Those with the numbers 1, 2, 3 and so on.</summary>
    public required Vector2[] Balls { get; init; }

    /// <summary>Of the stroke, in radians, counter-clockwise from the right.</summary>
    public required float Angle { get; init; }

    public required float Power { get; init; }

    public required Vector2 Spin { get; init; }
}
