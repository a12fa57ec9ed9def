namespace Runa;

/// <summary>
/// Leads from one state to another. Without any condition it waits for the end of the state's clip, else only for the
/// condition.
/// </summary>
public sealed record Transition(string From, string To)
{
    /// <summary>In place of a state's name: from wherever the animator is.</summary>
    public const string AnyState = "*";

    /// <summary>A trigger, which is then used up, or a bool that must be on.</summary>
    public string? When { get; init; }

    /// <summary>A bool that must be off.</summary>
    public string? Unless { get; init; }

    /// <summary>Waits for this share of the clip, also if there are conditions; 1 is its end.</summary>
    public float? ExitTime { get; init; }

    /// <summary>Seconds in which the new state's pose fades in over the old one.</summary>
    public float Blend { get; init; }

    /// <summary>The second of the state's clip from which on it can be left; null for any.</summary>
    internal double? ExitMoment(AnimationClip clip) =>
        (ExitTime ?? (When is null && Unless is null ? 1 : null)) is { } share ? (double)share * clip.Length : null;
}
