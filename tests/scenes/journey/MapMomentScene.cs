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
        // Who comes back stands in the tour of his newest level.
        var player = PlayerDataService.Instance.PlayerData;
        player.Sagamap.SetCurrentTourIdentifier("any");
        player.Profile.SetMaximumUnlockedLevel(Level);
        LoadGame();
        Do("open the map", () =>
        {
            player.Profile.SetCurrentLevelNumber(Level);
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("it is there", () => Map is { IsBusy: false, HasAppeared: true } && !BlackOverlayService.Instance.IsBlockingInput);
        Until("its land has faded in", () => Application.Scenes.FindAll<SagaMapStreamer>().Single().Slices.Where(slice => slice.Active).All(slice => slice.Content!.GetComponent<CanvasGroup>()!.Alpha == 1));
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

/// <summary>Any city: `MapAtLevel:83` shows Barcelona.</summary>
/// <param name="level">As the player reads it.</param>
public sealed class MapAtLevelScene(int level = 47) : MapMomentScene
{
    protected override int Level => level - 1;
}
