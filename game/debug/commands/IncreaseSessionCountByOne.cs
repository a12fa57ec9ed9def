namespace Rackmoor;

/// <summary>As if the player had come back once more: some things wait for that.</summary>
public sealed class IncreaseSessionCountByOne : Command
{
    public override string Description => "One more session";

    public override void Execute() => PlayerDataService.Instance.PlayerData.Profile.IncreaseSessionCount(1);
}
