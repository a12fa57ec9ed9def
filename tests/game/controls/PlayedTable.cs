using System.Numerics;
using Korvelin.Rackmoor.InGame;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

/// <summary>A match that a test plays with mouse and keys: 1600 x 900 pixels, no limit of turns.</summary>
internal sealed class PlayedTable : IDisposable
{
    private readonly HeadlessGame game = new();

    public PlayedTable(Vector2 cueBall, params LevelBall[] balls) : this(new LevelLayout { Table = "standard", CueBall = cueBall, Balls = balls })
    {
    }

    /// <summary>It has the classic controls, and clicks don't aim, unless the test wants otherwise.</summary>
    public PlayedTable(LevelLayout layout, float initialCueAngle = 0, RulesetIndexer? rules = null)
    {
        game.OpenWhole();
        TestWallet.Fill();
        UseNewControls(false);
        Options.SetTapToAimEnabled(false);
        StateIdentifier.GameplayState.Enter();
        var table = PracticeTable.Compose(layout);
        LevelVariables.Instance.currentLevel.Value = new() { TurnConstraints = 0, RulesetIndexer = rules ?? new(), Layout = layout, InitialCueAngle = initialCueAngle };
        table.Enter();
        WaitForTurn();
    }

    public HeadlessGame Game => game;

    public MatchVariables Match => MatchVariables.Instance;

    public ControlVariables Controls => ControlVariables.Instance;

    public OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public Cue Cue => CueVariables.Instance.currentCue.Value!;

    public CueFrame PowerBar => Application.Scenes.FindNode("Power bar")!.GetComponent<CueFrame>()!;

    /// <summary>The power slider of the new controls.</summary>
    public InGameCuePowerController Slider => Application.Scenes.FindNode("Power slider")!.GetComponent<InGameCuePowerController>()!;

    public InGameAimWheelController Wheel => Application.Scenes.FindNode("Aim wheel")!.GetComponent<InGameAimWheelController>()!;

    public Guideline Guide => Cue.guideline;

    public bool HasShot => TurnVariables.Instance.ongoingShot.Value;

    private bool CanPull => GameplayService.Instance.GameplayControls.NewControlsEnabled ? Slider.CanInteract() : PowerBar.collider.IsHitTarget;

    public void UseNewControls(bool isNew = true)
    {
        Options.SetControlsTypeSetByUser(true);
        Options.SetNewControlsSetByUser(isNew);
    }

    /// <summary>Until the next shot can be played, the power bar or the slider being there.</summary>
    public void WaitForTurn() => game.StepUntil(() => TurnVariables.Instance.turnPrepared.Value && !HasShot && CanPull, 60);

    public void Press(Vector2 pixel, int button = InputEvent.LeftButton) => Feed(InputKind.PointerDown, pixel, button);

    public void Release(Vector2 pixel, int button = InputEvent.LeftButton) => Feed(InputKind.PointerUp, pixel, button);

    public void MoveTo(Vector2 pixel) => Feed(InputKind.PointerMove, pixel, 0);

    /// <summary>Draws the power bar back and leaves it there.</summary>
    /// <returns>Where the pointer is now.</returns>
    public Vector2 Pull(float force, int button = InputEvent.LeftButton)
    {
        var knob = Player.CentreOf(PowerBar.cueVisuals.Node);
        var full = Player.CentreOf(PowerBar.lowestCuePosition.Node);
        Press(knob, button);
        MoveTo(Vector2.Lerp(knob, full, force / 2));
        MoveTo(Vector2.Lerp(knob, full, force));
        return Vector2.Lerp(knob, full, force);
    }

    public void Dispose() => game.Dispose();

    private void Feed(InputKind kind, Vector2 pixel, int button)
    {
        Application.Input.Feed(new(kind, pixel, button));
        game.Step();
    }
}
