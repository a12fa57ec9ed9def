using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

/// <summary>Aiming at the real table with the mouse.</summary>
public sealed class AimingTests : IDisposable
{
    private static readonly Vector2 CueBall = new(-40, -30);

    private readonly PlayedTable table = new(CueBall, new() { Number = 1, At = new(40, -30) }, new() { Number = 2, At = new(-40, 40) });

    public void Dispose() => table.Dispose();

    /// <summary>The pointer is 300 pixels away from the cue ball and moves by single pixels.</summary>
    [Fact]
    public void APixelTurnsTheAimFinelyWhileItIsOnABall()
    {
        table.Cue.LookAt(new(40, -31));
        var pointer = Player.PixelOf(CueBall) + new Vector2(0, 300);
        table.Press(pointer);
        table.MoveTo(pointer += new Vector2(8, 0));
        table.Game.Pass(0.3);
        for (var pixel = 0; pixel < 12; pixel++)
        {
            Assert.True(table.Guide is { IsPointingToBall: true, CueToCueBallGuidelineSize: >= 55 });
            var before = table.Cue.CurrentCueAngle;
            table.MoveTo(pointer += new Vector2(1, 0));
            table.Game.Pass(0.3);
            Assert.InRange(MathF.Abs(MathF.IEEERemainder(table.Cue.CurrentCueAngle - before, 360)), 0.03f, 0.06f);
        }
    }

    [Fact]
    public void LettingGoDropsTheLastMoment()
    {
        table.Cue.LookAt(new(0, 60));
        var pointer = Player.PixelOf(CueBall) + new Vector2(300, 0);
        table.Press(pointer);
        for (var i = 0; i < 30; i++)
        {
            table.MoveTo(pointer += new Vector2(0, 4));
        }

        Assert.True(table.Controls.isMovingCue.Value);
        table.Game.Pass(0.3);
        var aim = table.Cue.CurrentCueAngle;
        Assert.InRange(aim, 65, 120);
        table.MoveTo(pointer + new Vector2(0, 200));
        table.Release(pointer + new Vector2(0, 200));
        table.Game.Pass(0.3);
        Assert.Equal((aim, false), (table.Cue.CurrentCueAngle, table.Controls.isMovingCue.Value));
    }

    [Fact]
    public void AClickOnTheDisplayAimsNowhere()
    {
        table.Options.SetTapToAimEnabled(true);
        MatchHud.Compose().Enter();
        table.Game.Step(2);
        table.Cue.LookAt(new(0, 60));
        var aim = table.Cue.CurrentCueAngle;
        foreach (var reading in Application.Scenes.FindNode("Readings")!.Children)
        {
            Player.Click(reading);
            table.Game.Pass(0.2);
            Assert.True(aim == table.Cue.CurrentCueAngle, $"{reading.name} aims.");
        }
    }

    [Fact]
    public void AMenuThatOpensEndsTheAiming()
    {
        table.Cue.LookAt(new(0, 60));
        var pointer = Player.PixelOf(CueBall) + new Vector2(300, 0);
        table.Press(pointer);
        table.MoveTo(pointer + new Vector2(0, 20));
        table.Game.Pass(0.3);
        StateIdentifier.InGameMenuState.Enter();
        table.Game.Pass(0.3);
        var aim = table.Cue.CurrentCueAngle;

        table.MoveTo(pointer + new Vector2(0, 200));
        table.Game.Pass(0.3);
        Assert.Equal((aim, false), (table.Cue.CurrentCueAngle, table.Controls.isMovingCue.Value));
    }

