/*
 * Plays a timeline with three tracks: the stars of the first level, the jump of the pin, and two
 * signals. Build makes the asset and binds each track by its name to an object on the stage. Play
 * then puts in an animation for the wanted number of stars, rebuilds the graph and starts from
 * zero, so it needs the asset to be set. The signals are collected in a list that lasts over all
 * runs, and the checks count on that.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>A timeline moves a pin from one level to the next. What the first level shows for its stars is put in before it plays.</summary>
public sealed class TimelineScene : TestScene
{
    private readonly List<string> told = [];
    private readonly TrackPlayer player = new();
    private readonly SignalReceiver receiver = new();

    protected override void Build()
    {
        var label = new Label { Style = TextStyles.Headline };
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var from = AddLevel("11", -350);
        AddLevel("12", 350);
        var pin = Add(new SceneNode("Pin", Place.Centre(110, 110, -350, 140)) { new Image { Picture = Icons.Fox } });
        Add(new SceneNode("Told", Place.Centre(700, 80, 0, -300)) { label });
        Add(new SceneNode("Director") { player, receiver });
        foreach (var signal in new[] { "PinJumps", "PinLands" })
        {
            receiver.On(signal, () => label.Text = signal);
            // A second handler for the same signal: the first serves the label, this one the
            // checks.
            receiver.On(signal, () => told.Add(signal));
        }

        player.Asset = CreateTimeline();
        // The names must be those of the tracks in CreateTimeline.
        player.BindTrack("FromLevel", from);
        player.BindTrack("LevelJump", pin.Rect);
        player.BindTrack("Signals", receiver);
        Do("play it with two stars", () => Play(stars: 2));
        Until("it is over", () => !player.IsPlaying);
        Check("two stars are shown", () => CountStars(from) == 2);
        Check("the pin has landed", () => pin.Rect.AnchoredPosition == new Vector2(350, 140) && told.SequenceEqual(["PinJumps", "PinLands"]));
        Do("play it with three stars, and skip", () =>
        {
            Play(stars: 3);
            player.Speed = 999;
        });
        Until("it is over again", () => !player.IsPlaying);
        // Four, as each of the two runs adds two signals.
        Check("three stars are shown, and nothing was left out", () => CountStars(from) == 3 && told.Count == 4);
        Do("play it once more", () => Play(stars: 1));
    }

    /// <summary>
    /// A star counts only at its full size, exactly 1. The name keeps out the "Number" node, which
    /// has that size too.
    /// </summary>
    private static int CountStars(SceneNode level) => level.Children.Count(child => child.name.StartsWith("Star", StringComparison.Ordinal) && child.Transform.LocalScale.X == 1);

    /// <summary>
    /// Each clip has a start and a length: the jump begins at 1.3 with "PinJumps" and lasts 0.8, so
    /// it ends at 2.1 with "PinLands". The stars have null for an animation until Play puts one in.
    /// </summary>
    private static TimelineAsset CreateTimeline() => new("LevelUnlock")
    {
        new AnimationTrack("FromLevel") { { "Stars", 0.2, 1, null } },
        new LevelJumpTrack("LevelJump") { { "Jump", 1.3, 0.8, new LevelJumpClip(new() { From = new(-350, 140), To = new(350, 140), curveHeight = 250 }) } },
        new SignalTrack("Signals") { { 1.3, "PinJumps" }, { 2.1, "PinLands" } },
    };

    /// <summary>
    /// Stars begin 0.25 apart and take 0.5 each, so the third ends at 1, the length of its clip in
    /// the timeline. Those beyond the count are held at 0, which hides them again when a run with
    /// fewer stars follows one with more.
    /// </summary>
    private static AnimationClip CreateStars(int count)
    {
        var clip = new AnimationClip($"{count} stars");
        for (var i = 0; i < 3; i++)
        {
            var start = i * 0.25f;
            clip.Add($"Star {i}", Animated.Scale, i < count ? AnimationCurve.Smooth((start, 0), (start + 0.3f, 1.4f), (start + 0.5f, 1)) : AnimationCurve.Constant(0));
        }

        return clip;
    }

    private void Play(int stars)
    {
        // Tracks[0] is "FromLevel", so the order in CreateTimeline matters. Single throws unless
        // exactly one clip has this name.
        player.Asset!.Tracks[0].Clips.Single(clip => clip.DisplayName == "Stars").Animation = CreateStars(stars);
        // Comes after the exchange, so that the graph is built with the new animation.
        player.RebuildGraph();
        player.Time = 0;
        player.Play();
    }

    private SceneNode AddLevel(string number, float x)
    {
        var level = new SceneNode($"Level {number}", Place.Centre(260, 200, x, -60))
        {
            new Image { Picture = new GlassPlate() },
            new SceneNode("Number", Place.Centre(200, 90, 0, 20)) { new Label { Text = number, Style = TextStyles.Headline } },
        };
        for (var i = 0; i < 3; i++)
        {
            // The name must match the one in CreateStars. The star starts at scale zero, so the
            // second level, to which no track is bound, shows none.
            level.Add(new SceneNode($"Star {i}", Place.Centre(74, 74, (i - 1) * 70, -52)) { new Image { Picture = Icons.Star } });
            level.Children[^1].Transform.LocalScale = Vector3.Zero;
        }

        return Add(level);
    }
}
