using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.World;

/// <summary>Wherever the player stops, the buttons that lie over the map leave its locks and signs free.</summary>
public sealed class SignsOnMapTests : IDisposable
{
    /// <summary>The picture of a padlock has room around it, for its shackle when it springs open.</summary>
    private const float RoomInPadlock = 30;

    private static readonly string[] buttons = ["Deals", "Video gifts", "Tournament"];

    private readonly HeadlessGame game = new();
    private readonly List<string> faults = [];
    private int locks;

    private static SagaMap Map => SagaMapService.Instance.SagaMapInstance!;

    private static TourLayout Tour => WorldLayoutService.Instance.visibleTourLayout.Value!;

    public void Dispose() => game.Dispose();

    [Trait("Checks", "Content")]
    [Fact]
    public void NoButtonCoversALockOrASign()
    {
        game.Play();
        WaitForMap();

        // A new player doesn't have all buttons.
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(Tour.LastLevelNumber);
        PlayerDataService.Instance.SaveIfDirty();
        game.Close();
        game.Play();
        WaitForMap();
        var closed = WorldLayoutService.Instance.WorldLayoutData!.Tours.Skip(1).Sum(tour => tour.Cities.Length);
        while (true)
        {
            LookAt(0);
            foreach (var city in Tour.Cities.SkipLast(1))
            {
                LookAt(Map.GetLevelLauncherData(city.Levels[^1].LevelNumber)!.Position.X);
            }

            LookAt(Map.Width);
            if (Application.Scenes.FindNode("To the next tour") is not { } aeroplane)
            {
                break;
            }

            aeroplane.GetComponent<TourLauncher>()!.OnClick();
            WaitForMap();
        }

        Faults.ExpectNone(faults);
        Assert.InRange(locks, closed, int.MaxValue);
    }

    private void LookAt(float place)
    {
        Map.scrollRect.CentreOn(place);
        game.Pass(1);
        foreach (var cityLock in Application.Scenes.FindAll<CityLock>())
        {
            locks++;
            Check(cityLock.Node.FindChild("Plate")!);
            Check(cityLock.Node.FindChild("Padlock")!, RoomInPadlock);
        }

        foreach (var aeroplane in Application.Scenes.FindAll<TourLauncher>())
        {
            Check(aeroplane.Node.FindChild(TourLauncherAnimator.Sign)!);
        }

        void Check(SceneNode sign, float room = 0) => faults.AddRange(buttons
            .Where(button => AreaOf(sign).Grow(-room).Overlaps(AreaOf(Application.Scenes.FindNode(button)!)))
            .Select(button => $"{Tour.TourLabel}, {place:F0}: {button} covers the {sign.name} of {sign.Parent!.name}"));
    }

    /// <summary>In a window in which a unit is a pixel.</summary>
    private static Rect AreaOf(SceneNode node) => new(Player.CentreOf(node) - node.Rect.Rect.Size / 2, node.Rect.Rect.Size);

    private void WaitForMap()
    {
        game.StepUntil(() => SagaMapService.Instance?.SagaMapInstance is { IsBusy: false, IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput, 20);
        game.Pass(1.2);
    }
}
