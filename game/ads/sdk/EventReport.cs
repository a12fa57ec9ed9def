/*
 * Turns the steps of an ad into analytics events, published only while EventLogging is on. The
 * reporting methods name a step and pass its details to Submit, which builds the payload and drops
 * what is unknown. The first step submitted for a placement makes a request id, which stays on the
 * placement for the later ones. A failed load, a failed show or a dismissal calls Close, which
 * clears the id, so the next step starts a new one. Memory holds the switch and, by request id,
 * the network of each video on show.
 */
using System.Globalization;

namespace Kv.Ads;

/// <summary>
/// Reports each step that a video takes, from its loading until the player is back. Those of one video bear the same request id.
/// Nothing is reported until somebody switches it on.
/// </summary>
public static class EventReport
{
    private const string Topic = "analytics_event";
    private const string TechVersion = "11.0.2";
    private const string NoNetwork = "UNKNOWN";

    private static readonly PerGame<Memory> memory = new(static () => new());

    public static bool EventLogging
    {
        get => memory.Value.IsOn;
        set => memory.Value.IsOn = value;
    }

    /// <summary>There is a chance for a break between two matches.</summary>
    public static void AdOpportunity(Placement? placement)
    {
        if (placement is { AdFormat: AdFormat.Interstitials })
        {
            Submit(placement, "opportunity", ("placement_name", NameOf(placement)), ("ad_unit_id", placement.MediatorKey));
        }
    }

    /// <summary>The player has got something for a video.</summary>
    public static void RewardedVideosRewardAttribution(Placement? placement, string product, int amount)
    {
        if (placement is { AdFormat: AdFormat.RewardedVideos })
        {
            Submit(placement, "reward_attribution", ("reward_product", product), ("reward_amount", amount), ("ad_unit_id", placement.MediatorKey));
        }
    }

    internal static void StartLoad(Placement placement) => Submit(placement, "start_load");

    internal static void LoadSuccess(Placement placement, string network) => SubmitWithNetwork(placement, "end_load_success", network);

    internal static void LoadFailure(Placement placement, string errorMessage)
    {
        // Submitted before Close, so that the failure still bears the id of the load it ends.
        Submit(placement, "end_load_failure", ("failure_reason", errorMessage), ("ad_unit_id", placement.MediatorKey));
        Close(placement);
    }

    internal static void ShowFailure(Placement placement, string network, string errorMessage)
    {
        Submit(placement, "unavailable", ("failure_reason", errorMessage), ("network", network), ("ad_unit_id", placement.MediatorKey));
        Close(placement);
    }

    internal static void Show(Placement placement, string network, double price)
    {
        // Only while reporting is on: the lookup makes an id if there is none, and Close does not
        // clear ids with reporting off.
        if (EventLogging)
        {
            memory.Value.NetworksBeingShown[GetRequestIdForPlacement(placement)] = network;
        }

        Submit(placement, "show", ("network", network), ("ad_unit_id", placement.MediatorKey), ("value", price), ("placement_name", NameOf(placement)));
    }

    internal static void Click(Placement placement, string network) => SubmitWithNetwork(placement, "click", network);

    internal static void Reward(Placement placement, string network) => SubmitWithNetwork(placement, "reward_trigger", network);

    /// <summary>
    /// When the caller passes UNKNOWN, the network that Show remembered under this request id
    /// stands in: after a show by "rackmoor" the report says "rackmoor (Assumed)". With nothing
    /// remembered, UNKNOWN stays and Submit leaves it out.
    /// </summary>
    internal static void Dismiss(Placement placement, string network)
    {
        // Whoever brought it may not be known any more at its end.
        var known = network == NoNetwork && memory.Value.NetworksBeingShown.TryGetValue(placement.RequestId, out var shown) ? $"{shown} (Assumed)" : network;
        Submit(placement, "dismiss", ("network", known));
        Close(placement);
    }

    private static void SubmitWithNetwork(Placement placement, string step, string network) =>
        Submit(placement, step, ("network", network), ("ad_unit_id", placement.MediatorKey));

    /// <param name="placement">Whose video it is.</param>
    /// <param name="step">What has happened to it.</param>
    /// <param name="more">What else there is to tell; null is left out.</param>
    private static void Submit(Placement placement, string step, params ReadOnlySpan<(string Name, object? Value)> more)
    {
        if (!EventLogging || placement.AdFormat == AdFormat.OfferWalls)
        {
            return;
        }

        var payload = new Dictionary<string, object>
        {
            ["request_id"] = GetRequestIdForPlacement(placement),
            ["mediator"] = Configurator.MediatorName,
            ["step"] = step,
        };
        foreach (var (name, value) in more)
        {
            // An UNKNOWN network is left out just as null is. Equals compares the text, where ==
            // on an object would compare references.
            if (value is not null && (name != "network" || !NoNetwork.Equals(value)))
            {
                payload[name] = value;
            }
        }

        var isVideo = placement.AdFormat == AdFormat.RewardedVideos;
        if (!isVideo)
        {
            payload["type"] = placement.AdFormat == AdFormat.Banners ? "banner" : "interstitial";
        }

        payload["tech_version"] = TechVersion;
        EventDispatcher.GlobalInstance.Publish(Topic, new Dictionary<string, object>
        {
            ["event_name"] = isVideo ? "video_ad_funnel" : "interstitial_banner_funnel",
            ["payload"] = payload,
        });
    }

    /// <summary>
    /// Null for an empty name, so that Submit leaves the field out.
    /// </summary>
    private static string? NameOf(Placement placement) => placement.EventReportingName.Length > 0 ? placement.EventReportingName : null;

    /// <summary>
    /// Made once per video from the user id and the clock in milliseconds: user "u7" at 1500 ms
    /// after the Unix epoch gets "u7@1500".
    /// </summary>
    private static string GetRequestIdForPlacement(Placement placement)
    {
        // Two threads reporting the first step at once could otherwise make two ids for one video.
        lock (placement)
        {
            if (placement.RequestId.Length == 0)
            {
                placement.RequestId = string.Create(CultureInfo.InvariantCulture, $"{Configurator.GetUserId()}@{Application.Clock.GetUtcNow().ToUnixTimeMilliseconds()}");
            }

            return placement.RequestId;
        }
    }

    /// <summary>The next step belongs to another video.</summary>
    private static void Close(Placement placement)
    {
        if (EventLogging)
        {
            lock (placement)
            {
                // The id is the key of the entry, so it is cleared only after the removal.
                memory.Value.NetworksBeingShown.TryRemove(placement.RequestId, out _);
                placement.RequestId = "";
            }
        }
    }

    /// <summary>Steps are reported on any thread.</summary>
    private sealed class Memory
    {
        public volatile bool IsOn;

        /// <summary>
        /// The locks are per placement, so two placements may change this from different threads at
        /// the same time.
        /// </summary>
        public System.Collections.Concurrent.ConcurrentDictionary<string, string> NetworksBeingShown { get; } = [];
    }
}
