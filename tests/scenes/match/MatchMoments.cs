using System.Numerics;
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>Any table on its city's floor.</summary>
public sealed class TableAtLevelScene(int level = 3) : MatchMoment(level);

/// <summary>A level with all that lies around the table, as it is when the player has his first turn.</summary>
public abstract class MatchMoment(int level) : TestScene
{
    protected override void Build()
    {
        LoadGame();
        Do("open the level", () =>
        {
            PlayerDataService.Instance.PlayerData.Profile.SetCurrentLevelNumber(level - 1);
            WholeLevel.Open(level);
        });
        Until("the first turn begins", () => BoosterTable.IsPlayersTurn && CueVariables.Instance.currentCue.Value is { IsPrepared: true });
        Play();
    }

    /// <summary>What comes then.</summary>
    protected virtual void Play()
    {
    }
}

/// <summary>A shot at a marked ball in the middle of a match, with the cue lying towards the controls.</summary>
public sealed class AimedMatchScene() : MatchMoment(40)
{
    /// <summary>From the cue ball on, by number.</summary>
    private static readonly Vector2[] Places =
    [
        new(-62, 2), new(23, 2), new(84, 17), new(92, 45), new(-88, 36), new(-34, 38), new(101, -15), new(58, 50), new(47, 27),
        new(10, 42), new(70, -33), new(36, -25), new(-15, -33), new(106, -46), new(62, -3), new(-84, -36),
    ];

    protected override void Play()
    {
        Do("place the balls", () =>
        {
            foreach (var ball in TableVariables.Instance.currentBalls.Values)
            {
                TableVariables.Instance.currentTable.Value!.RespotBall(ball, Places[ball.Number], RespotRule.AcceptCollision);
            }
        });
        Do("aim", () =>
        {
            CueVariables.Instance.currentCue.Value!.Prepare();
            CueVariables.Instance.currentCue.Value!.LookAt(Places[1] + new Vector2(0, -3.9f));
        });
    }
}

/// <summary>The white ball can be moved.</summary>
public sealed class PlacingMatchScene(int level = 12) : MatchMoment(level)
{
    protected override void Play()
    {
        Do("take the cue ball in hand", BoosterTable.Press<RepositionCueBallButton>);
        Until("it can be moved", () => BoosterVariables.Instance.isMoveCueBallActive.Value);
    }
}

/// <summary>The menu of a match.</summary>
public sealed class PausedMatchScene() : MatchMoment(22)
{
    protected override void Play() => Do("open the menu", () => Player.Tap(KeyCode.Escape));
}

public sealed class WonWithThreeStarsScene() : WonMatchScene(21, 3);

public sealed class WonWithTwoStarsScene() : WonMatchScene(31, 2);

public sealed class WonWithOneStarScene() : WonMatchScene(11, 1);

/// <summary>Its card names the level besides saying that it is hard.</summary>
public sealed class WonHardLevelScene() : WonMatchScene(10, 3);

/// <summary>A won match, with its table behind the card.</summary>
public abstract class WonMatchScene(int level, int stars) : MatchMoment(level)
{
    protected override void Play() => Do("win", () =>
    {
        CueVariables.Instance.currentCue.Value!.Fade(true);
        var table = TableVariables.Instance;
        table.pottedTargetBalls.SetValues([.. table.currentTargetBalls.Values]);
        Array.ForEach(table.currentTargetBalls.Values, ball => ball.Node.IsActive = false);
        LevelService.Instance.LastLevelPlayedResult.Stars = stars;
        ScoreVariables.Instance.currentScore.Value = LevelVariables.Instance.currentLevel.Value!.ScoreProgression[stars - 1] + 350;
        StateIdentifier.WinState.Enter();
    });
}
