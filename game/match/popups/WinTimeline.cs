using Korvelin.Localization;

namespace Rackmoor;

/// <summary>
/// What the win popup plays: stars are stamped into their forms one by one, then come the praise, the score and the buttons.
/// </summary>
public static class WinTimeline
{
    public const string RibbonTrack = "RibbonAnimTrack";
    public const string StarsClip = "Stars";
    public const string CountScore = "CountScore";
    public const string Applause = "Applause";

    private const double Duration = 4;
    private const float FirstStar = 0.15f;
    private const float BetweenStars = 0.22f;
    private const float StampTime = 0.22f;

    /// <summary>From the last star to the score and the buttons.</summary>
    private const float Pause = 0.3f;

    public static WinPopupTimelineData CreateData() => new()
    {
        timelineDefault = new("Win") { new AnimationTrack(RibbonTrack) { { StarsClip, 0, Duration, null } } },
        timelineSkip = new("Win skipped") { new AnimationTrack(RibbonTrack) { { StarsClip, 0, Duration, null } } },
        starsAnimationData =
        [
            CreateStars(0, LocalizationKeys.WIN_ANIM_OUTER_CONGRATS_NO_STAR),
            CreateStars(1, LocalizationKeys.WIN_ANIM_OUTER_CONGRATS_ONE_STAR),
            CreateStars(2, LocalizationKeys.WIN_ANIM_OUTER_CONGRATS_TWO_STARS),
            CreateStars(3, LocalizationKeys.WIN_ANIM_OUTER_CONGRATS_THREE_STARS),
        ],
    };

    public static string NameOfStar(int index) => $"Star{index + 1}";

    private static WinPopupTimelineData.StarsAnimationData CreateStars(int stars, LocalizedKey praise) =>
        new(CreateEnter(stars), CreateSkip(stars), praise.Key);

    private static AnimationClip CreateEnter(int stars)
    {
        var clip = new AnimationClip($"{stars} stars");
        for (var i = 0; i < 3; i++)
        {
            var start = FirstStar + i * BetweenStars;
            var landing = start + StampTime;
            if (i < stars)
            {
                clip.Add(NameOfStar(i), Animated.GroupAlpha, AnimationCurve.Lines((start, 0), (start + 0.08f, 1)));
                clip.Add(NameOfStar(i), Animated.Scale, AnimationCurve.Smooth((start, 2.6f), (landing, 0.85f), (landing + 0.1f, 1.08f), (landing + 0.2f, 1)));
                clip.Add(landing, NameOfStar(i));
            }
            else
            {
                clip.Add(NameOfStar(i), Animated.GroupAlpha, AnimationCurve.Constant(0));
            }
        }

        AddRest(clip, FirstStar + (Math.Max(stars, 1) - 1) * BetweenStars + StampTime);
        return clip;
    }

    /// <summary>Stars that are there already only twitch.</summary>
    private static AnimationClip CreateSkip(int stars)
    {
        var clip = new AnimationClip($"{stars} stars at once");
        for (var i = 0; i < 3; i++)
        {
            clip.Add(NameOfStar(i), Animated.GroupAlpha, AnimationCurve.Constant(i < stars ? 1 : 0));
            clip.Add(NameOfStar(i), Animated.Scale, AnimationCurve.Smooth((0, 1.25f), (0.15f, 0.95f), (0.25f, 1)));
        }

        if (stars > 0)
        {
            clip.Add(0, NameOfStar(stars - 1));
        }

        AddRest(clip, 0.05f);
        return clip;
    }

    private static void AddRest(AnimationClip clip, float start)
    {
        Pop("Praise", start);
        clip.Add(start, Applause);
        clip.Add(start + Pause, CountScore);
        Pop("Again", start + Pause);
        Pop("Next", start + Pause + 0.06f);

        void Pop(string name, float at) => clip.Add(name, Animated.Scale, AnimationCurve.Smooth((at, 0), (at + 0.16f, 1.12f), (at + 0.26f, 1)));
    }
}
