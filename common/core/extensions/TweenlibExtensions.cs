using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Korvelin.Core;

public static class TweenlibExtensions
{
    public static bool IsValid([NotNullWhen(true)] this Tween? tween) => tween is { IsPlaying: true };

    /// <summary>The tween plays, and its goal is this: starting another one would change nothing.</summary>
    public static bool IsTweeningTo(this Tween<float>? tween, float finalValue) =>
        tween is { IsPlaying: true } && tween.EndValue.IsAbout(finalValue);

    public static bool IsTweeningTo(this Tween<Vector2>? tween, Vector2 finalValue) =>
        tween is { IsPlaying: true } && tween.EndValue.Approximately(finalValue);
}
