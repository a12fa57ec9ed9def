namespace Runa.Desktop;

/// <summary>Files that the game would like to have but can do without.</summary>
internal static class Unreliable
{
    /// <returns>False when the disk is full, may not be written to, or is gone.</returns>
    public static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception e) when (e.IsDiskRefusal())
        {
            return false;
        }
    }
}
