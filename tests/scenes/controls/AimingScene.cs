namespace Rackmoor.Scenes;

/// <summary>The cue and its guide.</summary>
public sealed class AimingScene : TestScene
{
    protected override void Build()
    {
        AimedTable.Enter();
        Until("the turn begins", () => TurnVariables.Instance.turnPrepared.Value);
        Do("aim at the yellow ball", AimedTable.AimAtFirst);
        Check("the line ends on it", () => AimedTable.Controls.isAimingAtLegalBall.Value);
        Do("aim at the cushion", () => AimedTable.Cue.LookAt(new(0, 60)));
        Check("the line ends there", () => !AimedTable.Controls.isAimingAtLegalBall.Value);
    }
}
