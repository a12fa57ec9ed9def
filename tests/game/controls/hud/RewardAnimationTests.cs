/*
 * Checks two animations of the display: a number that scrolls to its goal within a given count of
 * frames, and a flight that reports its arrival even when it is interrupted.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Controls.Hud;

public sealed class RewardAnimationTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, 1000, 60)]
    [InlineData(12, 9, 3)]
    public void ANumberScrollsToItsGoalAndNoFurther(int from, int to, int frames)
    {
        var label = new Label();
        var number = new ScrollingNumberAnimation { textComponent = label };
        game.Show(new SceneNode("Number", Place.Centre(100, 40)) { label, number });
        number.Initialize(from);
        number.TriggerScrollNumberAnimation(to);
        var shown = new List<string> { label.Text };
        // Five frames more than needed, so running past the goal would show.
        for (var i = 0; i < frames + 5; i++)
        {
            game.Step();
            shown.Add(label.Text);
        }

        Assert.Equal(Counter.Write(to), shown[^1]);
        // For 60 frames this wants 54 to 60 different texts: the number must move in nearly every
        // frame, not jump.
        Assert.InRange(shown.Distinct().Count(), frames * 0.9, frames);
    }

    [Fact]
    public void AFlightThatIsCutShortStillArrives()
    {
        var arrivals = 0;
        var flight = new BezierToTargetAnimation();
        flight.OnAnimationComplete += () => arrivals++;
        var node = game.Show(new SceneNode("Coin") { flight });
        flight.Animate(new Vector3(100, 50, 7));
        game.Pass(0.5);
        // A new flight ends the one under way, which must report its arrival at once.
        flight.Animate(new Vector3(0, 80, 0));
        Assert.Equal(1, arrivals);

        game.Pass(0.5);
        // Hiding the node ends the second flight, and also puts the node at its target.
        node.IsActive = false;
        Assert.Equal(2, arrivals);
        Assert.Equal(new(0, 80, 0), node.Transform.Position);
    }
}
