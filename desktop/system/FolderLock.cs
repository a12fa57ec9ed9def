namespace Runa.Desktop;

/// <summary>
/// Keeps a second game away from the same folder: each would overwrite what the other one saves. It ends with its process,
/// however that ends.
/// </summary>
internal sealed class FolderLock : IDisposable
{
    public const string FileName = "lock";

    // As the system numbers them: "in use" on Windows, "would have to wait" on Linux and macOS.
    private const int SharingViolation = unchecked((int)0x80070020);
    private const int LinuxWouldBlock = 11;
    private const int MacWouldBlock = 35;

    /// <summary>A game whose window has just closed still sends the player's progress to the server.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(4);

    private readonly FileStream? file;

    private FolderLock(FileStream? file) => this.file = file;

    /// <summary>Waits for a game that is ending. Null when another one has the folder and keeps it.</summary>
    public static FolderLock? Take(string folder)
    {
        FolderLock? taken = null;
        SpinWait.SpinUntil(() => (taken = TryTake(folder)) is not null, Patience);
        return taken;
    }

    /// <summary>Null when another game has it.</summary>
    internal static FolderLock? TryTake(string folder)
    {
        try
        {
            return new(new(Path.Combine(folder, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException e) when (e.HResult is SharingViolation or LinuxWouldBlock or MacWouldBlock)
        {
            return null;
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            // Where nothing can be written, nothing can be overwritten.
            return new(null);
        }
    }

    public void Dispose() => file?.Dispose();
}
