namespace Rackmoor;

/// <summary>Leads to the star road. It shows the next prize and the way there, and counts the stars that fly into it.</summary>
public sealed class StarRoadButton : SceneComponent
{
    /// <summary>How fast the bar grows, in units per second.</summary>
    public int progressBarAnimSpeed = 100;

    private readonly StarRoadButtonLook look;
    private int progressCount;
    private bool isInitialized;
    private bool isOnCollectNowState;
    private bool initializedWithPrizeToCollect;
    private (StarRoadPrize Prize, int StarsSpan) nextPrize;
    private Tween? progressFrameTween;

    private StarRoadButton() => look = new(OnPress);

    /// <summary>As many as it has counted: some may still fly.</summary>
    public int TotalStarsWon { get; private set; }

    /// <summary>There the stars land.</summary>
    public RectTransform StarIcon => look.starIcon.Rect;

    public Button Button => GetComponent<Button>()!;

    private static StarRoadSystem Road => StarRoadSystem.Instance!;

    private bool IsRoadDone => nextPrize.StarsSpan == 0;

    public static SceneNode Create(RectTransform place)
    {
        var button = new StarRoadButton();
        return button.look.Compose(place, button);
    }

    /// <param name="totalStars">Without those that have yet to fly here.</param>
    public void Initialize(int totalStars)
    {
        isInitialized = true;
        TotalStarsWon = totalStars;
        SetNextPrize();
        initializedWithPrizeToCollect = !IsRoadDone && totalStars >= nextPrize.Prize.minStarsToUnlock;
        UpdateProgress(false);
    }

    /// <summary>A star has arrived.</summary>
    public void StarCollected()
    {
        TotalStarsWon++;
        progressCount = Math.Clamp(progressCount + 1, 0, nextPrize.StarsSpan);
        UpdateProgress(true);
    }

    public void OnPress() => StateIdentifier.StarRoadState.Enter();

    protected override void OnStart()
    {
        if (!isInitialized)
        {
            Initialize(StarRoadSystem.TotalStarsWon);
        }

        this.Follow(Road.isStarRoadMenuOpen, OnRoadOpened);
        PlayerDataService.Instance.OnPlayerDataReplacedEvent += ShowNextPrize;
        AtEnd(() => PlayerDataService.Instance.OnPlayerDataReplacedEvent -= ShowNextPrize);
    }

    protected override void OnDestroy() => progressFrameTween?.Kill();

    /// <summary>The player comes back from the road: he may have fetched the prize.</summary>
    private void OnRoadOpened(bool isOpen)
    {
        if (!isOpen && StarRoadSystem.IsPrizeCollected(nextPrize.Prize.id))
        {
            ShowNextPrize();
        }
    }

    /// <summary>He may also have fetched it on another computer.</summary>
    private void ShowNextPrize()
    {
        isOnCollectNowState = false;
        SetNextPrize();
        UpdateProgress(false);
    }

    private void SetNextPrize()
    {
        nextPrize = Road.GetNextCollectibleOrLockedPrize();
        var (prize, span) = nextPrize;
        progressCount = Math.Clamp(TotalStarsWon + span - prize.minStarsToUnlock, 0, span);
        look.prizeIcon.Rect.DestroyAllChildren();
        if (Road.TryGetPrizeBlueprintByName(prize.sagaMapVisualBlueprint, out var blueprint))
        {
            blueprint.Create(look.prizeIcon).GetComponent<StarRoadSagaMapPrizeVisualRepresentation>()?.SetPrize(prize);
        }
    }

    private void UpdateProgress(bool animate)
    {
        if (IsRoadDone || TotalStarsWon < nextPrize.Prize.minStarsToUnlock)
        {
            isOnCollectNowState = false;
            look.ShowLocked();
        }
        else if (!isOnCollectNowState)
        {
            isOnCollectNowState = true;
            look.ShowUnlocked(animate);
            Announce(animate);
        }

        look.progressCounter.Text = IsRoadDone ? $"{TotalStarsWon}" : $"{progressCount} / {nextPrize.StarsSpan}";
        ShowBar(IsRoadDone ? 1 : (float)progressCount / nextPrize.StarsSpan, animate);
    }

    /// <summary>A prize that has just become ready goes before the next level. The first one has a lesson, which leads to it.</summary>
    private void Announce(bool animate)
    {
        if (!initializedWithPrizeToCollect && isInitialized && animate && FTUETracker.FtueStarRoadReadyTracker.IsComplete)
        {
            SagaMapService.Instance.SuppressNextLevelInfoPopupDisplay();
        }

        if (animate)
        {
            AudioEvents.StarRoadReady.Trigger(1);
        }
    }

    private void ShowBar(float value, bool animate)
    {
        progressFrameTween?.Kill();
        if (animate)
        {
            look.JumpStar();
            progressFrameTween = look.Bar.GrowTo(value, Math.Abs(value - look.Bar.Value) * StarRoadButtonLook.BarWidth / progressBarAnimSpeed);
        }
        else
        {
            look.Bar.Value = value;
        }
    }
}
