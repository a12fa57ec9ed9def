namespace Rackmoor;

/// <summary>Where reports go. There is nobody yet who could read them: they end here.</summary>
public static class VandrelBusinessLayer
{
    public static void OnMatchStart()
    {
    }

    public static void OnMatchEnd(MatchAnalytics match)
    {
    }
}
