using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The star road of a player who has fetched three prizes and has one to fetch.</summary>
public class StarRoadScene : TestScene
{
    protected virtual int Stars => 28;

    protected virtual int Collected => 3;

    protected override void Build()
    {
        LoadGame();
        Do("open the road", () =>
        {
            var player = PlayerDataService.Instance.PlayerData;
            player.Profile.SetTotalStars(Stars);
            for (var prize = 1; prize <= Collected; prize++)
            {
                player.MetaGame.StarRoadData.SetStarRoadCollectedPrizeId(prize);
            }

            StateIdentifier.MainMenuState.Enter();
            StateIdentifier.StarRoadState.Enter();
        });
        Until("it is there", () => StateIdentifier.StarRoadState.StateSceneNode?.GetComponent<CanvasGroup>()?.Alpha == 1);
    }
}

/// <summary>The same for a player who has just begun.</summary>
public sealed class StarRoadStartScene : StarRoadScene
{
    protected override int Stars => 0;

    protected override int Collected => 0;
}

/// <summary>The same for one who has everything.</summary>
public sealed class StarRoadEndScene : StarRoadScene
{
    protected override int Stars => 120;

    protected override int Collected => 14;
}
