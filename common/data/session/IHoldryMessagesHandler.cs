namespace Korvelin.Holdry;

/// <summary>Takes what whoever runs the servers sends to the player.</summary>
public interface IHoldryMessagesHandler
{
    /// <summary>
    /// Called on the main thread, in the middle of a sync: the online copy may still take the place of what the player has. When
    /// it returns, all saves are written. The same messages may come again, until the server knows that.
    /// </summary>
    /// <param name="messages">One after the other.</param>
    /// <param name="batch">The name by which they are known again. Null: they come only once.</param>
    void ProcessHoldryMessages(List<Dictionary<string, object?>> messages, string? batch);
}
