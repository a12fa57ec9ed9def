/*
 * Lets trials play 400 rounds on every table in the content and expects no ball lost or rolling
 * without end. A table with its cushion reversed then proves that a trial does count lost balls.
 */
using Rackmoor;

namespace Tests.Game.Match;

public sealed class TableTrialTests
{
    [Fact]
    public void EveryTableOfTheGameKeepsItsBalls()
    {
        using var game = new HeadlessGame();
        var tables = Application.Content.List("tables").Select(Path.GetFileNameWithoutExtension).ToArray();
        Assert.Contains("standard", tables);

        Assert.All(tables, name =>
        {
            var trial = new TableTrial(TableDesign.Load(name!).Cut(), 1);
            trial.Play(400);

            Assert.Equal((0, 0), (trial.Lost, trial.Endless));
            Assert.InRange(trial.SlowestCapture, 0.01f, 1.9f);
            Assert.InRange(trial.MostCollisions, 1, 100);
        });
    }

    [Fact]
    public void ATrialNoticesBallsThatLeaveTheTable()
    {
        var outline = StandardTable.Design.Cushions[0].Points;
        // Same points in opposite order: the cushion no longer holds the balls.
        var trial = new TableTrial(new([new([.. outline.Reverse()])], []), 1);

        trial.Play(20);

        Assert.InRange(trial.Lost, 5, 300);
    }
}
