/*
 * Builds the map's sequences from a few times in seconds: CreateAll lists them, Create lays out
 * the tracks of one, and AddJump adds the pin's leap where there is one. Tracks carry names
 * instead of objects, and SagaMapTimelineData maps those names to animators, the pin's rect and
 * the signal receiver. Signals carry the names of SagaMapAnimationsManager's methods, which ties
 * the manager's steps to the seconds given here.
 */
using TrackName = Rackmoor.SagaMapTimelineData.TrackName;

namespace Rackmoor;

/// <summary>The map's sequences, second by second.</summary>
public static class SagaMapTimelines
{
    /// <summary>High enough for levels that lie some 240 units apart.</summary>
    private const float CurveHeight = 160;

    /// <summary>
    /// Both star clips begin here and last to the end: with an end of 1.9 they run for 1.7 seconds.
    /// </summary>
    private const double StarsPopUp = 0.2;
    private const double StarsFly = 1;

    public static IEnumerable<AnimationSequence> CreateAll() =>
    [
        Create(nameof(AnimationSequence.TourUnlock), end: 3.2, hasStars: true, jump: (1.8, 2.7), new SignalTrack(TrackName.Signal) { { 1, nameof(SagaMapAnimationsManager.OnTimelineAnimEngineStart) } }),
        Create(nameof(AnimationSequence.FinalLevel), end: 5.5, hasStars: true, jump: null,
            new AnimationTrack(TrackName.PlayerPinAnimations) { { "Hops", 1.2, PinClips.CreateHops() } },
            new SignalTrack(TrackName.Signal) { { 1.2, nameof(SagaMapAnimationsManager.OnTimelineAnimCelebrate) } }),
        Create(nameof(AnimationSequence.LevelRetried), end: 1.9, hasStars: true, jump: (0.9, 1.5)),
        Create(nameof(AnimationSequence.CityUnlock), end: 5.9, hasStars: true, jump: (4, 4.9)),
        Create(nameof(AnimationSequence.LevelUnlock), end: 1.9, hasStars: true, jump: (0.9, 1.5),
            new AnimationTrack(TrackName.ToLevel) { { "Unlock", 0, 1.9, LevelLauncherClips.CreateUnlock(start: 0.5f) } }),
        // No stars, but the match may have brought points in a tournament.
        Create(nameof(AnimationSequence.PlayerPinJump), end: 0.5, hasStars: false, jump: (0, 0.45), new SignalTrack(TrackName.Signal) { { 0, nameof(SagaMapAnimationsManager.OnTimelineAnimLevelShowWinStarAnimationEnd) } }),
        Create(nameof(AnimationSequence.LevelUnlockFromPreviousTour), end: 2.8, hasStars: false, jump: (0.9, 1.8)),
    ];

    /// <summary>
    /// Without a jump the sequence gets no jump track and its JumpSettings stay null, as in
    /// FinalLevel, which brings its own track for the pin.
    /// </summary>
    private static AnimationSequence Create(string name, double end, bool hasStars, (double Start, double End)? jump, params TimelineTrack[] others)
    {
        var timeline = new TimelineAsset(name);
        // Added while still empty, then filled below and in AddJump. A signal track among the
        // others, as TourUnlock has, stands beside it under the same name.
        var signals = new SignalTrack(TrackName.Signal);
        timeline.Add(signals);
        foreach (var track in others)
        {
            timeline.Add(track);
        }

        if (hasStars)
        {
            // They stay until the end: the level itself shows its stars only then.
            timeline.Add(new AnimationTrack(TrackName.FromLevel) { { SagaMapTimelineData.ClipName.DynamicStars, StarsPopUp, end - StarsPopUp, null } });
            // The shine covers the same span as the stars, so it has its own track under the same
            // name. Both clips start without an animation; the clip handler sets it by clip name.
            timeline.Add(new AnimationTrack(TrackName.FromLevel) { { SagaMapTimelineData.ClipName.DynamicShine, StarsPopUp, end - StarsPopUp, null } });
            signals.Add(StarsFly, nameof(SagaMapAnimationsManager.OnTimelineAnimLevelShowWinStarAnimationEnd));
        }

        // The pattern fails on null, so only a sequence with a jump gets here.
        var settings = jump is var (start, stop) ? AddJump(timeline, signals, start, stop, end) : null;
        return new() { name = name, Timeline = timeline, JumpSettings = settings };
    }

    private static LevelJumpClipSettings AddJump(TimelineAsset timeline, SignalTrack signals, double start, double stop, double end)
    {
        var settings = new LevelJumpClipSettings { curveHeight = CurveHeight, easing = PinClips.Takeoff };
        // Landing is a share of the jump's length: from 0.9 to 1.5 it comes at 0.9 plus 0.6 times
        // that share. The pin's animation turns to rest there, while the jump clip runs on to its
        // stop.
        var landing = start + LevelJumpPlayable.Landing * (stop - start);
        timeline.Add(new LevelJumpTrack(TrackName.LevelJump) { { "Jump", start, stop - start, new LevelJumpClip(settings) } });
        timeline.Add(new AnimationTrack(TrackName.PlayerPinAnimations)
        {
            { "Jump", start, landing - start, PinClips.CreateJump((float)(landing - start)) },
            { "Rest", landing, end - landing, null },
        });
        signals.Add(start, nameof(SagaMapAnimationsManager.OnTimelineAnimOnPlayerPinJump));
        signals.Add(landing, nameof(SagaMapAnimationsManager.OnTimelineAnimOnPlayerPinLand));
        // The same settings object goes to the clip and to the sequence.
        return settings;
    }
}
