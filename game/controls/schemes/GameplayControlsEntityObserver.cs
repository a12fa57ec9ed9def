using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>What the configuration says about the controls of the player's group.</summary>
public sealed class GameplayControlsEntityObserver : EntityObserver<GameplayControlsABTest, GameplayControlsABTestEntity, string>
{
    private string debugABTestGroup = "";

    public string CurrentABTestGroup => debugABTestGroup.Length > 0 ? debugABTestGroup : Entity.GameplayControls;

    /// <summary>A group that is gone from the table gets what the first one has.</summary>
    public GameplayControlsConfig GameplayControlsConfigEntity
    {
        get
        {
            var configs = ConfigurationService.Get<GameplayControlsConfigs>();
            return configs.TryGetValue(CurrentABTestGroup, out var config) ? config : configs.GetAt(0).Value;
        }
    }

    public void OverrideABTestGroup(string group) => debugABTestGroup = group;
}
