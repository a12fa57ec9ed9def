using System.Collections;
using Korvelin.Framework.Pooling;
using Korvelin.Holdry;
using Korvelin.Rackmoor.Promos;

namespace Rackmoor;

/// <summary>
/// The map of one tour, with its levels and the player's pin. It begins behind the black overlay, and clears it when the map
/// can be seen. The tour's <see cref="TourPlan"/> says where everything lies, and scenery/ paints it. A level that is played
/// from here (<see cref="LevelService.Play"/>) opens its match.
/// </summary>
public sealed partial class SagaMap : SceneComponent
{
    private const int PreloadedLaunchers = 20;

    public required SagaMapScrollRect scrollRect;
    public required SagaMapStreamer mapStreamer;
    public required SagaMapVerticalMovement verticalMovement;
    public required SagaMapPlayerPin playerPin;
    public required SagaMapAnimationsManager animationsManager;

    public required FogOfWarController fogOfWarController;
    public required CameraShake cameraShake;

    /// <summary>Holds the levels and what else stands on the map.</summary>
    public required SceneNode foreground;

    /// <summary>At the tour's ends.</summary>
    public required TourClouds cloudsPrevious;
    public required TourClouds cloudsNext;

    /// <summary>Holds the aeroplanes to the tours beside this one.</summary>
    public required SceneNode ends;
    public required FlightView flightView;

    public required StarRoadButton starRoadButton;

    public required SagaMapInputBlocker inputBlocker;

    /// <summary>Those that open over the map.</summary>
    public required RKMSingleDisplayComponent offers;

    /// <summary>Seconds from a click on a level to its card, when the pin has to go there first.</summary>
    public float infoPopupShowDelay = 0.5f;

    private readonly Blueprint<LevelLauncher> levelLauncherBlueprint = new("Level Launcher", LevelLauncherLook.Compose);
    private readonly List<LevelLauncherData> levelLaunchers = [];

    /// <summary>A level's button comes into view, with the pin if that stands there.</summary>
    public event Action<LevelLauncherData>? OnLevelLauncherShownEvent;

    /// <summary>It leaves the view, and will stand for another level.</summary>
    public event Action<LevelLauncherData>? OnLevelLauncherHiddenEvent;

    public SagaMapPlayerPin PlayerPin => playerPin;

    /// <summary>The player has to wait for a moment.</summary>
    public bool IsBusy => inputBlocker.IsActive;

    /// <summary>The levels of the tour are in their places.</summary>
    public bool IsMapLoaded { get; private set; }

    /// <summary>The player sees it, or is about to.</summary>
    public bool HasAppeared { get; private set; }

    /// <summary>Of the whole map.</summary>
    public float Width => Tour?.Plan.Width ?? 0;

    public IReadOnlyList<CityBounds> CityBounds { get; private set; } = [];

    /// <summary>Ends when all that the view sees is painted, and the fog that it may soon reach.</summary>
    public Task Painting =>
        Task.WhenAll(mapStreamer.Painting, fogOfWarController.PaintUntil(scrollRect.Left + 2 * scrollRect.ViewWidth, mapStreamer.camera.PixelsPerUnit));

    private static LoadTourOperation LoadTourOperation => StartUp.Instance.tour;

    /// <summary>The one that is shown: the next may be loaded already.</summary>
    private Tour? Tour { get; set; }

    private static WorldLayoutService World => WorldLayoutService.Instance;

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static LevelResult Result => LevelService.Instance.LastLevelPlayedResult;

    /// <summary>Null for a level of another tour.</summary>
    public LevelLauncherData? GetLevelLauncherData(int levelNumber) => levelLaunchers.Find(data => data.LevelSettings.LevelNumber == levelNumber);

    public bool WillAnimateStarsForLevel(LevelLauncherData level) => level.LevelSettings.LevelNumber == Result.LevelPlayedIndex && Result.StarsToAnimate > 0;

    public bool ShouldShowPlayerPinOnLevel(int levelNumber) =>
        levelNumber == Player.Profile.CurrentLevelNumberIndex && World.visibleTourLayout.Value == World.currentTourLayout.Value;

    /// <summary>Puts the left edge of a slice into the middle of the view, as far as the map reaches.</summary>
    public void ScrollInstantlyToSlicePosition(int sliceIndex) => scrollRect.CentreOn(GetSlicePosition(sliceIndex));

    /// <param name="sliceIndex">Its left edge comes to the middle.</param>
    /// <param name="animationTime">In seconds; without it the distance tells how long it takes.</param>
    /// <param name="onScrollFinishedCallback">Runs also when another scroll takes its place.</param>
    public void ScrollToSlicePosition(int sliceIndex, float? animationTime = null, Action? onScrollFinishedCallback = null) =>
        scrollRect.TravelTo(GetSlicePosition(sliceIndex), animationTime, onScrollFinishedCallback);

    protected override void OnWake() => SagaMapService.Instance.RegisterSagaMapInstance(this);

    protected override void OnStart()
    {
        this.Follow(LevelVariables.Instance.currentLevel, _ => LoadLevel());
        MapVariables.Instance.willShowSagaMap.Trigger();
        if (MapVariables.Instance.canShowSagaMap.Value)
        {
            Show();
        }
    }

    private void Show()
    {
        // What waits for the map must not take its entry for rest.
        inputBlocker.IsActive = true;
        StateIdentifier.SagaMapState.Enter();
        SimplePool.Preload(levelLauncherBlueprint, PreloadedLaunchers, this);
        mapStreamer.OnSliceActiveStatusChanged += OnSliceActiveChanged;
        Player.Profile.OnMaximumUnlockedLevelChangedEvent += OnUnlocked;
        HoldryService.DoUnasked(() => Player.Profile.SetTotalCitiesCleared(World.WorldLayoutData!.CalculateNumberOfCitiesCompleted(Player.Profile.MaximumUnlockedLevelIndex)));
        StartRoutine(Begin());
    }

