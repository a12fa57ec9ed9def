using Korvelin.FetchableAssets;
using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Loads the world, numbers its levels and knows where in it the player stands.</summary>
public sealed class WorldLayoutService : BootstrapServiceBase<WorldLayoutService>
{
    private readonly Dictionary<CityLayout, int> cityLayoutToUniqueId = [];

    /// <summary>The folder or name under which worlds lie in the content.</summary>
    public string worldLayoutAssetsLabel = "world";

    public SagaMapSettingsEntityObserver worldAddress = new() { entityKey = "default" };

    /// <summary>The tour in which the player stands.</summary>
    public TourLayoutVariable currentTourLayout = new();

    /// <summary>The tour that the map shows.</summary>
    public TourLayoutVariable visibleTourLayout = new();

    public WorldLayoutVariable currentWorldLayout = new();

    /// <summary>The world in play; null before it is loaded.</summary>
    public WorldLayoutData? WorldLayoutData => currentWorldLayout.Value;

    /// <summary>The highest level that the player has unlocked; null behind the world's end.</summary>
    public LevelSettings? CurrentLevel => Find(Profile.MaximumUnlockedLevelIndex);

    public LevelSettings? NextLevel => Find(Profile.MaximumUnlockedLevelIndex + 1);

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static ToursData ToursData => PlayerDataService.Instance.PlayerData.MetaGame.ToursData;

    private static SagamapData Sagamap => PlayerDataService.Instance.PlayerData.Sagamap;

    public override void Initialize()
    {
    }

    /// <exception cref="ContentException">There is no world in which levels could be played.</exception>
    public async Task LoadWorldLayoutAsync()
    {
        var loading = KVFetchables.LoadAssetsAsync<WorldLayoutData>(worldLayoutAssetsLabel);
        var worlds = await loading.Task ?? throw new ContentException(worldLayoutAssetsLabel, loading.OperationException!.Message);
        var playable = worlds.Where(world => world is { IsAvailable: true, HasLevels: true }).ToArray();
        var wanted = await worldAddress.EntityAsync();
        Enter(Array.Find(playable, world => world.name == wanted.WorldLayout) ?? playable.FirstOrDefault() ?? throw new ContentException(worldLayoutAssetsLabel, "it has no levels"));
        new LevelSet(WorldLayoutData!.name).Queue();
    }

    internal void Enter(WorldLayoutData world)
    {
        AssignLevelNumbers(world);
        currentWorldLayout.Value = world;
        var tour = FindCurrentTour(world);
        Sagamap.SetCurrentTourIdentifier(tour.name);
        currentTourLayout.Value = tour;
        visibleTourLayout.Value = tour;
    }

    /// <summary>Puts the player at the end of a tour before his own.</summary>
    internal void FallBackTo(TourLayout tour)
    {
        Application.Log.Warning($"{currentTourLayout.Value!.name} can't be loaded, the map shows {tour.name}");
        RememberTour();
        Sagamap.SetCurrentTourIdentifier(tour.name);
        Profile.SetCurrentLevelNumber(tour.LastLevelNumber);
        currentTourLayout.Value = tour;
        visibleTourLayout.Value = tour;
    }

    /// <summary>The player may leave his tour. Its record, also an empty one, tells later that he has stood there.</summary>
    internal void RememberTour() => ToursData.GetTour(currentTourLayout.Value!.name, createIfNotExists: true);

    public bool TryGetLevelSettingsByLevelNumber(int levelNumber, out LevelSettings? settings)
    {
        settings = Find(levelNumber);
        return settings is not null;
    }

    /// <summary>The city's place in the world, counted from 0; -1 for a city of no world.</summary>
    public int GetCityId(CityLayout cityLayout) => cityLayoutToUniqueId.GetValueOrDefault(cityLayout, -1);

    public bool IsFirstCityLevel(int levelNumber) => cityLayoutToUniqueId.Keys.Any(city => city.FirstLevelNumber == levelNumber);

    public bool IsLevelLocked(int levelNumber) => Profile.MaximumUnlockedLevelIndex < levelNumber;

    protected override void OnWake() => Application.Assets.LoadAll(this);

    /// <summary>Levels have no numbers of their own: their order in the world gives them.</summary>
    private void AssignLevelNumbers(WorldLayoutData world)
    {
        cityLayoutToUniqueId.Clear();
        var levelNumber = 0;
        foreach (var city in world.Tours.SelectMany(tour => tour.Cities))
        {
            cityLayoutToUniqueId[city] = cityLayoutToUniqueId.Count;
            foreach (var level in city.Levels)
            {
                level.LevelNumber = levelNumber++;
            }
        }
    }

    /// <summary>Whoever starts the game stands on the highest level that he has unlocked; afterwards he is where he went.</summary>
    private static TourLayout FindCurrentTour(WorldLayoutData world)
    {
        var newest = Profile.MaximumUnlockedLevelIndex;
        if (Sagamap.CurrentTourIdentifier.Length > 0 && !SagaMapService.Instance.SawSagaMapInThisSession && Array.Find(world.Tours, tour => tour.LastLevelNumber >= newest) is { } reached)
        {
            if (world.GetPreviousTour(reached) is { } before && HasGrownBehind(before, reached))
            {
                return before;
            }

            Profile.SetCurrentLevelNumber(newest);
            return reached;
        }

        if (Profile.CurrentLevelNumberIndex > world.LastLevelIndex)
        {
            // He has played on a computer that had more levels.
            Profile.SetCurrentLevelNumber(world.LastLevelIndex);
            return world.Tours[^1];
        }

        return world.FindTour(Sagamap.CurrentTourIdentifier) ?? world.Tours[0];
    }

    /// <summary>He had finished the world, which ended with this tour. There he still stands, and can fly on.</summary>
    private static bool HasGrownBehind(TourLayout tour, TourLayout next) =>
        Sagamap.CurrentTourIdentifier == tour.name && Profile.CurrentLevelNumberIndex == tour.LastLevelNumber
        && Profile.MaximumUnlockedLevelIndex == tour.LastLevelNumber + 1 && !PlayerDataService.Instance.PlayerData.MetaGame.UnlockingLevel.IsUnlocking
        && ToursData.GetTour(next.name, createIfNotExists: false) is null;

    private LevelSettings? Find(int levelNumber) =>
        WorldLayoutData?.GetLevel(levelNumber) is { } level && level.LevelNumber == levelNumber ? level : null;
}
