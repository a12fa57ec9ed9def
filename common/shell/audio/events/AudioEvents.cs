/*
 * Gives the rest of the game a named way to each sound's event. A property passes its index to At,
 * which reads the entry at that position in the sample dictionary of the running AudioManager and
 * returns its key. SoundList builds the entries in the same order, so index and position have to
 * agree. The lookup is done anew on each read, and it needs an AudioManager that exists and has
 * its samples. Events with a class of their own are cast to it on the way out.
 */
namespace Korvelin.Rackmoor.Audio.Events;

/// <summary>The sounds of the game, by name: <c>AudioEvents.Button.Trigger()</c>.</summary>
public static partial class AudioEvents
{
    public static AudioEvent BallCollision => At(BallCollisionIndex);

    public static AudioEvent ChangeTurn => At(ChangeTurnIndex);

    public static AudioEvent CueStrong => At(CueStrongIndex);

    public static AudioEvent CueWeak => At(CueWeakIndex);

    public static AudioEvent CushionCollision => At(CushionCollisionIndex);

    public static AudioEvent Foul => At(FoulIndex);

    public static AudioEvent Pocket => At(PocketIndex);

    /// <summary>
    /// Shares its first three clips with BallCollision, without the break, and at a loudness of 0.5
    /// instead of 2.
    /// </summary>
    public static AudioEvent Rack => At(RackIndex);

    /// <summary>
    /// ButtonBase triggers this on a click, so a button that also carries
    /// PlayAudioEventOnButtonClick with an event asks for two sounds.
    /// </summary>
    public static AudioEvent Button => At(ButtonIndex);

    public static AudioEvent BallSpawn => At(BallSpawnIndex);

    public static AudioEvent PopupIn => At(PopupInIndex);

    public static AudioEvent PopupOut => At(PopupOutIndex);

    public static AudioEvent Coins => At(CoinsIndex);

    public static AudioEvent StarMeterUnlock1 => At(StarMeterUnlock1Index);

    public static AudioEvent StarMeterUnlock2 => At(StarMeterUnlock2Index);

    public static AudioEvent StarMeterUnlock3 => At(StarMeterUnlock3Index);

    /// <summary>
    /// The five extractions share one clip and differ in loudness alone: 0.4, 0.5, 0.6, 0.7, and
    /// for the last the default of 0.8.
    /// </summary>
    public static AudioEvent BallExtraction1 => At(BallExtraction1Index);

    public static AudioEvent BallExtraction2 => At(BallExtraction2Index);

    public static AudioEvent BallExtraction3 => At(BallExtraction3Index);

    public static AudioEvent BallExtraction4 => At(BallExtraction4Index);

    public static AudioEvent BallExtraction5 => At(BallExtraction5Index);

    public static AudioEvent BallReachedMeter1 => At(BallReachedMeter1Index);

    public static AudioEvent BallReachedMeter2 => At(BallReachedMeter2Index);

    public static AudioEvent BallReachedMeterMultiple => At(BallReachedMeterMultipleIndex);

    public static AudioEvent AvatarMove => At(AvatarMoveIndex);

    public static AudioEvent CityBonus => At(CityBonusIndex);

    public static AudioEvent CityStar1 => At(CityStar1Index);

    public static AudioEvent CityStar2 => At(CityStar2Index);

    public static AudioEvent CityStar3 => At(CityStar3Index);

    public static AudioEvent PocketGlow => At(PocketGlowIndex);

    /// <summary>
    /// The first three climb through the star clips at 0.6. The fourth plays the third clip again,
    /// but at the default of 0.8.
    /// </summary>
    public static AudioEvent SpecialShot1 => At(SpecialShot1Index);

    public static AudioEvent SpecialShot2 => At(SpecialShot2Index);

    public static AudioEvent SpecialShot3 => At(SpecialShot3Index);

    public static AudioEvent SpecialShot4 => At(SpecialShot4Index);

    public static AudioEvent SpecialShotInARow => At(SpecialShotInARowIndex);

    public static AudioEvent StarRoadCollect => At(StarRoadCollectIndex);

    public static AudioEvent StarRoadFlowing => At(StarRoadFlowingIndex);

    public static AudioEvent StarRoadReady => At(StarRoadReadyIndex);

    public static AudioEvent UnlockNewLevel => At(UnlockNewLevelIndex);

    /// <summary>
    /// WinSoundController reads this event and the three win stars in its field initialisers, so
    /// the AudioManager has to exist before that component is constructed.
    /// </summary>
    public static AudioEvent WinApplause => At(WinApplauseIndex);

    public static AudioEvent WinStar1 => At(WinStar1Index);

    public static AudioEvent WinStar2 => At(WinStar2Index);

    public static AudioEvent WinStar3 => At(WinStar3Index);

    /// <summary>
    /// The cast holds only while the entry at this index was made with Effect&lt;T&gt; for the same
    /// class. If the list is out of step, or the entry is a plain Effect, reading the property
    /// throws an InvalidCastException. The same goes for the other properties that cast.
    /// </summary>
    public static DailyBonusAppearAudioEvent DailyBonusAppearAudioEvent => (DailyBonusAppearAudioEvent)At(DailyBonusAppearAudioEventIndex);