    protected override void OnDestroy()
    {
        // A card that still waits belongs to this visit.
        StateIdentifier.InfoPopupState.Dequeue();
        Player.Profile.OnMaximumUnlockedLevelChangedEvent -= OnUnlocked;
        SagaMapService.Instance.UnregisterSagaMapInstance();
        MapVariables.Instance.canShowPromoPopup.Value = false;
    }

    private float GetSlicePosition(int index) =>
        index < mapStreamer.Slices.Count ? index * TourPlan.SliceWidth : throw new ArgumentOutOfRangeException(nameof(index), $"{index} is bigger than the available slices");

    private IEnumerator Begin()
    {
        yield return LoadTour(World.currentTourLayout.Value!);
        if (LoadTourOperation.Failed)
        {
            StateIdentifier.DownloadFailedState.Enter();
        }

        SagaMapService.Instance.OnSagaMapEntrance();
        ShowTour(() => PositionOfPin ?? 0);
        yield return Painting;
        yield return new WaitUntil(() => !MapVariables.Instance.staysHidden.Value);

        // Without the stars that have yet to fly there.
        starRoadButton.Initialize(Player.Profile.TotalStars - Result.StarsToAnimate);
        HandleMapEntering();
        HasAppeared = true;
        BlackOverlayService.Instance.FadeOut();
        StartUp.Instance.content.OnMapStood();
        StateIdentifier.InfoPopupState.PopupBlueprint!.PaintAhead(Node);
    }

    /// <summary>Puts the tour that is loaded in the place of the one before.</summary>
    /// <param name="findCentre">The place of the map in the middle of the view.</param>
    private void ShowTour(Func<float> findCentre)
    {
        Tour = LoadTourOperation.currentTour.Value!;
        var (layout, plan) = Tour;
        World.visibleTourLayout.Value = layout;
        mapStreamer.Clear();
        playerPin.LeaveCurrentLevelLauncher();
        playerPin.PlayHideAnimation();
        levelLaunchers.Clear();
        levelLaunchers.AddRange(layout.Cities.SelectMany(city => city.Levels).Zip(plan.Levels, (level, place) => new LevelLauncherData(level, place)));
        CityBounds = [.. plan.Cities.Select(city => new CityBounds(city, scrollRect))];
        InitializeTourTransitionObjects(plan);
        fogOfWarController.OnLevelLaunchersInitialized(levelLaunchers, plan.Width);

        scrollRect.Content!.SizeDelta = new(plan.Width, TourPlan.Height);
        scrollRect.CentreOn(findCentre());
        verticalMovement.SetPath(plan.CameraPath);
        mapStreamer.Initialize(plan, layout.TourLabel, LoadTourOperation.GetSlice);
        ShowPinOverLauncher();
        IsMapLoaded = true;
    }

    private void OnUnlocked(int maximum)
    {
        foreach (var data in levelLaunchers)
        {
            ShowState(data);
            data.LevelLauncher?.InitializeCityPrize(data.LevelSettings);
        }
    }

    private void OnSliceActiveChanged(SagaMapSlice slice, bool isActive)
    {
        foreach (var data in levelLaunchers)
        {
            if (SagaMapStreamer.GetSliceIndexAtCoordinate(data.Position.X) != slice.Index)
            {
                continue;
            }

            if (isActive)
            {
                Spawn(data);
            }
            else
            {
                Despawn(data);
            }
        }
    }

    private void Spawn(LevelLauncherData data)
    {
        var level = data.LevelSettings.LevelNumber;
        var launcher = data.LevelLauncher = SimplePool.Spawn(levelLauncherBlueprint, foreground);
        launcher.Initialize(level, OnClickLevelLauncher);
        launcher.Node.Rect.AnchoredPosition = data.Position;
        ShowState(data);
        if (ShouldShowPlayerPinOnLevel(level) && !IsPinWaiting)
        {
            playerPin.PositionAt(launcher);
        }

        launcher.CityPrizeController.LockLift = Tour!.Plan.GetHeightOfLock(data.Position) - data.Position.Y;
        launcher.InitializeCityPrize(data.LevelSettings);
        OnLevelLauncherShownEvent?.Invoke(data);
    }

    private void Despawn(LevelLauncherData data)
    {
        if (data.LevelLauncher is { } launcher)
        {
            OnLevelLauncherHiddenEvent?.Invoke(data);
            data.LevelLauncher = null;
            SimplePool.Despawn(launcher);
        }
    }

    private static void ShowState(LevelLauncherData data)
    {
        if (data.LevelLauncher is not { } launcher)
        {
            return;
        }

        var (level, newest) = (data.LevelSettings.LevelNumber, Player.Profile.MaximumUnlockedLevelIndex);
        var stars = Player.MetaGame.ToursData.GetStars(World.visibleTourLayout.Value!.name, level);
        if (level > newest && !DevelopmentSettings.UnlockAllLevels)
        {
            launcher.State = LevelLauncher.States.Locked;
        }
        else if (level == newest && stars == 0)
        {
            launcher.State = LevelLauncher.States.Star0Pulsing;
        }
        else
        {
            launcher.Stars = level == Result.LevelPlayedIndex && Result.StarsToAnimate > 0 ? 0 : stars;
        }
    }
}
