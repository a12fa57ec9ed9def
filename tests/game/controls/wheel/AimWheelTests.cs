/*
 * Turns the cue by the aim wheel, the mouse's wheel and a tap on the table, and checks the angle,
 * the wheel's own position and its ticking sound. The constructor switches to the new controls and
 * waits for the turn, so a test starts when the player may aim. Ball 1 lies at angle 0, which is
 * why tests that want the coarse step start at 90. Input is fed through Player and the table, and
 * steps of the game then carry it to the cue.
 */
using System.Numerics;
using Korvelin.Rackmoor.Audio.Events;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

public sealed class AimWheelTests : IDisposable
{
    private readonly PlayedTable table = new(new(-40, 0), new LevelBall { Number = 1, At = new(40, 0) });

    public AimWheelTests()
    {
        table.UseNewControls();
        table.WaitForTurn();
    }

    public void Dispose() => table.Dispose();

    /// <summary>
    /// Away from the ball a pixel turns 0.1 degrees, so 30 give 3; pointing at it, 0.05, so 30 give
    /// 1.5. From 359 that ends at 0.5, and from 1 backwards at 359.5.
    /// </summary>
    [Theory]
    [InlineData(90, 30, 3)]
    [InlineData(359, 30, 1.5f)]
    [InlineData(1, -30, -1.5f)]
    [InlineData(0, 10, 0.5f)]
    public void RollingTurnsTheCueFinerWhileItPointsAtABall(float from, float pixels, float turn)
    {
        table.Cue.SetRotation(from, 0);
        table.Game.Step();
        var wheel = Player.CentreOf(table.Wheel.Node);
        table.Press(wheel);
        table.MoveTo(wheel + new Vector2(0, pixels));
        Assert.True(table.Controls.isMovingCue.Value);
        table.Release(wheel + new Vector2(0, pixels));
        table.Game.Step();

        // The remainder folds the difference into -180 to 180: 0.5 - 359 = -358.5 becomes 1.5.
        Assert.Equal(turn, MathF.IEEERemainder(table.Cue.CurrentCueAngle - from, 360), 0.01f);
        Assert.InRange(table.Cue.CurrentCueAngle, 0, 360);
        Assert.False(table.Controls.isMovingCue.Value);
    }

    [Fact]
    public void TheMousesWheelTurnsItToo()
    {
        table.Cue.SetRotation(90, 0);
        // Two notches turn 0.2 degrees, far finer than a drag.
        Player.Scroll(Player.CentreOf(table.Wheel.Node), 2);
        table.Game.Step(2);
        Assert.Equal(90.2f, table.Cue.CurrentCueAngle, 0.01f);
        // Over the table as well, where the player looks.
        Player.Scroll(Player.PixelOf(new(20, 20)), -2);
        table.Game.Step(2);
        Assert.Equal(90, table.Cue.CurrentCueAngle, 0.01f);
    }

    [Fact]
    public void ItFollowsThePointerAndTurnsTheCueAlikeInAWindowOfAnySize()
    {
        Application.Screen.Resize(3200, 1800);
        table.Cue.SetRotation(90, 0);
        table.Game.Step(2);
        var (wheel, roll) = (Player.CentreOf(table.Wheel.Node), table.Wheel.aimWheelScrollableRectTransform);
        // At zero the roll's centre is the wheel's, so after the drag it must lie exactly 60
        // pixels higher. In this larger window those 60 pixels turn 3 degrees.
        roll.AnchoredPosition = Vector2.Zero;
        table.Press(wheel);
        table.MoveTo(wheel + new Vector2(0, 60));
        table.Game.Step();
        Assert.Equal(wheel.Y + 60, Player.CentreOf(roll.Node).Y, 0.1f);
        Assert.Equal(93, table.Cue.CurrentCueAngle, 0.01f);
        table.Release(wheel + new Vector2(0, 60));

        Player.Scroll(wheel, 2);
        table.Game.Step(2);
        Assert.Equal(93.2f, table.Cue.CurrentCueAngle, 0.01f);
    }

    /// <summary>Also past the right, where the angle begins anew.</summary>
    [Fact]
    public void ItRollsAlongWhenTheCueTurnsOtherwise()
    {
        // From 355 to 5 is 10 degrees forward; a plain difference of -350 would roll it far the
        // other way.
        table.Cue.SetRotation(355, 0);
        table.Game.Step(2);
        var before = table.Wheel.aimWheelScrollableRectTransform.AnchoredPosition.Y;
        table.Cue.SetRotation(5, 0);
        table.Game.Step();
        var rolled = table.Wheel.aimWheelScrollableRectTransform.AnchoredPosition.Y - before;
        Assert.Equal(10 * table.Wheel.WheelMovementSpeed / 60, rolled, 0.01f);
    }

    /// <summary>It would tick by itself when a match opens.</summary>
    [Fact]
    public void ItLiesStillWhenATurnBeginsWithAnotherAim()
    {
        table.Cue.SetRotation(120, 0);
        table.Game.Step();
        table.Cue.SetSwingForceMultiplier(0.1f);
        Assert.True(table.Cue.Swing(false));
        // The shot must be seen first, so that the turn waited for next is the one after it.
        table.Game.StepUntil(() => table.HasShot);
        table.WaitForTurn();
        table.Game.Pass(0.5);
        Assert.Equal(0, table.Wheel.aimWheelScrollableRectTransform.AnchoredPosition.Y);
    }

    [Fact]
    public void ATapBesideABallAimsAtItsMiddle()
    {
        table.Options.SetTapToAimEnabled(true);
        table.Cue.SetRotation(90, 0);
        // Two units beside the ball's middle, 80 from the cue ball: aiming at the tapped point
        // itself would be about 1.4 degrees off.
        var pixel = Player.PixelOf(new(40, 2));
        table.Press(pixel);
        table.Release(pixel);
        table.Game.Pass(0.3);
        Assert.Equal(0, MathF.IEEERemainder(table.Cue.CurrentCueAngle, 360), 0.01f);
        Assert.True(table.Cue.IsPointingAtBall);
    }

    [Fact]
    public void ItTicksWhileItRolls()
    {
        // Waits out any tick still sounding, which would spoil the check that 8 pixels are too few
        // for one.
        table.Game.StepUntil(() => !AudioEvents.AimWheelLowAudioEvent.IsPlaying());
        var wheel = Player.CentreOf(table.Wheel.Node);
        table.Press(wheel);
        table.MoveTo(wheel + new Vector2(0, 8));
        table.Game.Step();
        Assert.False(AudioEvents.AimWheelLowAudioEvent.IsPlaying());
        table.MoveTo(wheel + new Vector2(0, 38));
        table.Game.Step();
        Assert.True(AudioEvents.AimWheelLowAudioEvent.IsPlaying());
    }
}
