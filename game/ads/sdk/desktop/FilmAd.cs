/*
 * Plays the part of one ad unit with films from FilmReel. Load prepares a FilmScreen, Show begins
 * it, and the news it sends to Tell becomes the callbacks a plugin would make, given in order
 * through Answers. The fields film and isShown hold the state: no film, one ready, or one on show.
 * The end of a film clears both, so that the next Load takes another. VideoTroubles can make
 * loading slow or fruitless, and showing fail or stay silent.
 */
using CoreAds.API.Listeners;
using Rackmoor;

namespace CoreAds.Platforms.Desktop;

/// <summary>An ad whose videos are films: each is loaded, shown once, and then makes room for the next.</summary>
/// <param name="id">By it the game knows the ad.</param>
/// <param name="unit">The kind of ad that was asked for.</param>
/// <param name="isRewarded">It brings the player something.</param>
/// <param name="answers">Takes what there is to tell.</param>
internal sealed class FilmAd(string id, string unit, bool isRewarded, Answers answers)
{
    private const string Network = "rackmoor";

    /// <summary>The store's play money.</summary>
    private const string Currency = "XXX";

    private static readonly TimeSpan SlowLoading = TimeSpan.FromSeconds(10);

    private FilmScreen? film;
    private bool isShown;
    private bool isDestroyed;

    public bool IsReady => film is not null && !isShown && !Troubles.noVideos.Active;

    private static VideoTroubles Troubles => VideoTroubles.Instance;

    /// <summary>
    /// True says only that loading has begun; the outcome comes through the load callbacks.
    /// </summary>
    public bool Load()
    {
        LoadFilm().ReportErrors(this);
        return true;
    }

    public bool Show()
    {
        if (!IsReady)
        {
            return false;
        }

        if (Troubles.fail.Active)
        {
            film!.Node.Destroy();
            film = null;
            answers.Give(() => CoreAdsAdEventCallback.OnAdFailedToShow(id, Network, "The film can't be shown."));
        }
        else if (!Troubles.silence.Active)
        {
            // Set before Begin, because news that came during that call could already clear it.
            isShown = true;
            FilmReel.CountShown();
            film!.Begin(Tell);
        }

        // True also under silence, where nothing begins and no callback follows.
        return true;
    }

    /// <summary>Closes a film that is on, and says no more of it.</summary>
    public void Destroy()
    {
        // A film still being painted is not in the field yet; Prepare sees the flag afterwards and
        // destroys it.
        isDestroyed = true;
        film?.Node.Destroy();
    }

    private async Task LoadFilm()
    {
        if (Troubles.loadSlowly.Active)
        {
            await Task.Delay(SlowLoading, Application.Clock);
        }

        // The finally gives an answer even if preparing throws. A film already loaded is kept and
        // merely announced again.
        try
        {
            film ??= await Prepare();
        }
        finally
        {
            if (film is not null)
            {
                answers.Give(() => CoreAdsAdLoadCallback.OnAdLoaded(id, Network));
            }
            else
            {
                answers.Give(() => CoreAdsAdLoadCallback.OnAdFailedToLoad(id, "There is no film."));
            }
        }
    }

    private async Task<FilmScreen?> Prepare()
    {
        // Take comes last, so no film is taken from the reel when the ad is destroyed or videos
        // are switched off.
        if (isDestroyed || Troubles.noVideos.Active || FilmReel.Instance.Take() is not { } next)
        {
            return null;
        }

        var screen = FilmScreen.Create(next);
        await screen.Paint();
        if (isDestroyed)
        {
            screen.Node.Destroy();
        }

        return screen;
    }

    private void Tell(FilmNews news)
    {
        if (ApplicationEvents.IsQuitting)
        {
            return;
        }

        switch (news)
        {
            case FilmNews.Shown:
                answers.Give(() => CoreAdsAdEventCallback.OnAdShown(id, Network));
                answers.Give(() => CoreAdsAdEventCallback.OnAdImpressionRegistered(id, Network, new(0, Currency, unit)));
                break;
            // For an ad without a reward this matches no case, and nothing is told.
            case FilmNews.Watched when isRewarded:
                answers.Give(() => CoreAdsAdEventCallback.OnAdRewarded(id, Network, new(unit, 1)));
                break;
            // The state is cleared before the answer is given, so that a Load made in reply finds
            // no film and prepares one.
            case FilmNews.Gone:
                (film, isShown) = (null, false);
                answers.Give(() => CoreAdsAdEventCallback.OnAdDismissed(id, Network));
                break;
            case FilmNews.Failed:
                (film, isShown) = (null, false);
                answers.Give(() => CoreAdsAdEventCallback.OnAdFailedToShow(id, Network, "The film broke off."));
                break;
        }
    }
}
