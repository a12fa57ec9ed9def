namespace Rackmoor;

/// <summary>Gives stars that no level brought. On the map they fall into the star road's button.</summary>
public sealed class AddStars : Command
{
    public int numOfStarstoAdd = 1;

    public override string Description => numOfStarstoAdd == 1 ? "Add 1 star" : $"Add {numOfStarstoAdd} stars";

    public override void Execute()
    {
        PlayerDataService.Instance.PlayerData.Profile.IncreaseTotalStars(numOfStarstoAdd);
        var button = UIMark.GetComponentInTag<StarRoadButton>(UITag.StarRoadButton);
        for (var i = 0; i < numOfStarstoAdd; i++)
        {
            button?.StarCollected();
        }
    }
}
