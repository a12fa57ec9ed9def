/*
 * Plays level 1 from its opening to the win popup with the game's own services, and fakes nothing
 * but the aim. Build follows the match state from PrepareWin to Won and then waits until the
 * popup's label shows the full score.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>The first level, won with one real shot: pot, turns that fly, stars.</summary>
public sealed class PotAndWinScene : TestScene
{
    protected override void Build()
    {
        LoadGame();
        Do("open the first level", () => WholeLevel.Open(1));
        Until("the first turn begins", () => TurnVariables.Instance.turnPrepared.Value);
        Do("pot the ball", () => Shoot(16.2f));
        Until("the goal is reached", () => GameplayService.Instance.CurrentMatchState == MatchState.PrepareWin);
        Until("the turns have scored", () => GameplayService.Instance.CurrentMatchState == MatchState.Won);
        Until("the win popup counts the score", () => StateIdentifier.WinState.StateSceneNode?.GetComponent<WinPopup>() is { } popup
            && popup.scoreLabel.Text == Counter.Write(ScoreVariables.Instance.currentScore.Value));
        Check("the level gave stars", () => GameplayService.Instance.CurrentMatch!.StarsAchieved > 0);
    }

    /// <summary>
    /// Turns the angle into a direction of length 1: 16.2 degrees give about (0.96, 0.28).
    /// OnBeforeTakeShot has to come first, as the match is told of the shot before it is taken.
    /// </summary>
    private static void Shoot(float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        var match = GameplayService.Instance.CurrentMatch!;
        match.OnBeforeTakeShot();
        match.TakeShot(new Vector2(cos, sin), Vector2.Zero, 0.8f);
    }
}
