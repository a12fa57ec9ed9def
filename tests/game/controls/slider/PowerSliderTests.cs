/*
 * Checks the power slider of the new controls: the force it shows, the shot it gives, and the
 * input it must ignore. The constructor switches to the new controls, records the shot and cancel
 * events in heard and waits until the slider can be used. Pull then presses the cue holder and
 * drags it without letting go, so that a test can inspect the slider, disturb it or drag on before
 * it releases. Several tests work across a change of turn, when the slider leaves the screen and
 * comes back.
 */
using System.Numerics;
using Korvelin.Rackmoor.InGame;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

public sealed class PowerSliderTests : IDisposable
{
    private readonly PlayedTable table = new(new(-40, -30), new LevelBall { Number = 1, At = new(40, 40) });
    private readonly List<string> heard = [];

    private static TableVariables Table => TableVariables.Instance;

    public PowerSliderTests()
    {
        table.UseNewControls();
        table.Controls.shotUsingPowerBar.OnTriggered += () => heard.Add("shot");
        table.Controls.cancelShotUsingPowerBar.OnTriggered += () => heard.Add("cancelled");
        table.WaitForTurn();
    }

    public void Dispose() => table.Dispose();

    /// <summary>
    /// The least pull that shoots lies between 0.08 and 0.12. Less than that, or a push the wrong
    /// way, cancels.
    /// </summary>
    [Theory]
    [InlineData(0.12f, true)]
    [InlineData(0.5f, true)]
    [InlineData(1.3f, true)]
    [InlineData(0.08f, false)]
    [InlineData(-0.2f, false)]
    public void LettingGoStrikesAsHardAsTheCueWasPulledUnlessItIsTooLittle(float pull, bool shoots)
    {
        var pointer = Pull(pull);
        var force = Math.Clamp(pull, 0, 1);
        Assert.Equal(force, table.Slider.CurrentForce, 0.005f);
        // The cross is shown just when letting go would not shoot.
        Assert.Equal(!shoots, Application.Scenes.FindNode("Cross") is not null);
        table.Release(pointer);
        // A release raises one event, either shot or cancelled.
        Assert.Equal((shoots, shoots ? "shot" : "cancelled"), (table.HasShot, Assert.Single(heard)));
        Assert.False(table.Controls.isDraggingCueFrame.Value);
        if (shoots)
        {
            var power = CueVariables.Instance.currentCueData.Value!.CalculatedPower;
            // The ball does not move at the release itself, so the test waits up to a second for
            // the strike.
            table.Game.StepUntil(() => Table.cueBall.Value!.Velocity != Vector2.Zero, 1);
            // Same curve as for the classic bar: a force of 0.5 gives about 0.29 of the power.
            Assert.Equal(power * (1 - MathF.Sqrt(1 - force)), Table.cueBall.Value!.Velocity.Length(), power * 0.03f);
            table.WaitForTurn();
        }

        // Whether it shot or not, the holder must be back at its starting place.
        Assert.Equal((0, table.Slider.defaultCueHolderPosition), (table.Slider.CurrentForce, table.Slider.cueHolderRectTransform.LocalPosition));
    }

    /// <summary>A press low on the track would mean a hard shot, but a click that trembles is no pull.</summary>
    [Fact]
    public void ItShowsTheShotThatLettingGoWouldGive()
    {
        var middle = Player.CentreOf(table.Slider.Node);
        table.Press(middle);
        // Tiny or upward moves from the middle must leave the holder at rest, and without a real
        // pull there is no cross either.
        foreach (var way in new[] { 0, 5, 20 })
        {
            table.MoveTo(middle + new Vector2(0, way));
            Assert.Equal((0, table.Slider.defaultCueHolderPosition, false), (table.Slider.CurrentForce, table.Slider.cueHolderRectTransform.LocalPosition, Application.Scenes.FindNode("Cross") is not null));
        }

        table.Release(middle + new Vector2(0, 20));
        Assert.False(table.HasShot);

        table.Press(middle);
        table.MoveTo(middle - new Vector2(0, 40));
        // After only 40 pixels the force is already over a half: the place on the track counts,
        // not the way covered.
        Assert.InRange(table.Slider.CurrentForce, 0.5f, 0.7f);
        table.Release(middle - new Vector2(0, 40));
        Assert.True(table.HasShot);
    }

