using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Match;

/// <summary>A level that a test plays on the real table, without a window and without a display of turns.</summary>
internal sealed class PlayedLevel : IDisposable
{
    /// <summary>Two pockets of the standard table.</summary>
    public static readonly Vector2 TopRight = new(124, 60.5f);
    public static readonly Vector2 BottomRight = new(124, -60.5f);

    private readonly HeadlessGame game = new();
    private readonly LevelSettings settings;

    /// <param name="settings">Needs a layout of its own.</param>
    public PlayedLevel(LevelSettings settings)
    {
        this.settings = settings;
        game.Open([.. new BuiltInAssets().bootstrapSettings.Services]);
        TestWallet.Fill();
        FTUETrackers.CompleteAll();
        TurnVariables.Instance.turnsLeftAnimation.OnValueSet += FlyTurns;
        States = [];
        GameplayService.Instance.OnCurrentMatchStateChanged += States.Add;
        try
        {
            Enter();
        }
        catch
        {
            // Its errors say why.
            game.Dispose();
            throw;
        }
    }

    public HeadlessGame Game => game;

    /// <summary>Stands in for the display that lets turns fly after a win. Off: the test has that display itself.</summary>
    public bool FliesTurns { get; set; } = true;

    public MatchVariables Variables => MatchVariables.Instance;

    public Rackmoor.Match Match => GameplayService.Instance.CurrentMatch!;

    public PlayerData Player => PlayerDataService.Instance.PlayerData;

    public Ball CueBall => TableVariables.Instance.cueBall.Value!;

    public MatchState State => GameplayService.Instance.CurrentMatchState;

    /// <summary>What the note at the lower edge says.</summary>
    public string? Note => Application.Scenes.FindAll<FootnoteNotification>().SingleOrDefault()?.Node.GetComponentInChildren<Label>()?.Text;

    /// <summary>Every change of the match's state, in order.</summary>
    public List<MatchState> States { get; }

    /// <summary>A level on the standard table.</summary>
    /// <param name="turns">0 for no limit.</param>
    public static LevelSettings Level(Vector2 cueBall, int turns, LevelBall[] balls, RulesetIndexer? rules = null) => new()
    {
        name = "Level",
        TurnConstraints = turns,
        RulesetIndexer = rules ?? new(),
        ScoreProgression = [100, 1000, 10000],
        Layout = new() { Table = "standard", CueBall = cueBall, Balls = balls },
    };

    public Ball Ball(int number) => TableVariables.Instance.currentBalls.Values.Single(ball => ball.Number == number);

    /// <summary>Leaves the match and plays the level from the start.</summary>
    public void Replay()
    {
        Leave();
        Enter();
    }

    public void Leave()
    {
        Match.Node.Destroy();
        game.Step();
    }

    /// <summary>Strikes the cue ball towards a place and waits until the next turn can be played, or the match is over.</summary>
    public void Shoot(Vector2 at, float force, Vector2 spin = default)
    {
        Strike(at, force, spin);
        WaitForTurn();
    }

    public void Strike(Vector2 at, float force, Vector2 spin = default)
    {
        Assert.True(Match.IsReadyToPlay && !TurnVariables.Instance.ongoingShot.Value, "There is no turn to play.");
        Match.OnBeforeTakeShot();
        Match.TakeShot(at - CueBall.Position, spin, force);
    }

    /// <summary>Places the cue ball straight behind the ball and pots it. Backspin keeps the cue ball out of the pocket.</summary>
    public void Pot(Ball ball, Vector2 pocket)
    {
        var direction = Vector2.Normalize(pocket - ball.Position);
        Match.CurrentTable.RespotBall(CueBall, ball.Position - direction * 25, RespotRule.AcceptCollision);
        Shoot(ball.Position, 0.4f, new(0, -1));
    }

    public void WaitForTurn() => game.StepUntil(() => !Match.CurrentTable.Animating && (Match.IsReadyToPlay || State != MatchState.Ongoing), 60);

    public void Dispose() => game.Dispose();

    private void Enter()
    {
        // It is the one on which the player stands.
        settings.LevelNumber = Player.Profile.CurrentLevelNumberIndex;
        LevelVariables.Instance.currentLevel.Value = settings;
        MatchTemplate.Compose().Enter();
        game.StepUntil(() => Match.IsReadyToPlay);
    }

    private void FlyTurns(TurnsLeftAnimationData? turns)
    {
        if (!FliesTurns)
        {
            return;
        }

        for (var i = 0; i < turns!.TurnsLeft; i++)
        {
            ScoringSystem.Instance.OnMatchEndSingleTurnScore();
        }

        turns.OnFinished();
    }
}
