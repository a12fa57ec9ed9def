namespace Runa;

/// <summary>One object's failure is reported with the object's path; the game goes on.</summary>
internal static class Guard
{
    public static void Run<T>(T subject, Action<T> hook) where T : notnull
    {
        try
        {
            hook(subject);
        }
        catch (Exception e)
        {
            Application.Log.Exception(e, subject);
        }
    }
}
