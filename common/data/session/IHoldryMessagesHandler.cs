namespace Korvelin.Holdry;

/// <summary>Takes what the maker's operators send to the player.</summary>
public interface IHoldryMessagesHandler
{
    /// <summary>
    /// Called on the main thread, in the middle of a sync: the online copy may still take the place of what the player has. When
    /// it returns, all saves are written, and the server sends these messages never again.
    /// </summary>
    void ProcessHoldryMessages(List<Dictionary<string, object?>> messages);
}
