/*
 * Loads a hundred offers made from one template into PromoManager and prints the median time of
 * publishing an event, of updating the timestamp, and of updating it after a year. The three
 * measurements share the same offers and clock, so each begins in the state that the one before it
 * left.
 */
using System.Diagnostics;
using System.Text.Json;
using Korvelin.PromoSystem;
using Runa;

namespace Rackmoor.Start;

/// <summary>What a hundred offers cost: an event that they hear of, a frame, and the first frame after a year.</summary>
internal static class OffersBench
{
    private const int Offers = 100;
    private const int Times = 201;

    private const string Offer = """
        {
          "isEnabled": { "ask": "OwnsCue", "of": "cue:flame", "when": [{ "is": true, "then": false }], "else": true },
          "isVisible": { "ask": "MaxUnlockedLevel", "when": [{ "min": 900, "then": false }], "else": true },
          "start": { "events": ["ON_LEVEL_WON_EVENT"] },
          "badgeEnd": { "after": "3d" },
          "wakeUp": { "after": "1w" }
        }
        """;

    public static int Run()
    {
        using var home = new TemporaryHome();
        using var game = WholeGame.Open(home.Folder);
        PromoManager.LoadCampaign([.. Enumerable.Range(0, Offers).Select(number =>
        {
            // Read anew for each offer, so that naming one doesn't rename the others.
            var config = JsonSerializer.Deserialize<OfferConfig>(Offer, ContentJson.Options)!;
            (config.name, config.CampaignId) = ($"offer_{number}", "bench");
            return config;
        })]);
        var events = Median(Times, () => PromoManager.Publish("ON_LEVEL_LOST_EVENT"));
        var frame = Median(Times, PromoManager.UpdateCurrentTimestamp);
        // The event and the shift run before the clock starts. The event is the one that the
        // template names for a start, and a year is longer than its 3d and 1w. Shifts add up: the
        // fifth run is five years ahead.
        var year = Median(5, PromoManager.UpdateCurrentTimestamp, () =>
        {
            PromoManager.Publish("ON_LEVEL_WON_EVENT");
            Application.Clock.Shift += TimeSpan.FromDays(365);
        });
        Console.WriteLine($"{{\"bench\":\"offers\",\"event_us\":{events * 1000:F0},\"frame_us\":{frame * 1000:F1},\"year_ms\":{year:F1}}}");
        return 0;
    }

    /// <summary>
    /// Gives milliseconds, which the caller turns into microseconds where it needs them. For 201
    /// times it takes index 100 of the sorted ones, with a hundred on either side.
    /// </summary>
    private static double Median(int times, Action action, Action? before = null) => Enumerable.Range(0, times).Select(_ =>
    {
        before?.Invoke();
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }).Order().ElementAt(times / 2);
}
