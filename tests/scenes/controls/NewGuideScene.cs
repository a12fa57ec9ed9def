namespace Rackmoor.Scenes;

/// <summary>The glowing guide of the new controls.</summary>
public sealed class NewGuideScene : TestScene
{
    protected override void Build()
    {
        AimedTable.Enter(hasNewControls: true);
        Until("the turn begins", () => TurnVariables.Instance.turnPrepared.Value);
        Do("aim", AimedTable.AimAtFirst);
        Check("the line ends on a ball", () => AimedTable.Controls.isAimingAtLegalBall.Value);
    }
}
