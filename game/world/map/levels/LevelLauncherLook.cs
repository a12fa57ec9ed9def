/*
 * Builds the node tree of a level's button and the animator that switches its looks. Three faces,
 * Open, Locked and Newest, share one place, and each state's clip turns on one of them and sets
 * the stars and the wave. LevelLauncher.State plays these clips by the names from NameOf. The
 * clips of LevelLauncherClips move the same nodes, so the states also set back what those may
 * leave changed.
 */
using System.Numerics;
using SkiaSharp;
using static Rackmoor.LevelLauncher;

namespace Rackmoor;

/// <summary>How a level's button looks in each of its states.</summary>
public static class LevelLauncherLook
{
    private const float Size = 92;
    private const float NewestSize = 108;

    /// <summary>Of the newest level's button, in seconds: a pulse, and all of them with the rest that follows.</summary>
    private const float Pulse = 1.6f;
    /// <summary>
    /// The pulses take 3 * 1.6 = 4.8 s of it and 5.2 s are rest. It must stay longer than the
    /// pulses, or the closing keys in AddPulses would come out of order.
    /// </summary>
    private const float Round = 10;
    private const int Pulses = 3;
    /// <summary>
    /// These name nodes in Compose and are also the paths of curves, here and in
    /// LevelLauncherClips.
    /// </summary>
    internal const string Open = "Open";
    internal const string Locked = "Locked";
    internal const string Newest = "Newest";
    /// <summary>
    /// A path: the node itself is called Shine and lies under Stars.
    /// </summary>
    internal const string Shine = $"{Stars}/Shine";
    private const string Wave = "Wave";
    internal const string Stars = "Stars";

    /// <summary>
    /// None falls through to the name of Star0; it has no clip of its own.
    /// </summary>
    public static string NameOf(States state) => state switch
    {
        States.Locked => "LevelLocked",
        States.Star0Pulsing => "LevelNoStarsPulsing",
        States.Star1 => "LevelOneStar",
        States.Star2 => "LevelTwoStars",
        States.Star3 => "LevelThreeStars",
        _ => "LevelNoStars",
    };

    public static SceneNode Compose()
    {
        // The launcher comes first because the buttons need its Click and the prize controller
        // needs the launcher itself.
        var (launcher, crown) = (new LevelLauncher(), new CrownGUI());
        var locked = GameButton.Create(Locked, new SceneNode("Lock", Place.Centre(50, 50)) { new Image { Picture = Glyphs.Lock } }, ButtonColor.Blue, isRound: true, null, Place.Centre(Size, Size));
        // It has no click handler either, and LevelLauncher.Click ignores a locked level as well.
        locked.GetComponent<Button>()!.Interactable = false;
        var stars = new SceneNode(Stars, Place.Centre(0, 0)) { new SceneNode("Shine", Place.Centre(230, 230, 0, 54)) { new Image { Picture = Sunburst.Gold, IsHitTarget = false } } };
        // The only child so far. The clip from CreateShine turns it on; the clips of the states
        // leave it alone.
        stars.Children[0].IsActive = false;
        for (var i = 0; i < 3; i++)
        {
            // The middle star is larger and higher: they stand at -36, 0 and 36 across, and at 50,
            // 60 and 50 up.
            var size = i == 1 ? 44 : 38;
            stars.Add(new SceneNode(NameOf(i), Place.Centre(size, size, (i - 1) * 36, i == 1 ? 60 : 50))
            {
                // The empty star always stays; only Full on top of it is switched, so a star not
                // won shows as empty.
                new Image { Picture = Icons.EmptyStar, IsHitTarget = false },
                new SceneNode("Full", Place.Fill()) { new Image { Picture = Icons.Star, IsHitTarget = false } },
            });
        }

        return new("Level Launcher", Place.Centre(Size, Size))
        {
            new SceneNode(Wave, Place.Centre(NewestSize + 56, NewestSize + 56)) { new Image { Picture = new Ring(), Color = Color.White.WithAlpha(0), IsHitTarget = false } },
            launcher,
            crown,
            crown.Flash,
            crown.Back,
            CreateButton(launcher, Open, ButtonColor.Blue, Size),
            locked,
            CreateButton(launcher, Newest, ButtonColor.Orange, NewestSize),
            crown.Front,
            stars,
            new LevelDifficultyGUI(),
            new CityPrizeController(launcher),
            CreateAnimator(),
        };
    }

    /// <summary>
    /// Each face has its own label and filler, and LevelLauncher.Initialize fills the hidden ones
    /// too. The letters grow with the button: 44.16 for 92, 51.84 for 108.
    /// </summary>
    private static SceneNode CreateButton(LevelLauncher launcher, string name, Color color, float size)
    {
        var label = new Label { Style = TextStyles.OnButton(color, size * 0.48f) };
        return GameButton.Create(name, new SceneNode("Number", Place.Fill(8, 0, 8)) { label, new LevelTextFiller(label) }, color, isRound: true, launcher.Click, Place.Centre(size, size));
    }

