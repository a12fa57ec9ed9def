using Rackmoor;

namespace Tests.Game.Tutorial;

public sealed class TimedStepTests
{
    [Fact]
    public void ATimedStepEndsByItselfEachTimeItIsShown()
    {
        using var game = new HeadlessGame();
        var step = new CountedStep();
        var node = game.Show(new("Step") { step, new FTUETimedStep { duration = 1 } });
        game.Pass(0.9);
        node.IsActive = false;
        game.Pass(1);
        node.IsActive = true;
        game.Pass(0.9);
        Assert.Equal(0, step.Ends);

        game.Pass(0.2);
        Assert.Equal(1, step.Ends);
    }

    private sealed class CountedStep : FTUEPopupStep
    {
        public int Ends { get; private set; }

        public override void NextStep() => Ends++;
    }
}
