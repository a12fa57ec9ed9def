using System.Collections;

namespace Rackmoor;

/// <summary>Shows one city at a time, and opens the card of the level that comes next.</summary>
public sealed class Journey : SceneComponent
{
    /// <summary>Holds the city that is shown.</summary>
    public required SceneNode view;
    public required SceneNode previousCity;
    public required SceneNode nextCity;

    private CityLayout[] cities = [];
    private int shown;

    private static WorldLayoutData World => WorldLayoutService.Instance.WorldLayoutData!;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static LevelSettings NextLevel => World.GetLevel(Profile.CurrentLevelNumberIndex)!;

    public void OpenNextLevel() => Open(NextLevel);

    protected override void OnWake()
    {
        previousCity.GetComponent<Button>()!.Clicked += () => Travel(-1);
        nextCity.GetComponent<Button>()!.Clicked += () => Travel(1);
    }

    protected override void OnStart()
    {
        cities = [.. World.Tours.SelectMany(tour => tour.Cities)];
        TakeUpResult();
        Show(Array.IndexOf(cities, World.FindCity(NextLevel)));
        StateIdentifier.SagaMapState.Enter();
        StartRoutine(Arrive());
        Profile.OnMaximumUnlockedLevelChangedEvent += OnUnlocked;
    }

    protected override void OnDestroy() => Profile.OnMaximumUnlockedLevelChangedEvent -= OnUnlocked;

    /// <summary>A win leads on to the next level, once.</summary>
    private static void TakeUpResult()
    {
        var result = LevelService.Instance.LastLevelPlayedResult;
        if (result.AdvanceToNextLevel)
        {
            Profile.SetCurrentLevelNumber(Math.Min(Profile.CurrentLevelNumberIndex + 1, World.LastLevelIndex));
        }

        (result.AdvanceToNextLevel, result.LevelUnlocked, result.StarsToAnimate) = (false, false, 0);
    }

    private void OnUnlocked(int maximum) => Show(shown);

    private IEnumerator Arrive()
    {
        yield return PrepareIsland(shown);
        BlackOverlayService.Instance.FadeOut();
        OpenNextLevel();
        PrepareNeighbours();
    }

    private void Travel(int step)
    {
        Show(shown + step);
        PrepareNeighbours();
    }

    private void PrepareNeighbours()
    {
        foreach (var city in new[] { shown - 1, shown + 1 }.Where(index => index >= 0 && index < cities.Length))
        {
            PrepareIsland(city).ReportErrors(this);
        }
    }

    private Task PrepareIsland(int city) => CityIsland.PrepareAsync(cities[city], GetComponent<Canvas>()!.PixelsPerUnit);

    private void Show(int city)
    {
        shown = city;
        previousCity.IsActive = city > 0;
        nextCity.IsActive = city < cities.Length - 1;
        foreach (var old in view.Children.ToArray())
        {
            old.Destroy();
        }

        CityIsland.Create(cities[city], Open).Enter(view);
    }

    private void Open(LevelSettings level)
    {
        LevelVariables.Instance.intendedLevel.Value = level;
        StateIdentifier.InfoPopupState.Enter();
        StartRoutine(LevelTable.Prepare(level));
    }
}