    /// <summary>It invites for some seconds, and rests for some: without a graphics card its waves are the dearest that moves on the map.</summary>
    private static void AddPulses(AnimationClip clip)
    {
        // Keys of time and value for the button's scale, the wave's scale and the wave's alpha.
        var (button, size, light) = (new List<(float, float)>(), new List<(float, float)>(), new List<(float, float)>());
        for (var start = 0f; start < Pulses * Pulse; start += Pulse)
        {
            button.AddRange([(start, 1), (start + Pulse / 2, 1.06f)]);
            // The wave grows until 0.01 s before the next pulse and then drops back to 0.7; its
            // light is 0 at both ends, so the drop isn't seen.
            size.AddRange([(start, 0.7f), (start + Pulse - 0.01f, 1.1f)]);
            light.AddRange([(start, 0), (start + 0.3f, 1), (start + Pulse - 0.01f, 0)]);
        }

        // Two equal keys hold the rest still. Without the one at 4.8 s the button would sink
        // slowly from its last peak at 4 s until 10 s. The end also equals the start, so the loop
        // has no jump.
        button.AddRange([(Pulses * Pulse, 1), (Round, 1)]);
        size.AddRange([(Pulses * Pulse, 0.7f), (Round, 0.7f)]);
        // One key is enough here: the light is already 0 at 4.79 s.
        light.Add((Round, 0));
        clip.Add(Newest, Animated.Scale, AnimationCurve.Smooth(button));
        clip.Add(Wave, Animated.Scale, AnimationCurve.Smooth(size));
        clip.Add(Wave, Animated.Alpha, AnimationCurve.Smooth(light));
    }

    private static Animator CreateAnimator()
    {
        var animator = new Animator { KeepsStateWhileInactive = true };
        Add(States.Star0, Open, stars: 0);
        Add(States.Locked, Locked, stars: null);
        Add(States.Star0Pulsing, Newest, stars: null);
        Add(States.Star1, Open, stars: 1);
        Add(States.Star2, Open, stars: 2);
        Add(States.Star3, Open, stars: 3);
        return animator;

        // With stars null the whole row is hidden; with 0 it shows three empty ones.
        void Add(States state, string face, int? stars)
        {
            var isNewest = state == States.Star0Pulsing;
            // The still states are mere poses of no length; only the newest level's clip runs and
            // loops.
            var clip = new AnimationClip(NameOf(state), isNewest ? Round : 0, loops: isNewest);
            foreach (var other in new[] { Open, Locked, Newest })
            {
                clip.Add(other, Animated.Active, AnimationCurve.Constant(other == face ? 1 : 0));
            }

            // The unlock clip leaves the lock at 0.7.
            clip.Add(Locked, Animated.Scale, AnimationCurve.Constant(1));
            if (isNewest)
            {
                AddPulses(clip);
            }
            else
            {
                // Undoes a pulse that was broken off halfway, and puts out its wave.
                clip.Add(Newest, Animated.Scale, AnimationCurve.Constant(1));
                clip.Add(Wave, Animated.Scale, AnimationCurve.Constant(0.7f));
                clip.Add(Wave, Animated.Alpha, AnimationCurve.Constant(0));
            }

            clip.Add(Stars, Animated.Active, AnimationCurve.Constant(stars is null ? 0 : 1));
            for (var i = 0; i < 3; i++)
            {
                // With 2 stars this gives 1, 1, 0. Compared with null it is false, so no star is
                // full.
                clip.Add($"{Stars}/{NameOf(i)}/Full", Animated.Active, AnimationCurve.Constant(i < stars ? 1 : 0));
                // A star whose stamping was cut short may still be too large or too small.
                clip.Add($"{Stars}/{NameOf(i)}/Full", Animated.Scale, AnimationCurve.Constant(1));
            }

            animator.Add(clip.Name, clip);
        }
    }

    /// <summary>
    /// Names the node, so it is part of the curves' paths, and LevelLauncher.StarImages finds the
    /// stars by it.
    /// </summary>
    internal static string NameOf(int star) => $"Star {star + 1}";

    private sealed record Ring : Picture
    {
        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            using var line = Brush.Line(Color.White.WithAlpha(0.75f), 5);
            // The 4 units of inset leave room for half the line's width of 5, so the ring isn't
            // cut off at the picture's edge.
            canvas.DrawCircle(size.X / 2, size.Y / 2, size.X / 2 - 4, line);
        }
    }
}
