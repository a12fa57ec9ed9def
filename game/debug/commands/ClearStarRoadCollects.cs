namespace Rackmoor;

/// <summary>The player can fetch every prize of the star road once more.</summary>
public sealed class ClearStarRoadCollects : Command
{
    public override void Execute() => PlayerDataService.Instance.PlayerData.MetaGame.StarRoadData.Clear();
}
