/*
 * Gives certain sounds a class of their own that adds nothing to AudioEvent, so code can ask for
 * one by type; AudioEvents casts to these classes.
 */
namespace Korvelin.Rackmoor.Audio.Events;

public sealed class AimWheelAudioEvent : AudioEvent;

/// <summary>
/// Effect&lt;T&gt; creates its event with new T(), so a class used there has to keep a public
/// constructor without parameters.
/// </summary>
public sealed class AimWheelLowAudioEvent : AudioEvent;

public sealed class BarProgressAudioEvent : AudioEvent;

public sealed class CrownRewardAudioEvent : AudioEvent;

public sealed class DailyBonusAppearAudioEvent : AudioEvent;

public sealed class DailyBonusExplosionAudioEvent : AudioEvent;

public sealed class DailyBonusIdleAudioEvent : AudioEvent;

public sealed class DailyBonusMenuAppearAudioEvent : AudioEvent;

public sealed class DailyBonusMenuCheckAudioEvent : AudioEvent;

public sealed class DailyBonusMenuTearAudioEvent : AudioEvent;

public sealed class DailyBonusMenuTomorrowAudioEvent : AudioEvent;

public sealed class DailyBonusRevealAudioEvent : AudioEvent;

public sealed class PocketItemAppearAudioEvent : AudioEvent;

public sealed class PocketItemCollectAudioEvent : AudioEvent;

public sealed class PocketItemEnterAudioEvent : AudioEvent;

public sealed class PocketItemIdleAudioEvent : AudioEvent;

public sealed class PocketItemWooshAudioEvent : AudioEvent;

public sealed class TapToAimBallAudioEvent : AudioEvent;
