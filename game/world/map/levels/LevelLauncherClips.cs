/*
 * Builds the clips that play once on a level's button, addressing its nodes by the paths that
 * LevelLauncherLook gives them. CreateStars and CreateShine share their timing, so the light meets
 * the last stamp, and events in the clips call back into LevelLauncher for sounds and sparks.
 */
using static Rackmoor.LevelLauncherLook;

namespace Rackmoor;

/// <summary>What happens on a level's button before the player's eyes: its stars are stamped in, its lock springs open.</summary>
public static class LevelLauncherClips
{
    /// <summary>
    /// Longer than StampTime, so one star has landed before the next appears.
    /// </summary>
    private const float BetweenStars = 0.22f;
    private const float StampTime = 0.16f;

    /// <param name="count">From 1 to 3.</param>
    public static AnimationClip CreateStars(int count)
    {
        var clip = new AnimationClip($"{count} stars");
        for (var i = 0; i < count; i++)
        {
            var (start, star) = (i * BetweenStars, $"{Stars}/{NameOf(i)}/Full");
            // Switches on within 0.01 s, as straight lines need two keys for a step.
            clip.Add(star, Animated.Active, AnimationCurve.Lines((start, 0), (start + 0.01f, 1)));
            // The second star appears at 0.22 s, hits at 0.38 s, springs back by 0.47 s and rests
            // at 0.56 s.
            clip.Add(star, Animated.Scale, AnimationCurve.Smooth((start, 2.6f), (start + StampTime, 0.8f), (start + StampTime + 0.09f, 1.12f), (start + StampTime + 0.18f, 1)));
            // At the moment of impact; LevelLauncher listens under the same name.
            clip.Add(start + StampTime, NameOfEvent(i));
        }

        return clip;
    }

    /// <summary>A light behind them that comes with the last star, and fades.</summary>
    public static AnimationClip CreateShine(int count)
    {
        // When the last star hits: 0.16 s for one star, 0.6 s for three.
        var start = (count - 1) * BetweenStars + StampTime;
        return new("Shine")
        {
            { Shine, Animated.Active, AnimationCurve.Lines((0, 0), (start, 0), (start + 0.01f, 1), (start + 0.8f, 1), (start + 0.81f, 0)) },
            { Shine, Animated.Alpha, AnimationCurve.Smooth((start, 0), (start + 0.12f, 1), (start + 0.8f, 0)) },
            { Shine, Animated.Scale, AnimationCurve.Smooth((start, 0.5f), (start + 0.2f, 1.1f), (start + 0.8f, 1.25f)) },
            { Shine, Animated.Angle, AnimationCurve.Linear(start, 0, start + 0.8f, 40) },
        };
    }

    /// <param name="start">In seconds. Until then it stays locked.</param>
    public static AnimationClip CreateUnlock(float start)
    {
        // The lock has stopped shaking at start + 0.32 and gives way to the newest level's face
        // here, shrunk to 0.7.
        var open = start + 0.38f;
        return new("Unlock")
        {
            { start, nameof(LevelLauncher.OnLevelUnlock) },
            { Open, Animated.Active, AnimationCurve.Constant(0) },
            { Locked, Animated.Active, AnimationCurve.Lines((0, 1), (open, 1), (open + 0.01f, 0)) },
            { Locked, Animated.Angle, AnimationCurve.Smooth((start, 0), (start + 0.05f, 11), (start + 0.12f, -11), (start + 0.19f, 9), (start + 0.26f, -6), (start + 0.32f, 0)) },
            { Locked, Animated.Scale, AnimationCurve.Smooth((start, 1), (start + 0.3f, 1.18f), (open, 0.7f)) },
            { Newest, Animated.Active, AnimationCurve.Lines((0, 0), (open, 0), (open + 0.01f, 1)) },
            { Newest, Animated.Scale, AnimationCurve.Smooth((open, 0.6f), (open + 0.13f, 1.24f), (open + 0.24f, 0.95f), (open + 0.34f, 1)) },
            { Stars, Animated.Active, AnimationCurve.Constant(0) },
        };
    }

    /// <summary>
    /// Counts from 1 in the name: star 0 gives Star1Unlock.
    /// </summary>
    public static string NameOfEvent(int star) => $"Star{star + 1}Unlock";
}
