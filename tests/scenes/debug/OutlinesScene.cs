using Korvelin.DebugTools;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>What a ball can meet, and what can be pressed, as the developers see it in a match.</summary>
public sealed class OutlinesScene : TestScene
{
    private static StandalonePlayerColliderRenderer Outlines => Application.Scenes.FindAll<StandalonePlayerColliderRenderer>(includeInactive: true).Single();

    protected override void Build()
    {
        LoadGame();
        Do("open level 5", () =>
        {
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(30);
            WholeLevel.Open(5);
        });
        Until("the first turn begins", () => TurnVariables.Instance.turnPrepared.Value);
        Do("press F2", () => Player.Tap(KeyCode.F2));
        Check("nothing is outlined", () => !Outlines.Enabled);
        Do("outline all", () => DebugMenu.ExecuteCommandByName("Outline what can be met and pressed"));
        Until("the table has its lines", () => Outlines is { Enabled: true, Count: > 20 });
        Do("lay coins into the target pocket", () => DebugMenu.ExecuteCommandByName(PocketRewardIds.Coins10Entry));
        Check("they can be won", () => ShowPocketRewardsDebugCommand.Rule is { PocketRewardAvailable: true });
        Do("show why it is the target", () => DebugMenu.ExecuteCommandByName("Show why this pocket is the target"));
        Do("close the menu", () => Player.Tap(KeyCode.F2));
    }
}
