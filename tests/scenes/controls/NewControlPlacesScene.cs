using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The new controls at every edge of the screen where the player may want them.</summary>
public sealed class NewControlPlacesScene : TestScene
{
    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    protected override void Build()
    {
        LoadGame();
        Do("open level 10 with the new controls", () =>
        {
            Options.SetControlsTypeSetByUser(true);
            Options.SetNewControlsSetByUser(true);
            WholeLevel.Open(10);
        });
        Until("the first turn begins", () => TurnVariables.Instance.turnPrepared.Value);
        Do("on the left", () => Options.SetPowerBarLocation(0));
        Do("below, on the left", () => Options.SetPowerBarOrientation(0));
        Do("below, on the right", () => Options.SetPowerBarLocation(1));
        Do("on the right", () => Options.SetPowerBarOrientation(1));
    }
}
