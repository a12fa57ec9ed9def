namespace Rackmoor;

/// <summary>The player's session with the game's server. The game can't open one yet, so there is nothing to sync.</summary>
public class GameSession : KVDataAsset
{
    /// <summary>Asks for the player's progress to be synced, and returns at once.</summary>
    public virtual void Sync(SyncReason reason, bool forceSync)
    {
    }
}
