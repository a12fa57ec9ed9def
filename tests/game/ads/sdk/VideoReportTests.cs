/*
 * Follows one free life video through the analytics events, from the start of its load to its end.
 * The test listens to the global event dispatcher, brings about one ending by a toggle or by
 * leaving the film, and waits until the next load begins. It then cuts out the reports of the one
 * video and compares their steps, their request id and the event name.
 */
using Korvelin.Core;
using Kv.Ads;
using Rackmoor;

namespace Tests.Game.Ads;

/// <summary>Each step of a video is reported, and all of one video under the same id.</summary>
public sealed class VideoReportTests : IDisposable
{
    private readonly VideoGame video = new();
    private readonly List<Dictionary<string, object>> reports = [];

    public VideoReportTests() => Configurator.SetEventReportingEnabled(true);

    public void Dispose() => video.Dispose();

    [Theory]
    [InlineData("watched", "start_load end_load_success show reward_trigger reward_attribution dismiss")]
    [InlineData("cross", "start_load end_load_success show dismiss")]
    [InlineData("Offline", "start_load end_load_success show unavailable")]
    [InlineData("Fail", "start_load end_load_success unavailable")]
    [InlineData("Silence", "start_load end_load_success unavailable")]
    [InlineData("No videos", "start_load end_load_failure")]
    public void FromTheLoadToTheEnd(string end, string steps)
    {
        // The one that is loaded already makes room for one that is heard from the start.
        var placement = RewardedVideoAd.FreeLifeRewardedVideo;
        placement.ShowAd();
        video.WaitForFilm();
        // Subscribed while the first film runs, so the list begins with that film's end and then
        // has the whole of the next video.
        EventDispatcher.GlobalInstance.AddSubscriber("analytics_event", (_, args) => reports.Add((Dictionary<string, object>)args[0]!));
        var trouble = VideoGame.Troubles.All.OfType<ToggleCommand>().FirstOrDefault(command => command.name == end);
        // Switched on before the first film is left, because the load that follows must already
        // meet the trouble.
        trouble?.Execute();
        VideoGame.Film!.Leave();
        // Without videos the load fails and the placement would never become ready, so there is
        // nothing to show.
        if (end != "No videos")
        {
            video.Game.StepUntil(placement.IsAdReady);
            placement.ShowAd();
        }

        if (trouble is null)
        {
            video.WaitForFilm();
            if (end == "watched")
            {
                VideoGame.Film!.Skip();
            }
            else
            {
                VideoGame.Film!.Leave(hasFailed: end == "Offline");
            }
        }

        // The second start_load belongs to the video after the one under test, so by then the
        // reports of that one are complete.
        video.Game.StepUntil(() => Steps.Count(step => step == "start_load") == 2);
        var second = Steps.IndexOf("start_load", Steps.IndexOf("start_load") + 1);
        // Leaves out the end of the first film at index 0. For dismiss, start_load,
        // end_load_failure, start_load the second load is at 3, and [1..3] takes the two steps
        // between.
        var request = reports[1..second].Select(report => (Dictionary<string, object>)report["payload"]).ToArray();
        Assert.Equal(steps, string.Join(' ', request.Select(payload => payload["step"])));
        Assert.Single(request.Select(payload => payload["request_id"]).Distinct());
        Assert.All(reports, report => Assert.Equal("video_ad_funnel", report["event_name"]));
    }

    /// <summary>The first is the end of the video before.</summary>
    private List<string> Steps => [.. reports.Select(report => (string)((Dictionary<string, object>)report["payload"])["step"])];
}
