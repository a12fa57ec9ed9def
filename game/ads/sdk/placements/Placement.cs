namespace Kv.Ads;

/// <summary>
/// Loads and shows the videos of one ad unit, one after another. What becomes of them is told on the plugin's threads: from
/// there it goes to the reports at once, and to the game on the main thread.
/// </summary>
public abstract class Placement(AdFormat adFormat, string mediatorKey)
{
    public const string UNKNOWN_NETWORK = "Unknown";

    private static readonly Func<bool> never = static () => false;

    private volatile PlacementState state;
    private volatile Func<bool> playOnSuccessPredicate = never;

    /// <summary>Goes along with each video that is shown.</summary>
    public IReadOnlyDictionary<string, string>? CustomParams { get; set; }

    /// <summary>Reports call it so.</summary>
    public string EventReportingName { get; set; } = mediatorKey;

    public PlacementState State
    {
        get => state;
        protected set => state = value;
    }

    /// <summary>The ad unit.</summary>
    public string MediatorKey { get; } = mediatorKey;

    public AdFormat AdFormat => adFormat;

    public ShowParams? ShowParams { get; private set; }

    /// <summary>Ties the reports of one video together; empty between two of them.</summary>
    internal string RequestId { get; set; } = "";

    public bool IsLoading() => State == PlacementState.Loading;

    public bool IsShowing() => State == PlacementState.Showing;

    public abstract bool IsReady();

    public void Preload()
    {
        var before = State;
        State = PlacementState.Loading;
        EventReport.StartLoad(this);
        if (!PreloadImpl())
        {
            State = before;
            FinishLoading(UNKNOWN_NETWORK, false, "Unable to call the load function from the native wrapper placement.");
        }
    }

    public void Show(ShowParams? showParams = null)
    {
        var before = State;
        ShowParams = showParams;
        State = PlacementState.RequestingShow;
        if (!ShowImpl())
        {
            State = before;
            PlacementListenerAux.OnShown(this, UNKNOWN_NETWORK, false, "Unable to call the show function from the native wrapper placement.");
        }
    }

    /// <summary>Shows it at once, or as soon as it is loaded.</summary>
    /// <param name="showParams">How it is shown.</param>
    /// <param name="predicate">Asked then whether it may still come.</param>
    public void ShowAsync(ShowParams? showParams = null, Func<bool>? predicate = null)
    {
        if (IsReady())
        {
            Show(showParams);
            return;
        }

        ShowParams = showParams;
        playOnSuccessPredicate = predicate ?? (static () => true);
        Preload();
    }

    /// <summary>It can't be used any more.</summary>
    public void Dispose() => DisposeImpl();

    public void OnPlacementLoaded(string network, bool success, string error)
    {
        State = success ? PlacementState.Ready : PlacementState.None;
        FinishLoading(network, success, error);
    }

    public void OnPlacementShown(string network, bool success, string error)
    {
        State = success ? PlacementState.Showing : PlacementState.None;
        PlacementListenerAux.OnShown(this, network, success, error);
    }

    public void OnPlacementDismissed(string network)
    {
        State = PlacementState.None;
        PlacementListenerAux.OnDismissed(this, network);
    }

    public void OnPlacementClicked(string network) => PlacementListenerAux.OnClicked(this, network);

    public void OnPlacementRewarded(string network, string product, int amount) => PlacementListenerAux.OnRewarded(this, network, product, amount);

    public void OnPlacementImpressionRegistered(string network, ImpressionData impression) => PlacementListenerAux.OnImpressionRegistered(this, network, impression);

    public void OnPlacementExpanded(string network) => PlacementListenerAux.OnExpanded(this, network);

    public void OnPlacementCollapsed(string network) => PlacementListenerAux.OnCollapsed(this, network);

    protected abstract bool PreloadImpl();

    protected abstract bool ShowImpl();

    protected abstract void DisposeImpl();

    private void FinishLoading(string network, bool success, string error)
    {
        var isWanted = success && playOnSuccessPredicate();
        playOnSuccessPredicate = never;
        PlacementListenerAux.OnLoaded(this, network, success, error);
        if (isWanted)
        {
            Show(ShowParams);
        }
    }
}