    public static DailyBonusExplosionAudioEvent DailyBonusExplosionAudioEvent => (DailyBonusExplosionAudioEvent)At(DailyBonusExplosionAudioEventIndex);

    public static DailyBonusIdleAudioEvent DailyBonusIdleAudioEvent => (DailyBonusIdleAudioEvent)At(DailyBonusIdleAudioEventIndex);

    public static DailyBonusMenuCheckAudioEvent DailyBonusMenuCheckAudioEvent => (DailyBonusMenuCheckAudioEvent)At(DailyBonusMenuCheckAudioEventIndex);

    public static DailyBonusMenuTearAudioEvent DailyBonusMenuTearAudioEvent => (DailyBonusMenuTearAudioEvent)At(DailyBonusMenuTearAudioEventIndex);

    public static DailyBonusMenuTomorrowAudioEvent DailyBonusMenuTomorrowAudioEvent => (DailyBonusMenuTomorrowAudioEvent)At(DailyBonusMenuTomorrowAudioEventIndex);

    public static DailyBonusRevealAudioEvent DailyBonusRevealAudioEvent => (DailyBonusRevealAudioEvent)At(DailyBonusRevealAudioEventIndex);

    /// <summary>
    /// The five PocketReward events are plain AudioEvents in spite of their names: SoundList makes
    /// them without a type argument, so there is no class to cast to.
    /// </summary>
    public static AudioEvent PocketRewardAppearAudioEvent => At(PocketRewardAppearAudioEventIndex);

    public static AudioEvent PocketRewardCollectAudioEvent => At(PocketRewardCollectAudioEventIndex);

    public static AudioEvent PocketRewardEnterAudioEvent => At(PocketRewardEnterAudioEventIndex);

    public static AudioEvent PocketRewardIdleAudioEvent => At(PocketRewardIdleAudioEventIndex);

    public static AudioEvent PocketRewardWooshAudioEvent => At(PocketRewardWooshAudioEventIndex);

    public static PocketItemCollectAudioEvent PocketItemCollectAudioEvent => (PocketItemCollectAudioEvent)At(PocketItemCollectAudioEventIndex);

    public static PocketItemEnterAudioEvent PocketItemEnterAudioEvent => (PocketItemEnterAudioEvent)At(PocketItemEnterAudioEventIndex);

    public static PocketItemAppearAudioEvent PocketItemAppearAudioEvent => (PocketItemAppearAudioEvent)At(PocketItemAppearAudioEventIndex);

    public static PocketItemIdleAudioEvent PocketItemIdleAudioEvent => (PocketItemIdleAudioEvent)At(PocketItemIdleAudioEventIndex);

    public static DailyBonusMenuAppearAudioEvent DailyBonusMenuAppearAudioEvent => (DailyBonusMenuAppearAudioEvent)At(DailyBonusMenuAppearAudioEventIndex);

    public static PocketItemWooshAudioEvent PocketItemWooshAudioEvent => (PocketItemWooshAudioEvent)At(PocketItemWooshAudioEventIndex);

    /// <summary>
    /// Here the property's name is shorter than its class, and the event is named after the
    /// property: "BarProgress".
    /// </summary>
    public static BarProgressAudioEvent BarProgress => (BarProgressAudioEvent)At(BarProgressIndex);

    public static CrownRewardAudioEvent CrownRewardAudioEvent => (CrownRewardAudioEvent)At(CrownRewardAudioEventIndex);

    public static AimWheelLowAudioEvent AimWheelLowAudioEvent => (AimWheelLowAudioEvent)At(AimWheelLowAudioEventIndex);

    public static TapToAimBallAudioEvent TapToAimBallAudioEvent => (TapToAimBallAudioEvent)At(TapToAimBallAudioEventIndex);

    /// <summary>
    /// One event stands for all songs. SongPlayer finds the sample by this key and picks the clip
    /// with the number of the Song, so Match is clip 1.
    /// </summary>
    public static AudioEvent Music => At(MusicIndex);

    public static AudioEvent Lose => At(LoseIndex);

    public static AudioEvent CityLockOpen => At(CityLockOpenIndex);

    public static AudioEvent WorldWon => At(WorldWonIndex);

    public static AudioEvent RocketRise => At(RocketRiseIndex);

    /// <summary>
    /// Its pitch spread of 0.15 puts each burst at a pitch between about 0.85 and 1.15, so that
    /// several in a row differ.
    /// </summary>
    public static AudioEvent RocketBurst => At(RocketBurstIndex);

    public static AudioEvent Propeller => At(PropellerIndex);

    public static AudioEvent Touchdown => At(TouchdownIndex);

    public static AudioEvent UndoShot => At(UndoShotIndex);

    public static AudioEvent LongerAim => At(LongerAimIndex);

    public static AudioEvent LivesRefilled => At(LivesRefilledIndex);

    /// <summary>
    /// The index is a bare position, and nothing here checks that the entry bears the expected
    /// name: a shifted list gives a plain event the wrong sound without any error. The exclamation
    /// marks only quiet the compiler. Without a manager, or with an empty entry, this throws a
    /// NullReferenceException.
    /// </summary>
    private static AudioEvent At(int index) => AudioManager.Instance!.SampleDictionary.Entries[index]!.Key;
}
