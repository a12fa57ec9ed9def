namespace Korvelin.Configuration;

/// <summary>What the number in a column may be. Without it, nothing below 0: most of them are counted, given or waited for.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class AtLeastAttribute(double least) : Attribute
{
    public double Least { get; } = least;

    public double AtMost { get; init; } = double.PositiveInfinity;

    /// <summary>The property of the lower end, where this is the upper one of two.</summary>
    public string? NotBelow { get; init; }
}

/// <summary>Of all rows one is drawn, and this says how often each: they can't all have 0.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class WeightAttribute : Attribute;
