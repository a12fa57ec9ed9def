using System.Numerics;
using Korvelin.Rackmoor;
using Korvelin.Rackmoor.InGame;

namespace Rackmoor.Scenes;

/// <summary>A level with the new controls: the wheel turns the cue, a tap aims at a ball, the slider is pulled, called off, and let go.</summary>
public sealed class NewControlsScene : TestScene
{
    private Vector2 pointer;

    private static CueVariables Cue => CueVariables.Instance;

    private static TurnVariables Turns => TurnVariables.Instance;

    private static InGameAimWheelController Wheel => Application.Scenes.FindNode("Aim wheel")!.GetComponent<InGameAimWheelController>()!;

    private static InGameCuePowerController Slider => Application.Scenes.FindNode("Power slider")!.GetComponent<InGameCuePowerController>()!;

    protected override void Build()
    {
        LoadGame();
        Do("open level 7", () => WholeLevel.Open(7));
        Until("the first turn begins", () => Turns.turnPrepared.Value);
        Do("choose the new controls", ChooseControls);
        Until("they are there", () => Slider.CanInteract() && Wheel is { IsVisible: true, IsAnimating: false });

        var angle = 0f;
        Do("take the wheel", () =>
        {
            angle = Cue.currentCueAngle.Value;
            Take(Wheel.Node);
        });
        Do("roll it", () => Move(60));
        Do("let go", () => Player.Release(pointer));
        Check("the cue has turned a little", () => MathF.Abs(MathF.IEEERemainder(Cue.currentCueAngle.Value - angle, 360)) is > 1 and < 10);

        Do("tap on the red ball", () => Player.Click(Player.PixelOf(TableVariables.Instance.currentBalls.Values.First(ball => ball.Number == 3).Position)));
        Until("the cue points at it", () => Cue.currentCue.Value!.IsPointingAtBall);

        Do("take the cue on the slider", () => Take(Slider.cueHolderRectTransform.Node));
        Do("pull it", () => Move(-220));
        Check("it is drawn back", () => Slider.CurrentForce > 0.5f);
        Do("push it back up", () => Move(215));
        Do("let go", () => Player.Release(pointer));
        Check("nothing was shot", () => !Turns.ongoingShot.Value);

        Do("take it again", () => Take(Slider.cueHolderRectTransform.Node));
        Do("pull it", () => Move(-220));
        Do("let go", () => Player.Release(pointer));
        Check("the shot runs", () => Turns.ongoingShot.Value);
        Until("the next turn begins", () => !Turns.ongoingShot.Value && Slider.CanInteract());
    }

    private static void ChooseControls()
    {
        var options = PlayerDataService.Instance.PlayerData.Options;
        options.SetControlsTypeSetByUser(true);
        options.SetNewControlsSetByUser(true);
        options.SetTapToAimEnabled(true);
    }

    private void Take(SceneNode control)
    {
        pointer = Player.CentreOf(control);
        Player.Press(pointer);
    }

    /// <param name="units">Upwards.</param>
    private void Move(float units)
    {
        pointer.Y += units * Wheel.Node.GetComponentInParent<Canvas>()!.Root.ScaleFactor;
        Player.Move(pointer);
    }
}