    [Theory]
    [InlineData("a double click in the middle of the track")]
    [InlineData("the right button")]
    [InlineData("a menu opens meanwhile")]
    [InlineData("the game never sees the release")]
    [InlineData("the controls change meanwhile")]
    public void NothingElseShoots(string stray)
    {
        var middle = Player.CentreOf(table.Slider.Node);
        // Kept to show at the end that the cue on the table has gone back as well.
        var cueAtRest = table.Cue.spriteRenderer.Transform.LocalPosition;
        switch (stray)
        {
            case "a double click in the middle of the track":
                table.Press(middle);
                table.Release(middle);
                table.Press(middle);
                table.Release(middle);
                break;
            case "the right button":
                table.Release(Pull(0.7f, InputEvent.RightButton), InputEvent.RightButton);
                break;
            case "a menu opens meanwhile":
                var pulled = Pull(0.7f);
                StateIdentifier.InGameMenuState.Enter();
                table.Game.Pass(0.5);
                table.Release(pulled);
                break;
            case "the game never sees the release":
                var pointer = Pull(0.7f);
                Application.Input.DropPending();
                table.Release(pointer);
                break;
            case "the controls change meanwhile":
                var held = Pull(0.7f);
                // The slider goes away under the held pointer. The new controls return after the
                // release, as the checks below read the slider.
                table.UseNewControls(false);
                table.Release(held);
                table.UseNewControls();
                break;
        }

        table.Game.Pass(0.5);
        Assert.Equal((false, 0, false), (table.HasShot, table.Slider.CurrentForce, table.Controls.isDraggingCueFrame.Value));
        // A cancel may be heard in these cases, but no shot.
        Assert.DoesNotContain("shot", heard);
        Assert.Equal(cueAtRest, table.Cue.spriteRenderer.Transform.LocalPosition);
    }

    [Fact]
    public void WhileBallsRollItIsAwayAndDeaf()
    {
        table.Release(Pull(0.5f));
        table.Game.Pass(0.1);
        // Read while the slider is on its way out, so the press meets a holder that is leaving.
        var rest = Player.CentreOf(table.Slider.cueHolderRectTransform.Node);
        table.Press(rest);
        table.Game.Pass(0.5);
        // Left of the screen's edge by more than 40 pixels.
        Assert.True(Player.CentreOf(table.Slider.Node).X < -40);
        table.WaitForTurn();
        // The button has been down since the last turn; dragging it now must not count.
        table.MoveTo(rest - new Vector2(0, 150));
        table.Release(rest - new Vector2(0, 200));
        Assert.Equal((false, 0), (table.HasShot, table.Slider.CurrentForce));
    }

    [Fact]
    public void APullThatBeginsWhileItComesGoesOnWithIt()
    {
        table.Release(Pull(0.3f));
        // The shot begins a little after the release. Without this wait, the next one could be met
        // before the shot has even started.
        table.Game.StepUntil(() => table.HasShot, 1);
        table.Game.StepUntil(() => TurnVariables.Instance.turnPrepared.Value && !table.HasShot, 60);
        table.Game.Pass(0.2);
        Assert.True(table.Slider.IsAnimating);
        var pointer = Pull(0.1f);
        // While the slider moves in, the pull is held but gives no force.
        Assert.Equal(0, table.Slider.CurrentForce);
        table.WaitForTurn();
        // Once the turn is ready, 100 more pixels down must take up the same pull without a new
        // press.
        pointer -= new Vector2(0, 100);
        table.MoveTo(pointer);
        Assert.InRange(table.Slider.CurrentForce, 0.3f, 0.7f);
        table.Release(pointer);
        Assert.True(table.HasShot);
    }

