/*
 * Checks the classic power bar by playing it with a simulated pointer on a table with one ball. A
 * shot needs a press on the knob, a drag away from rest and a release, in a turn that is ready;
 * the tests show that such a pull gives the right speed and that other input leaves the table
 * still. Pull returns the point where the pointer ended, which Release then takes. WaitForTurn
 * lets a shot run out and the next turn begin.
 */
using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

public sealed class PowerBarTests : IDisposable
{
    private readonly PlayedTable table = new(new(-40, -30), new LevelBall { Number = 1, At = new(40, 40) });

    public void Dispose() => table.Dispose();

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.5f)]
    [InlineData(1.4f)]
    public void LettingGoStrikesAsHardAsTheBarWasDrawn(float pull)
    {
        // From the cue ball at (-40, -30) to the centre is (40, 30), of length 50, hence the
        // direction (0.8, 0.6) expected below.
        table.Cue.LookAt(new(0, 0));
        var pointer = table.Pull(pull);
        // Drawing past the end adds nothing: 1.4 counts as 1.
        var force = Math.Min(pull, 1);
        Assert.Equal(force, table.PowerBar.Force, 0.005f);
        table.Release(pointer);

        Assert.True(table.HasShot);
        var velocity = TableVariables.Instance.cueBall.Value!.Velocity;
        var power = CueVariables.Instance.currentCueData.Value!.CalculatedPower;
        // The speed does not grow evenly with the pull: a force of 0.5 gives 1 - √0.5, about 0.29
        // of the cue's power, and a force of 1 gives the whole of it.
        Assert.Equal(power * (1 - MathF.Sqrt(1 - force)), velocity.Length(), power * 0.02f);
        Assert.Equal(new(0.8f, 0.6f), Vector2.Normalize(velocity), (a, b) => Vector2.Distance(a, b) < 0.001f);

        table.WaitForTurn();
        Assert.Equal(0, table.PowerBar.Force);
    }

    [Theory]
    [InlineData("a double click on the knob")]
    [InlineData("let go over the cancel area")]
    [InlineData("pushed forwards")]
    [InlineData("the right button")]
    [InlineData("a menu opens meanwhile")]
    [InlineData("the press closes a menu")]
    [InlineData("the game never sees the release")]
    [InlineData("another window comes to the front")]
    [InlineData("held keys")]
    [InlineData("the match is blocked, as while a shot is taken back")]
    [InlineData("the cue ball comes into his hand meanwhile")]
    public void NothingElseShoots(string stray)
    {
        // Taken before the bar is drawn, so this is the knob's place at rest, from which the cases
        // below measure.
        var knob = Player.CentreOf(table.PowerBar.cueVisuals.Node);
        switch (stray)
        {
            case "a double click on the knob":
                DragTo(knob);
                DragTo(knob);
                break;
            case "let go over the cancel area":
                table.Pull(0.7f);
                table.MoveTo(knob - new Vector2(0, 10));
                // Some force is left just below the rest, so it is the cancel area, shown by the
                // cross, that must stop this shot.
                Assert.True(table.PowerBar.Force > 0 && Application.Scenes.FindNode("Cross") is not null);
                table.Release(knob - new Vector2(0, 10));
                break;
            case "pushed forwards":
                // Drawing goes downwards here, so 60 pixels up is the wrong way.
                DragTo(knob + new Vector2(0, 60));
                break;
            case "the right button":
                table.Release(table.Pull(0.7f, InputEvent.RightButton), InputEvent.RightButton);
                break;
            case "a menu opens meanwhile":
                var pulled = table.Pull(0.7f);
                OpenMenu();
                table.Game.Pass(0.5);
                table.Release(pulled);
                break;
            case "the press closes a menu":
                var menu = OpenMenu();
                table.Game.Pass(0.5);
                // The press lands while the menu is still open. Closing it under the held button
                // must not turn the later drag into a pull.
                table.Press(knob);
                menu.ClosePopup();
                table.Game.Pass(0.5);
                table.MoveTo(knob - new Vector2(0, 150));
                table.Release(knob - new Vector2(0, 200));
                break;
            case "the game never sees the release":
                var pointer = table.Pull(0.7f);
                // Pending input is thrown away while the bar is drawn; the release that follows
                // must find no pull to finish.
                Application.Input.DropPending();
                table.Release(pointer);
                break;
            case "another window comes to the front":
                var left = table.Pull(0.7f);
                table.Game.SetFocus(false);
                table.Release(left);
                break;
            case "held keys":
                table.Press(knob);
                // The keys go down and are not let up, so half a second passes with both held.
                Application.Input.Feed(new(InputKind.KeyDown, Key: KeyCode.Space));
                Application.Input.Feed(new(InputKind.KeyDown, Key: KeyCode.Return));
                table.Game.Pass(0.5);
                break;
            case "the match is blocked, as while a shot is taken back":
                table.Match.blockGameplayInput.Set(table, true);
                var blocked = table.Pull(0.7f);
                // The block is lifted before the release: a pull made under it must not come to
                // life afterwards.
                table.Match.blockGameplayInput.Set(table, false);
                table.Release(blocked);
                break;
            case "the cue ball comes into his hand meanwhile":
                var dropped = table.Pull(0.7f);
                Boosters.Instance.reposition.Execute();
                table.Release(dropped);
                break;
        }

        // A shot may start a little after the release, so time passes before the check. The bar
        // must be back at rest and the drag flag down, or the next turn would begin half-drawn.
        table.Game.Pass(0.3);
        Assert.Equal((false, 0, false), (table.HasShot, table.PowerBar.Force, table.Controls.isDraggingCueFrame.Value));
    }

    /// <summary>He may have had to buy it: that takes a moment.</summary>
    [Fact]
    public void AnUndoTakesTheBarOutOfThePlayersHand()
    {
        table.Release(table.Pull(0.3f));
        table.WaitForTurn();
        // The bar is held at 0.7 in the second turn when the shot of the first is taken back.
        var pointer = table.Pull(0.7f);
        GameplayService.Instance.RedoTurnSystem!.Redo();
        table.Game.Pass(0.2);
        table.Release(pointer);
        table.WaitForTurn();
        table.Game.Pass(1);

        // Letting go afterwards may neither shoot nor add to the history, and both ball and cue
        // must stand where the match began.
        Assert.Equal((false, 1, 0), (table.HasShot, MatchHistory.Instance.HistorySize, table.PowerBar.Force));
        Assert.Equal((new(-40, -30), new(-40, -30)), (TableVariables.Instance.cueBall.Value!.Position, table.Cue.Transform.Position.AsVector2()));
    }

    [Fact]
    public void APullThatBeganDuringAShotIsNoneInTheNextTurn()
    {
        var knob = Player.CentreOf(table.PowerBar.cueVisuals.Node);
        table.Press(knob);
        table.Cue.SetSwingForceMultiplier(0.1f);
        // The shot comes from the cue itself while the pointer merely holds the knob, so the
        // button is down across the change of turn.
        Assert.True(table.Cue.Swing(false));
        table.MoveTo(knob - new Vector2(0, 50));
        table.WaitForTurn();
        table.MoveTo(knob - new Vector2(0, 150));
        table.Release(knob - new Vector2(0, 150));
        Assert.False(table.HasShot);
    }

    [Fact]
    public void ATapThatComesBeforeTheBarAimsNowhereAndAPullGoesOnWithIt()
    {
        table.Options.SetTapToAimEnabled(true);
        // Both points are read while the bar is at rest; later it is on the move and they could
        // not be measured.
        var (knob, full) = (Player.CentreOf(table.PowerBar.cueVisuals.Node), Player.CentreOf(table.PowerBar.lowestCuePosition.Node));
        table.Release(table.Pull(0.3f));
        table.Game.StepUntil(() => TurnVariables.Instance.turnPrepared.Value && !table.HasShot, 60);
        // The turn is prepared but the bar cannot be hit yet. With tap-to-aim on, a tap at this
        // moment might fall through to the table.
        Assert.False(table.PowerBar.collider.IsHitTarget);
        var angle = CueVariables.Instance.currentCueAngle.Value;

        table.Press(knob);
        table.Release(knob);
        table.Press(knob);
        table.MoveTo(Vector2.Lerp(knob, full, 0.2f));
        // The pull gives no force until the bar is ready, but it is not lost: afterwards it is
        // measured from the knob, so half-way to the lowest point gives 0.5.
        Assert.Equal(0, table.PowerBar.Force);
        table.WaitForTurn();
        table.MoveTo(Vector2.Lerp(knob, full, 0.5f));
        Assert.Equal((angle, 0.5f), (CueVariables.Instance.currentCueAngle.Value, MathF.Round(table.PowerBar.Force, 2)));
        table.Release(Vector2.Lerp(knob, full, 0.5f));
        Assert.True(table.HasShot);
    }

    [Fact]
    public void APullThatBeganWhileBallsRolledIsNoneInTheNextTurn()
    {
        var (knob, full) = (Player.CentreOf(table.PowerBar.cueVisuals.Node), Player.CentreOf(table.PowerBar.lowestCuePosition.Node));
        table.Release(table.Pull(0.3f));
        table.Game.Pass(1);
        Assert.True(table.HasShot);
        // Pressed while the shot still runs, unlike the pull above, which begins once the next
        // turn is prepared; this one is dropped for good.
        table.Press(knob);
        table.WaitForTurn();
        table.MoveTo(full);
        table.Release(full);
        Assert.False(table.HasShot);
    }

    /// <summary>Also turned and mirrored, the bar is drawn back from its top, and leaves the screen altogether.</summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    [InlineData(1, 1)]
    public void TheBarWorksAtEveryEdge(int location, int orientation)
    {
        table.Options.SetPowerBarLocation(location);
        table.Options.SetPowerBarOrientation(orientation);
        table.WaitForTurn();
        var (knob, full) = (Player.CentreOf(table.PowerBar.cueVisuals.Node), Player.CentreOf(table.PowerBar.lowestCuePosition.Node));
        // Orientation 1 draws straight down. Orientation 0 draws sideways towards the bar's own
        // edge, left for location 0 and right for 1.
        Assert.Equal(orientation == 1 ? new Vector2(0, -1) : new(location == 0 ? -1 : 1, 0), Vector2.Normalize(full - knob), (a, b) => Vector2.Distance(a, b) < 0.001f);
        Assert.Equal(location == 0, knob.X < 800);

        table.Release(table.Pull(0.2f));
        Assert.True(table.HasShot);
        table.Game.Pass(0.75);
        Span<Vector3> corners = stackalloc Vector3[4];
        table.PowerBar.Node.Rect.GetWorldCorners(corners);
        foreach (var corner in corners)
        {
            // The screen is 1600 wide. A corner passes when it lies beyond the left, right or
            // lower edge, with 0.1 pixel for rounding.
            Assert.True(corner.X <= 0.1f || corner.X >= 1599.9f || corner.Y <= 0.1f, $"{corner} can still be seen.");
        }
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, false)]
    [InlineData(0, true)]
    [InlineData(1, true)]
    public void NotesLieBesideABarOrSliderBelowTheTable(int location, bool isNew)
    {
        table.UseNewControls(isNew);
        table.Options.SetPowerBarLocation(location);
        table.Options.SetPowerBarOrientation(0);
        table.WaitForTurn();
        FootnoteNotification.Show("A turn is lost when the cue ball falls into a pocket, whatever else has fallen before it");
        table.Game.Pass(1);
        var note = Player.AreaOf(Application.Scenes.FindNode("Note")!);
        // The note must stay at the bottom of the screen, so it has to make way sideways and not
        // by rising above the bar.
        Assert.InRange(note.Y, 0, 10);
        Assert.False(note.Overlaps(Player.AreaOf(isNew ? table.Slider.Node : table.PowerBar.Node)));
    }

    private static Popup OpenMenu()
    {
        StateIdentifier.InGameMenuState.Enter();
        return Popup.GetInstance<Popup>(StateIdentifier.InGameMenuState)!;
    }

    private void DragTo(Vector2 pixel)
    {
        // The knob is looked up anew, so a second drag starts from wherever the first one left it.
        table.Press(Player.CentreOf(table.PowerBar.cueVisuals.Node));
        table.MoveTo(pixel);
        table.Release(pixel);
    }
}
