using Korvelin.PromoSystem;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.World;

/// <summary>Wherever the player stops, the buttons that lie over the map leave its locks and signs free.</summary>
public sealed class SignsOnMapTests : IDisposable
{
    /// <summary>The picture of a padlock has room around it, for its shackle when it springs open.</summary>
    private const float RoomInPadlock = 30;

    private readonly HeadlessGame game = new();
    private readonly List<string> faults = [];
    private int locks;

    /// <summary>A new player doesn't see all of them yet.</summary>
    private static IEnumerable<SceneNode> Buttons => Application.Scenes.FindAll<SceneComponent>(includeInactive: true)
        .Where(component => component is AutoRotatingDisplaysComponent or ProgressiveVideoRewardsEntryButton or TournamentButton or DailyBonusEntryButton)
        .Select(component => component.Node);

    private static SagaMap Map => SagaMapService.Instance.SagaMapInstance!;

    private static TourLayout Tour => WorldLayoutService.Instance.visibleTourLayout.Value!;

    public void Dispose() => game.Dispose();

    [Trait("Checks", "Content")]
    [Fact]
    public void NoButtonCoversALockOrASign()
    {
        game.Play();
        WaitForMap();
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
        Assert.InRange(locks, WorldLayoutService.Instance.WorldLayoutData!.Tours.Sum(tour => tour.Cities.Length) - 1, int.MaxValue);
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

        void Check(SceneNode sign, float room = 0) => faults.AddRange(Buttons
            .Where(button => AreaOf(sign).Grow(-room).Overlaps(AreaOf(button)))
            .Select(button => $"{Tour.TourLabel}, {place:F0}: {button.name} covers the {sign.name} of {sign.Parent!.name}"));
    }

    /// <summary>In a window in which a unit is a pixel.</summary>
    private static Rect AreaOf(SceneNode node) => new(Player.CentreOf(node) - node.Rect.Rect.Size / 2, node.Rect.Rect.Size);

    private void WaitForMap()
    {
        game.StepUntil(() => SagaMapService.Instance?.SagaMapInstance is { IsBusy: false, IsMapLoaded: true } && !BlackOverlayService.Instance.IsBlockingInput, 20);
        game.Pass(1.2);
    }
}
