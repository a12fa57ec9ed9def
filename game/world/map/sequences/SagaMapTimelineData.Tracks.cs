namespace Rackmoor;

/// <summary>The names by which sequences know their tracks and clips, and what belongs to them.</summary>
public sealed partial class SagaMapTimelineData
{
    public override TimelineTrackOutputBindings GetTimelineTrackOutputBindings() => new()
    {
        [TrackName.FromLevel] = FromLevel?.Animator,
        [TrackName.ToLevel] = ToLevel?.Animator,
        [TrackName.PlayerPinAnimations] = PlayerPin?.Animator,
        [TrackName.LevelJump] = PlayerPin?.Node.Rect,
        [TrackName.Signal] = SignalReceiver,
    };

    public override TimelineTracksClipHandler GetTimelineTracksClipHandler() => new()
    {
        [TrackName.FromLevel] = new()
        {
            [ClipName.DynamicStars] = clip => clip.Animation = Stars.Clip,
            [ClipName.DynamicShine] = clip => clip.Animation = Stars.ShineClip,
        },
    };

    public static class TrackName
    {
        public const string FromLevel = "FromLevel";
        public const string ToLevel = "ToLevel";
        public const string NextTour = "NextTour";
        public const string PlayerPinAnimations = "PlayerPinAnimations";
        public const string LevelJump = "LevelJumpTrack";
        public const string Signal = "SignalTrack";
    }

    public static class ClipName
    {
        public const string DynamicStars = "DynamicStarsClip";
        public const string DynamicShine = "DynamicShineClip";
    }

    /// <param name="State">Of a level that has so many stars.</param>
    public sealed record StarsAnimationData(LevelLauncher.States State, AnimationClip ShowClip, AnimationClip ShineClip);

    /// <summary>The stars that the next sequence stamps onto the level that was played.</summary>
    public sealed class StarsCache(Dictionary<int, StarsAnimationData> starsAmountToStarsAnimationData)
    {
        /// <summary>How the level shows itself afterwards; none leaves it as it is.</summary>
        public LevelLauncher.States FromLevelCompleteState { get; private set; }

        public AnimationClip? Clip { get; private set; }

        public AnimationClip? ShineClip { get; private set; }

        public int Amount { get; internal set; }

        /// <summary>So many of them are new, and fly off.</summary>
        public int Delta { get; private set; }

        /// <param name="amount">The level's best.</param>
        /// <param name="delta">Without new stars the level shows those that it has.</param>
        public void Cache(int amount, int delta)
        {
            if (amount == 0 || delta == 0)
            {
                return;
            }

            var data = starsAmountToStarsAnimationData.GetValueOrDefault(amount) ?? throw new InvalidOperationException($"Unexpected number of stars: {amount}");
            (FromLevelCompleteState, Clip, ShineClip) = (data.State, data.ShowClip, data.ShineClip);
            (Amount, Delta) = (amount, delta);
        }

        public void Clear()
        {
            (FromLevelCompleteState, Clip, ShineClip) = (LevelLauncher.States.None, null, null);
            (Amount, Delta) = (0, 0);
        }
    }
}
