namespace Rackmoor;

/// <summary>Lays fog over the cities that the player has not reached yet, and lets it slide off a city that opens.</summary>
public sealed class FogOfWarController : SceneComponent
{
    /// <summary>From one piece to the next; so far a piece slides when a city clears.</summary>
    public int spacing = 8600;
    public float fogClearingDuration = 1;

    private readonly List<RectTransform> fogObjects = [];
    private IReadOnlyList<LevelLauncherData> levelLaunchers = [];
    private float mapWidth;
    private int firstLevel = -1;
    private Tween? clearing;

    public bool IsAnimating { get; private set; }

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    /// <summary>Another tour is shown.</summary>
    public void OnLevelLaunchersInitialized(IReadOnlyList<LevelLauncherData> launchers, float width)
    {
        (levelLaunchers, mapWidth) = (launchers, width);
        UpdateFogObjects(excludeLastUnlocked: true);
    }

    /// <summary>Does nothing when the fog lies right already: a city clears once, whoever asks for it.</summary>
    public void CleanCityFog()
    {
        if (IsAnimating || fogObjects.Count == 0 || firstLevel == FindFirstLevel(excludeLastUnlocked: false))
        {
            return;
        }

        IsAnimating = true;
        var fog = fogObjects[0];
        clearing = fog.AnchoredMoveTo(fog.AnchoredPosition with { X = fog.AnchoredPosition.X + spacing }, fogClearingDuration)
            .WithEase(Ease.InCubic).LinkedTo(this).Then(() => UpdateFogObjects(excludeLastUnlocked: false));
    }

    /// <summary>Ends when the fog up to this place of the map can be seen.</summary>
    public Task PaintUntil(float x, float pixelsPerUnit) => fogObjects.Count > 0 && fogObjects[0].AnchoredPosition.X < x ? FogBank.Paint(pixelsPerUnit) : Task.CompletedTask;

    public void SkipUnlockAnimation() => clearing?.Complete();

    protected override void OnWake()
    {
        Player.Profile.OnMaximumUnlockedLevelChangedEvent += OnUnlocked;
        AtEnd(() => Player.Profile.OnMaximumUnlockedLevelChangedEvent -= OnUnlocked);
    }

    /// <summary>Land that lies wholly under fog needn't be drawn.</summary>
    protected override void OnLateUpdate()
    {
        var covered = fogObjects.Count > 0 ? fogObjects[0].AnchoredPosition.X + FogBank.Border : float.MaxValue;
        foreach (var slice in SagaMapService.Instance.SagaMapInstance?.mapStreamer.Slices ?? [])
        {
            slice.Place.GetOrAddComponent<CanvasGroup>().Alpha = slice.Left < covered ? 1 : 0;
        }
    }

    private void OnUnlocked(int maximum) => UpdateFogObjects(excludeLastUnlocked: true);

    private void UpdateFogObjects(bool excludeLastUnlocked)
    {
        clearing?.Kill();
        (clearing, IsAnimating) = (null, false);
        fogObjects.ForEach(fog => fog.Node.Destroy());
        fogObjects.Clear();
        firstLevel = FindFirstLevel(excludeLastUnlocked);
        if (firstLevel < 0)
        {
            return;
        }

        var isWholeTour = levelLaunchers[0].LevelSettings.LevelNumber >= firstLevel;
        for (var x = isWholeTour ? 0 : levelLaunchers.First(data => data.LevelSettings.LevelNumber == firstLevel).Position.X; x < mapWidth; x += spacing)
        {
            var fog = FogBank.Create(x, spacing, fogObjects.Count > 0 ? 0 : isWholeTour ? FogBank.OutOfTour : FogBank.OverSea).Enter(Node);
            fog.SiblingIndex = 0;
            fogObjects.Add(fog.Rect);
        }
    }

    /// <summary>Of the first city under fog. A city that opens before the player's eyes is still closed.</summary>
    private static int FindFirstLevel(bool excludeLastUnlocked)
    {
        var newest = Player.Profile.MaximumUnlockedLevelIndex;
        var reached = excludeLastUnlocked && CityPrizeController.WillUnlock(newest) ? newest - 1 : newest;
        var world = WorldLayoutService.Instance;
        return world.WorldLayoutData!.GetFirstLevelLockedCity(reached, world.visibleTourLayout.Value!);
    }
}
