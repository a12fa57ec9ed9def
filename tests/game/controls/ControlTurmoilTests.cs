/*
 * Shakes the controls with random actions and checks that each turn still begins with everything
 * in its place. DoAnything picks an action from a seeded generator and returns its name, IsTurn
 * tells whether the player may act, and IsInOrder compares guide, cue and controls with the
 * variables of the table and the match. Six actions are done before each check, some of them while
 * a shot is still running, since switching and moving the controls doesn't wait for a turn.
 */
using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

/// <summary>Whatever a player changes, uses and takes back, and whenever: each turn finds cue, guide and controls in order.</summary>
public sealed class ControlTurmoilTests : IDisposable
{
    private readonly PlayedTable table = new(new(-60, 0), new LevelBall { Number = 1, At = new(40, 20) }, new() { Number = 2, At = new(20, -20) }, new() { Number = 3, At = new(80, 40) });

    /// <summary>
    /// All three must hold: the turn is prepared, input isn't blocked and the cue is ready. In
    /// between, the actions that need a turn turn into waiting.
    /// </summary>
    private bool IsTurn => TurnVariables.Instance.turnPrepared.Value && !MatchVariables.Instance.blockGameplayInput.Value && table.Cue.IsPrepared;

    public void Dispose() => table.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void EachTurnFindsThemInOrder(int seed)
    {
        // A fixed seed makes the generator give the same numbers in each run, so that a failure
        // can be looked into again.
        var random = new Random(seed);
        var done = new List<string>();
        for (var turn = 0; turn < 15; turn++)
        {
            for (var i = 0; i < 6; i++)
            {
                done.Add(DoAnything(random));
            }

            table.Game.StepUntil(() => IsTurn && !table.HasShot, 60);
            table.Game.Pass(2);
            // The message names the last twelve actions, those of this turn and the one before.
            Assert.True(IsInOrder(), string.Join(", ", done.TakeLast(12)));
        }
    }

    private string DoAnything(Random random)
    {
        // Next(7) gives 0 to 6. Both 5 and 6 mean a shot, which makes it twice as likely as the
        // others. Cases 2 to 6 fall through to waiting when it isn't the player's turn.
        switch (random.Next(7))
        {
            case 0:
                table.UseNewControls(random.Next(2) == 0);
                return "switched controls";
            case 1:
                table.Options.SetPowerBarLocation(random.Next(2));
                table.Options.SetPowerBarOrientation(random.Next(2));
                return "moved controls";
            case 2 when IsTurn:
                Boosters.Instance.aimBoost.Execute();
                return "aim boost";
            case 3 when IsTurn:
                Boosters.Instance.reposition.Execute();
                // The position is read in pixels because the ball is dragged by the pointer, by
                // less than or up to 90 pixels each way. The new place may well be one where the
                // ball can't lie.
                var ball = Player.PixelOf(TableVariables.Instance.cueBall.Value!.Position);
                table.Press(ball);
                table.MoveTo(ball + new Vector2(random.Next(-90, 90), random.Next(-90, 90)));
                table.Release(ball);
                return "placed the cue ball";
            case 4 when IsTurn:
                GameplayService.Instance.RedoTurnSystem!.Redo();
                return "undo";
            case > 4 when IsTurn:
                table.Cue.SetRotation(random.Next(360), 0);
                table.Cue.SetSwingForceMultiplier(random.NextSingle());
                table.Cue.Swing(random.Next(2) == 0);
                return "shot";
            default:
                table.Game.Pass(random.NextDouble());
                return "waited";
        }
    }

    private bool IsInOrder()
    {
        var isNew = GameplayService.Instance.GameplayControls.NewControlsEnabled;
        // If the guide that belongs to the current controls is missing, this is null and the
        // pattern below fails, so the check gives false instead of throwing.
        var guide = Application.Scenes.FindNode(isNew ? "New guide" : "Classic guide")?.FindChild("Ghost ball")!.GetComponent<SpriteRenderer>();
        var cueBall = TableVariables.Instance.cueBall.Value!.Position;
        // Just one guide may exist, fully visible and with its lengths no longer animated. Guide
        // and cue have to start at the cue ball exactly, also after it was moved or a turn undone.
        // The boost animation runs if and only if a boost is left, and the controls in use must
        // take input.
        return guide is { IsActiveAndEnabled: true, Color.A: 1 }
            && Application.Scenes.FindNode(isNew ? "Classic guide" : "New guide") is null
            && table.Guide.Data is { GuidelineLengthAnimationMultiplier: 1, ExtensionLengthAnimationMultiplier: 1 }
            && table.Guide.Data.CueStartPosition == cueBall
            && table.Cue.Transform.Position.AsVector2() == cueBall
            && table.Cue.spriteRenderer is { IsActiveAndEnabled: true, Color.A: 1 }
            && table.Cue.cueBoostAnimation!.IsActive == CueVariables.Instance.currentAimBoost.Value > 0
            && (isNew ? table.Slider.CanInteract() && table.Wheel is { IsVisible: true, IsAnimating: false } : table.PowerBar.collider.IsHitTarget);
    }
}
