using Rackmoor;

namespace Tests;

public sealed class FirstLevelTests
{
    /// <summary>The first shot of a new player has to succeed, if he aims roughly at the ball and doesn't hit too softly.</summary>
    [Fact]
    public void TheFirstShotForgivesMuch()
    {
        using var game = new HeadlessGame();
        var level = Application.Content.ReadJson<LevelLayout>("levels/Level_01 Layout.json");
        var table = TableDesign.Load(level.Table).Cut();
        for (var angle = 155; angle <= 170; angle++)
        {
            for (var force = 10; force <= 20; force++)
            {
                var shot = StandardTable.Place(table, level.CueBall, level.Balls[0].At);
                shot.Shoot(force / 20f, angle / 10f);
                shot.PlayOut();
                Assert.True(shot.Balls[1].Phase != BallPhase.InPlay, $"The ball stayed out at {angle / 10f} degrees and a force of {force / 20f}.");
            }
        }
    }
}
