namespace Rackmoor;

/// <summary>How the scene objects are composed that play a match.</summary>
public static class MatchTemplate
{
    /// <summary>The match plays the level of <see cref="LevelVariables.currentLevel"/>, or else the highest one that is open.</summary>
    public static SceneNode Compose(Match? match = null)
    {
        var assets = MatchAssets.Instance;
        return new("Play")
        {
            new Table
            {
                ballSettings = assets.ballSettings,
                physicsSettings = assets.physicsSettings,
                currentCueData = CueVariables.Instance.currentCueData,
                ballStateInPlay = assets.ballStateInPlay,
                ballStateInPocket = assets.ballStateInPocket,
                ballStatePocketed = assets.ballStatePocketed,
                ballCollisionAudioEvent = AudioEvents.BallCollision,
                cushionCollisionAudioEvent = AudioEvents.CushionCollision,
                cueStrongAudioEvent = AudioEvents.CueStrong,
                cueWeakAudioEvent = AudioEvents.CueWeak,
                pocketAudioEvent = AudioEvents.Pocket,
            },
            new RegisterTableVariable { componentVariable = TableVariables.Instance.currentTable },
            match ?? new Match(),
            new RedoTurnSystem(),
        };
    }
}
