namespace Rackmoor;

/// <summary>What the rest of the game hears of the map's sequences.</summary>
public sealed partial class SagaMapAnimationsManager
{
    private static readonly PerGame<Listeners> listeners = new(() => new());

    public delegate void AnimationManagerDelegate(SagaMapTimelineData data);

    /// <summary>It is known what the next sequence is about.</summary>
    public static event AnimationManagerDelegate? OnCachedData
    {
        add => listeners.Value.CachedData += value;
        remove => listeners.Value.CachedData -= value;
    }

    /// <summary>The map is about to show what a match has brought. There may be no sequence for it.</summary>
    public static event AnimationManagerDelegate? OnBeforeAnimation
    {
        add => listeners.Value.BeforeAnimation += value;
        remove => listeners.Value.BeforeAnimation -= value;
    }

    public static event AnimationManagerDelegate? OnAfterAnimation
    {
        add => listeners.Value.AfterAnimation += value;
        remove => listeners.Value.AfterAnimation -= value;
    }

    /// <summary>The stars that were won last shine on their level.</summary>
    public static event AnimationManagerDelegate? OnLevelStarsWonAnimationEnd
    {
        add => listeners.Value.LevelStarsWonAnimationEnd += value;
        remove => listeners.Value.LevelStarsWonAnimationEnd -= value;
    }

    private sealed class Listeners
    {
        public AnimationManagerDelegate? CachedData;
        public AnimationManagerDelegate? BeforeAnimation;
        public AnimationManagerDelegate? AfterAnimation;
        public AnimationManagerDelegate? LevelStarsWonAnimationEnd;
    }
}