    [Theory]
    [InlineData("Power slider")]
    [InlineData("Aim wheel")]
    public void APressThatJustMissesAControlSpoilsNoAim(string name)
    {
        var (control, angle) = (Application.Scenes.FindNode(name)!, table.Cue.CurrentCueAngle);
        // Eight units outside the control's edge, on the side that faces the middle of the screen,
        // where a press would otherwise aim.
        var beside = Player.CentreOf(control) + new Vector2((control.Rect.Rect.Width / 2 + 8) * (Player.CentreOf(control).X < 800 ? 1 : -1), 0);
        table.Press(beside);
        table.MoveTo(beside + new Vector2(30, 0));
        table.MoveTo(beside + new Vector2(60, 0));
        table.Game.Pass(0.3);
        // Neither press may turn the cue. The one beside the slider even takes hold of it, the one
        // beside the wheel does not.
        Assert.Equal((angle, name == "Power slider"), (table.Cue.CurrentCueAngle, table.Controls.isDraggingCueFrame.Value));
        table.Release(beside);
    }

    [Fact]
    public void ALessonRaisesOneWeakShot()
    {
        table.Slider.OverrideShotForceMinimum(0.4f);
        // The raised minimum serves a single shot: a pull of 0.2 first strikes like 0.4, then like
        // 0.2 again.
        Assert.Equal([0.4f, 0.2f], [Shoot(0.2f), Shoot(0.2f)], (a, b) => MathF.Abs(a - b) < 0.01f);

        float Shoot(float pull)
        {
            table.Release(Pull(pull));
            table.Game.StepUntil(() => Table.cueBall.Value!.Velocity != Vector2.Zero, 1);
            var share = Table.cueBall.Value!.Velocity.Length() / CueVariables.Instance.currentCueData.Value!.CalculatedPower;
            table.WaitForTurn();
            // Turns the speed back into the force by undoing 1 - √(1 - force): a force of 0.4
            // gives a share of about 0.225, and 1 - 0.775² is 0.4 again.
            return 1 - (1 - share) * (1 - share);
        }
    }

    [Fact]
    public void ArrowsRunAndTheGlowBurnsOnlyWhenLettingGoWouldShoot()
    {
        var arrows = table.Slider.Node.GetComponentInChildren<CuePowerArrowsController>()!;
        var glow = table.Slider.Node.GetComponentInChildren<CuePowerGlowController>()!;
        Assert.Equal(table.Cue.spriteRenderer.Sprite, table.Slider.cueImage.Sprite);
        // Too weak to shoot, so arrows and glow must stay dark.
        var pointer = Pull(0.05f);
        table.Game.Pass(0.5);
        Assert.Equal((0, 0), (arrows.canvasGroup.Alpha, glow.canvasGroup.Alpha));

        table.MoveTo(pointer - new Vector2(0, 200));
        table.Game.Pass(0.5);
        Assert.Equal((arrows.activeAlpha, 1), (arrows.canvasGroup.Alpha, glow.canvasGroup.Alpha));
        // The gradient sets the colour alone; the alpha is taken from the image, since it is not
        // what is checked here.
        Assert.Equal(glow.gradient.Evaluate(table.Slider.CurrentForce).WithAlpha(glow.glowImage.Color.A), glow.glowImage.Color);
        var places = new HashSet<float>();
        for (var i = 0; i < 60; i++)
        {
            table.Game.Step();
            places.Add(arrows.arrowsParentRectTransform.AnchoredPosition.Y);
        }

        // Sixty frames must show more than eight different heights, and none outside the loop,
        // whose lower end is loopPosition.
        Assert.True(places.Count > 8, "The arrows stand still.");
        Assert.All(places, y => Assert.InRange(y, arrows.loopPosition, arrows.initialPosition));
        // Back to the weak pull, so letting go cancels. No time passes after it: both must go dark
        // at once, without fading.
        table.MoveTo(pointer);
        table.Release(pointer);
        Assert.Equal((0, 0), (arrows.canvasGroup.Alpha, glow.canvasGroup.Alpha));
    }

    private Vector2 Pull(float force, int button = InputEvent.LeftButton)
    {
        var slider = table.Slider;
        var rest = Player.CentreOf(slider.cueHolderRectTransform.Node);
        // A force of 1 spans the whole track. More than 1 runs past its end, and a negative one
        // goes the opposite way.
        var end = rest + new Vector2(0, (slider.MaxPosition - slider.MinPosition) * force);
        table.Press(rest, button);
        // A stop half-way makes it a drag in two moves instead of one jump.
        table.MoveTo(Vector2.Lerp(rest, end, 0.5f));
        table.MoveTo(end);
        // The button is still down: the caller must release it, here or further on.
        return end;
    }
}
