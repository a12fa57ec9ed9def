namespace Rackmoor.Scenes;

/// <summary>The ladder of videos. The player climbs it stair by stair.</summary>
public sealed class LadderScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("climb two stairs", () =>
        {
            var steps = LadderLook.CreateSteps(5, () => { });
            Add(LadderLook.Compose(steps, () => { }, new SceneNode("Clock")));
            (string, int, string?)[] prizes = [("coin", 25, null), ("cons:Undo", 1, null), ("coin", 50, null), ("cons:InfiniteLives", 1, "cons:InfiniteLives 15"), ("box_progressive_video_rewards", 1, null)];
            for (var i = 0; i < 5; i++)
            {
                steps[i].SetPrize(prizes[i].Item1, RewardService.Instance.GetRewardVisualDataForProductID(prizes[i].Item1, prizes[i].Item2, prizes[i].Item3));
                steps[i].Toggle.IsOn = i < 2;
                steps[i].SetEnabled(i == 2);
            }
        });
    }
}
