using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>A shot with the power bar: drawn back, called off, and played.</summary>
public sealed class PowerBarScene : TestScene
{
    private Vector2 knob;

    protected override void Build()
    {
        AimedTable.Enter();
        var ongoingShot = TurnVariables.Instance.ongoingShot;
        Until("the bar has arrived", () => TurnVariables.Instance.turnPrepared.Value && Application.Scenes.FindNode("Power bar")!.GetComponent<NonDrawingGraphic>()!.IsHitTarget);
        Do("aim", AimedTable.AimAtFirst);
        Do("take the knob", () =>
        {
            knob = Player.CentreOf(AimedTable.Knob);
            Player.Press(knob);
        });
        Do("draw it back", () => Player.Move(Below(0.66f)));
        Check("the cue follows", () => AimedTable.Cue.spriteRenderer.Transform.LocalPosition.X < -85);
        Do("push it back up", () => Player.Move(Below(0.02f)));
        Do("let go", () => Player.Release(Below(0.02f)));
        Check("nothing was shot", () => !ongoingShot.Value);
        Do("take the knob again", () => Player.Press(knob));
        Do("draw it back", () => Player.Move(Below(0.6f)));
        Do("let go", () => Player.Release(Below(0.6f)));
        Check("the shot runs", () => ongoingShot.Value);
        Until("the next turn begins", () => !ongoingShot.Value);
    }

    private Vector2 Below(float force) => knob - new Vector2(0, 268 * force) * Application.Screen.Height / 900;
}
