using System.Numerics;
using Korvelin.Rackmoor.InGame;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Tutorial;

/// <summary>Aims and shoots with the mouse as the coach says, with either kind of controls.</summary>
internal sealed class FirstShotHands(HeadlessGame game)
{
    /// <summary>In degrees: the ball drops.</summary>
    public const float GoodAim = 16.2f;

    private const int MostMoves = 300;

    private static bool HasNewControls => GameplayService.Instance.GameplayControls.NewControlsEnabled;

    private static float Angle => MathF.IEEERemainder(CueVariables.Instance.currentCueAngle.Value, 360);

    /// <summary>What he asks for in this step.</summary>
    public void Follow(int step)
    {
        switch (step)
        {
            case 0:
                Click();
                break;
            case FTUETutorialPopup.TurnStep:
                Aim(Angle - 4);
                break;
            case FTUETutorialPopup.AimStep:
                Aim(GoodAim);
                break;
            case FTUETutorialPopup.PullStep:
                Pull(0.6f);
                break;
        }
    }

    public void Click()
    {
        Player.Click(new Vector2(Application.Screen.Size.X / 2, Application.Screen.Size.Y / 4));
        game.Step();
    }

    /// <summary>Drags until the cue points there, and lets go.</summary>
    /// <param name="degrees">The goal.</param>
    public void Aim(float degrees)
    {
        var from = HasNewControls ? Player.CentreOf(Find<InGameAimWheelController>().Node) : Player.PixelOf(new(20, 0));
        var pointer = from;
        Player.Press(pointer);
        game.Step();
        for (var i = 0; i < MostMoves && MathF.Abs(Angle - degrees) > 0.2f; i++)
        {
            // Up is towards larger angles, in both.
            pointer += new Vector2(0, Math.Clamp((degrees - Angle) * 2, -8, 8));
            Player.Move(pointer);
            game.Pass(HasNewControls ? 0.01 : 0.12);
        }

        Player.Release(pointer);
        game.Pass(0.1);
    }

    /// <param name="force">From 0 to 1. A small one calls the shot off.</param>
    public void Pull(float force)
    {
        var (from, to) = HasNewControls ? FindWay(Find<InGameCuePowerController>(), force) : FindWay(Find<CueFrame>(), force);
        Player.Press(from);
        game.Step();
        Player.Move(Vector2.Lerp(from, to, 0.5f));
        game.Step();
        Player.Move(to);
        game.Step();
        Player.Release(to);
        game.Step();
    }

    private static T Find<T>() where T : SceneComponent => Application.Scenes.FindAll<T>().Single();

    private static (Vector2 From, Vector2 To) FindWay(InGameCuePowerController slider, float force)
    {
        var track = slider.cueHolderParentRectTransform;
        return (PlaceOf(0), PlaceOf(force));

        Vector2 PlaceOf(float share) => track.ToWorld(new(0, float.Lerp(slider.MinPosition, slider.MaxPosition, share), 0)).AsVector2();
    }

    /// <summary>The bar may just be showing a pull.</summary>
    private static (Vector2 From, Vector2 To) FindWay(CueFrame bar, float force)
    {
        var (knob, full) = (Player.CentreOf(bar.cueVisuals.Node), Player.CentreOf(bar.lowestCuePosition.Node));
        return (knob, knob + (full - knob) / (1 - bar.Force) * force);
    }
}
