/*
 * Plays the spin picker headlessly, with clicks, drags and keys on a laid-out table. xUnit builds
 * a new instance, and so a new table, for each case. Open clicks the button at the edge and waits
 * until the picker takes input; after that, presses are placed by Centre and FullSpin, which are
 * measured from the live nodes and so follow the layout. Results are read from the controls'
 * cueSpin, from the picker's HandleInput and from the cue.
 */
using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

public sealed class SpinTests : IDisposable
{
    private readonly PlayedTable table = new(new(-40, -30), new LevelBall { Number = 1, At = new(40, 40) });

    private CueSpinFrame Picker => Application.Scenes.FindNode("Picker")!.GetComponent<CueSpinFrame>()!;

    private Vector2 Centre => Player.CentreOf(Picker.center.Node);

    /// <summary>
    /// One full unit of spin in pixels, pointing right from the centre: three times its negative
    /// gives a spin of (-1, 0).
    /// </summary>
    private Vector2 FullSpin => Player.CentreOf(Picker.furthestRedCirclePosition.Node) - Centre;

    public void Dispose() => table.Dispose();

    [Fact]
    public void TheMarkOnTheLargeBallIsTheSpinOfTheShot()
    {
        // The left button stays down from the first press to the last release, so the right
        // button's click must not end the drag. At three times the ring's radius the spin is held
        // to length 1.
        Open();
        table.Press(Centre + new Vector2(0, FullSpin.X / 2));
        Assert.Equal(new(0, 0.5f), table.Controls.cueSpin.Value, IsNear);
        Assert.Equal(Centre + new Vector2(0, FullSpin.X / 2), Player.CentreOf(Picker.center.Node.FindChild("Mark")!), IsNear);

        // Beyond the ring, and with another button in between.
        table.Press(Centre, InputEvent.RightButton);
        table.Release(Centre, InputEvent.RightButton);
        table.MoveTo(Centre - 3 * FullSpin);
        Assert.Equal(new(-1, 0), table.Controls.cueSpin.Value, IsNear);
        table.Release(Centre - 3 * FullSpin);
        Assert.False(Picker.HandleInput);

        var spinBefore = TableVariables.Instance.cueBall.Value!.Spin;
        table.Cue.SetSwingForceMultiplier(0.5f);
        table.Cue.Swing(false);
        Assert.NotEqual(spinBefore.Z, TableVariables.Instance.cueBall.Value.Spin.Z);
    }

    /// <summary>
    /// The longer component names the tip: at (0.4, -0.5) the vertical one wins, so it is back
    /// spin. Close to the middle there is no tip.
    /// </summary>
    [Theory]
    [InlineData(0.1f, 0.9f, "forward_spin_tip")]
    [InlineData(0.4f, -0.5f, "back_spin_tip")]
    [InlineData(-0.8f, 0.5f, "left_spin_tip")]
    [InlineData(0.8f, 0, "right_spin_tip")]
    [InlineData(0.05f, 0.05f, null)]
    public void TheOpenBallSaysWhatItsMarkDoes(float x, float y, string? words)
    {
        Open();
        table.Controls.cueSpin.Value = new(x, y);
        Assert.Equal(words, Picker.Node.GetComponentInChildren<Label>()?.Text);
    }

    [Fact]
    public void TheBallAtTheEdgeInvitesUntilThePlayerHasOpenedItOrSeenEnough()
    {
        Assert.Equal(0, BeginMatch());
        LevelVariables.Instance.currentLevel.Value!.LevelNumber = 2;
        Assert.Equal(1, BeginMatch());
        Assert.Equal(1, BeginMatch());
        Open();
        table.Controls.isChoosingSpin.Value = false;
        Assert.Equal(0, BeginMatch());

        // Clearing the preferences brings the invitation back. Of six matches only the first and
        // last are checked, so it must stop by the sixth, but the exact limit is left open.
        Application.Preferences.DeleteAll();
        var invitations = Enumerable.Range(0, 6).Select(_ => BeginMatch()).ToArray();
        Assert.Equal((1, 0), (invitations[0], invitations[^1]));

        float BeginMatch()
        {
            var invitation = SpinInvitation.Create(Place.Centre(100, 100)).Enter();
            table.Game.Pass(2);
            return invitation.GetComponent<CanvasGroup>()!.Alpha;
        }
    }

    [Fact]
    public void APressBesideItOnlyClosesIt()
    {
        Open();
        var aim = table.Cue.CurrentCueAngle;
        // The press decides: begun outside the ring, the drag to the centre neither sets a spin
        // nor turns the cue.
        table.Press(Centre + 2 * FullSpin);
        table.MoveTo(Centre);
        table.Release(Centre);
        Assert.Equal((Vector2.Zero, false, aim), (table.Controls.cueSpin.Value, Picker.HandleInput, table.Cue.CurrentCueAngle));
    }

    [Fact]
    public void EscClosesItBeforeItOpensTheMenu()
    {
        new SceneNode("Display") { new InGameHUD() }.Enter();
        Open();
        // The first Esc closes the picker and leaves the menu shut; the second opens the menu.
        foreach (var isMenuOpen in new[] { false, true })
        {
            Player.Tap(KeyCode.Escape);
            table.Game.Pass(0.4);
            Assert.Equal((false, isMenuOpen), (Picker.HandleInput, StateIdentifier.InGameMenuState.IsOpen()));
        }
    }

    [Fact]
    public void ItStaysClosedWhileBallsRoll()
    {
        table.Cue.SetSwingForceMultiplier(0.5f);
        table.Cue.Swing(false);
        // Open would fail here, as it asserts that the picker takes input.
        Player.Click(Picker.button.Node);
        table.Game.Step();
        Assert.False(Picker.HandleInput);
    }

    private static bool IsNear(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.01f;

    private void Open()
    {
        Player.Click(Picker.button.Node);
        table.Game.Pass(0.4);
        Assert.True(Picker.HandleInput);
    }
}
