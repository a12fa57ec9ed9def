/*
 * Builds the table that ties each event to its clips, loudness, pitch spread and pool. Create
 * lists the entries, and four small factories fill in the samples: Effect for one clip at a steady
 * pitch, its generic form for events with a class of their own, Click for short knocks with a
 * slight change of pitch, and Songs for looping music. AudioEvents later finds the entries by
 * position alone. The loudness given here is one of three factors: AudioSourceWrapper multiplies
 * it by that of the pool and that of the single play.
 */
using static Korvelin.Rackmoor.Audio.Events.AudioEvents;

namespace Korvelin.Rackmoor.Audio.Events;

/// <summary>
/// What is heard for each event: a file of content/sounds and how loud it is. The order is that of the events' indexes.
/// </summary>
public static class SoundList
{
    /// <summary>
    /// Every call makes new samples and new event objects. An entry put in the middle moves all
    /// later ones by one, so the indexes in AudioEvents have to move along; one added at the end
    /// disturbs nothing before it. The names come from nameof, so renaming a property also renames
    /// its event. Clips of a Click may stand in any order while one is drawn at random, but those
    /// of Music are chosen by number: "map" is 0, "match" 1 and "evening" 2. Loudness may exceed 1:
    /// CueStrong at 1.6, in a pool turned down to 0.2, comes to 0.32.
    /// </summary>
    public static AudioEventAudioSampleDictionary Create() => new()
    {
        entries =
        [
            Click(nameof(BallCollision), 2, "ball_1", "ball_2", "ball_3", "break"),
            Effect(nameof(ChangeTurn), "swoosh", 0.3f),
            Effect(nameof(CueStrong), "cue_strong", 1.6f),
            Effect(nameof(CueWeak), "cue", 1.6f),
            Click(nameof(CushionCollision), 1.4f, "cushion"),
            Effect(nameof(Foul), "close"),
            Effect(nameof(Pocket), "pocket"),
            Click(nameof(Rack), 0.5f, "ball_1", "ball_2", "ball_3"),
            Effect(nameof(AudioEvents.Button), "tap"),
            Effect(nameof(BallSpawn), "place"),
            Effect(nameof(PopupIn), "swoosh"),
            Effect(nameof(PopupOut), "close"),
            Effect(nameof(Coins), "coin"),
            Effect(nameof(StarMeterUnlock1), "meter_1", 0.5f),
            Effect(nameof(StarMeterUnlock2), "meter_2", 0.5f),
            Effect(nameof(StarMeterUnlock3), "meter_3", 0.5f),
            Effect(nameof(BallExtraction1), "swoosh", 0.4f),
            Effect(nameof(BallExtraction2), "swoosh", 0.5f),
            Effect(nameof(BallExtraction3), "swoosh", 0.6f),
            Effect(nameof(BallExtraction4), "swoosh", 0.7f),
            Effect(nameof(BallExtraction5), "swoosh"),
            Effect(nameof(BallReachedMeter1), "coin", 0.6f),
            Effect(nameof(BallReachedMeter2), "coin", 0.6f),
            Effect(nameof(BallReachedMeterMultiple), "coin"),
            Effect(nameof(AvatarMove), "swoosh", 0.5f),
            Effect(nameof(CityBonus), "city_won", 0.5f),
            Effect(nameof(CityStar1), "star_1", 0.5f),
            Effect(nameof(CityStar2), "star_2", 0.5f),
            Effect(nameof(CityStar3), "star_3", 0.5f),
            Effect(nameof(PocketGlow), "star_1", 0.4f),
            Effect(nameof(SpecialShot1), "star_1", 0.6f),
            Effect(nameof(SpecialShot2), "star_2", 0.6f),
            Effect(nameof(SpecialShot3), "star_3", 0.6f),
            Effect(nameof(SpecialShot4), "star_3"),
            Effect(nameof(SpecialShotInARow), "star_2", 0.6f),
            Effect(nameof(StarRoadCollect), "coin"),
            Effect(nameof(StarRoadFlowing), "swoosh", 0.5f),
            Effect(nameof(StarRoadReady), "star_1"),
            Effect(nameof(UnlockNewLevel), "level_open", 0.45f),
            Effect(nameof(WinApplause), "win", 0.42f),
            Effect(nameof(WinStar1), "star_1"),
            Effect(nameof(WinStar2), "star_2"),
            Effect(nameof(WinStar3), "star_3"),
            Effect<DailyBonusAppearAudioEvent>(nameof(DailyBonusAppearAudioEvent), "chest_drop", 0.6f),
            Effect<DailyBonusExplosionAudioEvent>(nameof(DailyBonusExplosionAudioEvent), "chest_open", 0.5f),
            Effect<DailyBonusIdleAudioEvent>(nameof(DailyBonusIdleAudioEvent), "chest_rattle", 0.35f),
            Effect<DailyBonusMenuCheckAudioEvent>(nameof(DailyBonusMenuCheckAudioEvent), "tap"),
            Effect<DailyBonusMenuTearAudioEvent>(nameof(DailyBonusMenuTearAudioEvent), "close"),
            Effect<DailyBonusMenuTomorrowAudioEvent>(nameof(DailyBonusMenuTomorrowAudioEvent), "star_1", 0.5f),
            Effect<DailyBonusRevealAudioEvent>(nameof(DailyBonusRevealAudioEvent), "card", 0.45f),
            Effect(nameof(PocketRewardAppearAudioEvent), "swoosh", 0.5f),
            Effect(nameof(PocketRewardCollectAudioEvent), "coin"),
            Effect(nameof(PocketRewardEnterAudioEvent), "pocket", 0.5f),
            Effect(nameof(PocketRewardIdleAudioEvent), "star_1", 0.2f),
            Effect(nameof(PocketRewardWooshAudioEvent), "swoosh"),
            Effect<PocketItemCollectAudioEvent>(nameof(PocketItemCollectAudioEvent), "coin"),
            Effect<PocketItemEnterAudioEvent>(nameof(PocketItemEnterAudioEvent), "pocket", 0.5f),
            Effect<PocketItemAppearAudioEvent>(nameof(PocketItemAppearAudioEvent), "swoosh", 0.5f),
            Effect<PocketItemIdleAudioEvent>(nameof(PocketItemIdleAudioEvent), "star_1", 0.2f),
            Effect<DailyBonusMenuAppearAudioEvent>(nameof(DailyBonusMenuAppearAudioEvent), "swoosh"),
            Effect<PocketItemWooshAudioEvent>(nameof(PocketItemWooshAudioEvent), "swoosh"),
            Effect<BarProgressAudioEvent>(nameof(BarProgress), "coin", 0.4f),
            Effect<CrownRewardAudioEvent>(nameof(CrownRewardAudioEvent), "crown_won", 0.45f),
            Effect<AimWheelLowAudioEvent>(nameof(AimWheelLowAudioEvent), "tap", 0.3f),
            Effect<TapToAimBallAudioEvent>(nameof(TapToAimBallAudioEvent), "tap"),
            Songs(nameof(Music), 0.35f, "map", "match", "evening"),
            Effect(nameof(Lose), "lose", 0.45f),
            Effect(nameof(CityLockOpen), "lock_open", 0.6f),
            Effect(nameof(WorldWon), "world_won", 0.5f),
            Effect(nameof(RocketRise), "whistle", 0.4f),
            Effect(nameof(RocketBurst), "pop", 0.4f, pitchSpread: 0.15f),
            Effect(nameof(Propeller), "propeller", 0.5f),
            Effect(nameof(Touchdown), "touchdown", 0.6f),
            Effect(nameof(UndoShot), "undo"),
            Effect(nameof(LongerAim), "aim", 0.6f),
            Effect(nameof(LivesRefilled), "hearts", 0.6f),
        ],
    };

