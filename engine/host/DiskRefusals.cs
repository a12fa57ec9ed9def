namespace Runa;

public static class DiskRefusals
{
    /// <summary>The disk is full, read-only or gone: the game goes on without it.</summary>
    public static bool IsDiskRefusal(this Exception error) => error is IOException or UnauthorizedAccessException;
}
