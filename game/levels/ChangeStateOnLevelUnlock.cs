namespace Rackmoor;

/// <summary>Shows its object from the level on that a row of the table names, or hides it from there on.</summary>
public sealed class ChangeStateOnLevelUnlock : SceneComponent
{
    public required LevelUnlockablesEntityObserver unlockablesEntityObserver;

    /// <summary>Off: the object shows until then.</summary>
    public bool showOnCondition = true;

    public bool HasReachedLevel() => unlockablesEntityObserver.Entity.HasBeenReached();

    public void CheckLevel() => Node.IsActive = HasReachedLevel() == showOnCondition;

    protected override void OnEnable() => CheckLevel();
}
