namespace Rackmoor;

/// <summary>Reports controls that are taken away while the player still needs them.</summary>
internal static class LostControls
{
    /// <param name="type">Of the controls that are being destroyed.</param>
    public static void Report(string type)
    {
        if (GameplayService.Instance.CurrentMatchState == MatchState.Ongoing && !ApplicationEvents.IsQuitting)
        {
            PlatformAnalytics.LogEvent("controls_destroy", "controls_type", type);
        }
    }
}
