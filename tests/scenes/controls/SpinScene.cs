using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Spin is chosen on a large cue ball.</summary>
public sealed class SpinScene : TestScene
{
    protected override void Build()
    {
        AimedTable.Enter();
        Until("the turn begins", () => TurnVariables.Instance.turnPrepared.Value);
        Do("click the small ball", () => Player.Click(Find("Spin/Ball")));
        var picker = new Lazy<CueSpinFrame>(() => Find("Spin/Picker").GetComponent<CueSpinFrame>()!);
        Until("the large one opens", () => picker.Value.HandleInput && Find("Spin/Picker/Ball").Transform.LocalScale.X == 1);
        Do("press on its lower left", () => Player.Press(Player.CentreOf(Find("Spin/Picker/Ball")) + new Vector2(-30, -60)));
        Check("the cue ball will come back", () => AimedTable.Controls.cueSpin.Value is { X: < 0, Y: < -0.3f });
        Do("let go", () => Player.Release(Application.Input.PointerPosition));
        Check("it closes", () => !picker.Value.HandleInput);
    }

    private static SceneNode Find(string path) => path.Split('/').Aggregate(default(SceneNode), (node, name) => node?.FindChild(name) ?? Application.Scenes.FindNode(name))!;
}
