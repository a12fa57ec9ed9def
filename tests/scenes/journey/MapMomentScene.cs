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

public sealed class MapOfRioScene : MapMomentScene
{
    protected override int Level => 46;
}

public sealed class MapOfCairoScene : MapMomentScene
{
    protected override int Level => 53;
}

public sealed class MapOfTokyoScene : MapMomentScene
{
    protected override int Level => 65;
}

public sealed class MapOfSydneyScene : MapMomentScene
{
    protected override int Level => 76;
}
