namespace Rackmoor.Scenes;

/// <summary>The glowing guide of the new controls.</summary>
public sealed class NewGuideScene : TestScene
{
    protected override void Build()
    {
        var options = Korvelin.Rackmoor.PlayerDataService.Instance.PlayerData.Options;
        options.SetControlsTypeSetByUser(true);
        options.SetNewControlsSetByUser(true);
        AimedTable.Enter();
        Until("the turn begins", () => TurnVariables.Instance.turnPrepared.Value);
        Do("aim", AimedTable.AimAtFirst);
        Check("the line ends on a ball", () => AimedTable.Controls.isAimingAtLegalBall.Value);
    }
}
