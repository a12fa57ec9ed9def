using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The map of a player who has come to a certain level.</summary>
public abstract class MapMomentScene : TestScene
{
    protected static SagaMap? Map => SagaMapService.Instance.SagaMapInstance;

    /// <summary>Counts from 0.</summary>
    protected abstract int Level { get; }

    protected override void Build()
    {
        LoadGame();
        Do("open the map", () =>
        {
            var (player, world) = (PlayerDataService.Instance.PlayerData, WorldLayoutService.Instance);
            var tour = Array.Find(world.WorldLayoutData!.Tours, tour => tour.LastLevelNumber >= Level)!;
            SagaMapService.Instance.OnSagaMapEntrance();
            player.Sagamap.SetCurrentTourIdentifier(tour.name);
            world.currentTourLayout.Value = tour;
            var profile = player.Profile;
            profile.SetMaximumUnlockedLevel(Level);
            profile.SetCurrentLevelNumber(Level);
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("it is there", () => Map is { IsBusy: false, IsMapLoaded: true });
    }
}

public sealed class LondonStartScene : MapMomentScene
{
    protected override int Level => 1;
}

public sealed class ParisStartScene : MapMomentScene
{
    protected override int Level => 10;
}