    /// <summary>
    /// For events whose property in AudioEvents does no cast. It hands on both optional values, so
    /// its own defaults are the ones that count here; keep them equal to those of the generic form,
    /// or the two kinds drift apart in loudness.
    /// </summary>
    private static AudioSample Effect(string name, string clip, float volume = 0.8f, float pitchSpread = 0) => Effect<AudioEvent>(name, clip, volume, pitchSpread);

    /// <summary>
    /// T has to be the class that the property in AudioEvents casts to. It cannot be inferred from
    /// the arguments, so a call without a type argument goes to the plain form above. With a spread
    /// of 0 the pitch is 1 at each play, while 0.15 lets it vary to both sides. Pool and loop are
    /// not set, so they stay as AudioSample has them.
    /// </summary>
    private static AudioSample Effect<T>(string name, string clip, float volume = 0.8f, float pitchSpread = 0) where T : AudioEvent, new() =>
        new() { audioEvent = new T { name = name }, clips = [clip], volume = volume, pitchSpread = pitchSpread };

    /// <summary>Balls never sound quite alike.</summary>
    private static AudioSample Click(string name, float volume, params string[] clips) =>
        new() { audioEvent = new() { name = name }, clips = clips, volume = volume, pitchSpread = 0.04f };

    /// <summary>In the order of <see cref="global::Rackmoor.Song"/>.</summary>
    private static AudioSample Songs(string name, float volume, params string[] clips) =>
        new() { audioEvent = new() { name = name }, poolType = AudioSourcePoolType.Music, clips = clips, volume = volume, loop = true };
}