    [Fact]
    public void TheFirstPointerThatDragsAims()
    {
        table.Cue.LookAt(new(0, 60));
        var pointer = Player.PixelOf(CueBall) + new Vector2(300, 0);
        table.Press(pointer);
        table.MoveTo(pointer + new Vector2(0, 20));
        table.Game.Pass(0.3);
        var aim = table.Cue.CurrentCueAngle;

        // The right button now drags too, over the same way as the left one.
        table.Press(pointer + new Vector2(0, 20), InputEvent.RightButton);
        table.MoveTo(pointer + new Vector2(0, 40));
        table.Game.Pass(0.3);
        var turned = table.Cue.CurrentCueAngle - aim;
        table.Release(pointer + new Vector2(0, 40), InputEvent.RightButton);
        table.MoveTo(pointer + new Vector2(0, 60));
        table.Game.Pass(0.3);
        Assert.InRange(turned, 2, 5);
        Assert.InRange(table.Cue.CurrentCueAngle - aim - turned, 2, 5);
    }

    [Theory]
    [InlineData(0, 0.5f)]
    [InlineData(2, 2)]
    [InlineData(3, 1)]
    public void SensitivityScalesTheTurn(int option, float scale)
    {
        table.Options.SetCueSensitivity(option);
        table.Cue.LookAt(new(0, 60));
        var pointer = Player.PixelOf(CueBall) + new Vector2(300, 0);
        table.Press(pointer);
        table.MoveTo(pointer + new Vector2(0, 10));
        table.Game.Pass(0.3);
        var before = table.Cue.CurrentCueAngle;
        table.MoveTo(pointer + new Vector2(0, 14));
        table.Game.Pass(0.3);
        Assert.Equal(4 / 300f * 180 / MathF.PI * scale, table.Cue.CurrentCueAngle - before, 0.1f);
    }

    [Theory]
    [InlineData(true, 0.4, 4, true)]
    [InlineData(true, 0.6, 0, false)]
    [InlineData(true, 0.1, 12, false)]
    [InlineData(false, 0.1, 0, false)]
    public void AShortStillTapAimsWhereItIsSwitchedOn(bool isOn, double seconds, float pixels, bool aims)
    {
        table.Options.SetTapToAimEnabled(isOn);
        table.Cue.LookAt(new(40, -30));
        var pixel = Player.PixelOf(new(-40, 10));
        table.Press(pixel);
        table.MoveTo(pixel + new Vector2(pixels, 0));
        table.Game.Pass(seconds - 0.05);
        var before = table.Cue.CurrentCueAngle;
        table.Release(pixel + new Vector2(pixels, 0));
        Assert.Equal(aims, MathF.Abs(table.Cue.CurrentCueAngle - before) > 45);
        Assert.False(table.HasShot);
    }

    [Fact]
    public void WithTheNewControlsATapJustShortOfABallMeansTheBall()
    {
        table.UseNewControls();
        table.Options.SetTapToAimEnabled(true);
        table.Cue.LookAt(new(40, -30));
        Player.Click(Player.PixelOf(new(-37.5f, 35.8f)));
        table.Game.Step();
        Assert.Equal(90, table.Cue.CurrentCueAngle, 0.01f);
        Assert.InRange(table.Cue.Transform.LocalAngle, 1, 80);
        Assert.Equal(TableVariables.Instance.currentBalls.Values[2].BallColor, Application.Scenes.FindAll<BallTapHighlight>().Single().firstColorRing.Color.WithAlpha(1));
        table.Game.Pass(0.1);
        Assert.Equal(90, table.Cue.Transform.LocalAngle, 0.01f);

        // Where the cue ball would touch it, the tap means that place.
        Player.Click(Player.PixelOf(new(-38.5f, 40 - 1.9f * BallMotions.Radius)));
        table.Game.Pass(0.1);
        Assert.InRange(table.Cue.CurrentCueAngle, 88, 89.2f);

        // On the cue ball itself only the side counts on which it is tapped.
        Player.Click(Player.PixelOf(CueBall - new Vector2(2, 0)));
        table.Game.Pass(0.1);
        Assert.Equal(180, table.Cue.CurrentCueAngle, 0.5f);

        // Beside the table there is nothing to aim at.
        Player.Click(Player.PixelOf(new(-40, 90)));
        table.Game.Pass(0.1);
        Assert.Equal(180, table.Cue.CurrentCueAngle, 0.5f);
    }
}
