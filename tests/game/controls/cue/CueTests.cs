using System.Numerics;
using Korvelin.Rackmoor.InGame;
using Rackmoor;

namespace Tests.Game.Controls;

/// <summary>The cue from turn to turn, and its stroke.</summary>
public sealed class CueTests
{
    private static readonly LevelBall[] Balls = [new() { Number = 1, At = new(40, 40), IsTarget = true }, new() { Number = 2, At = new(60, -45) }];

    private static TurnVariables Turns => TurnVariables.Instance;

    [Theory]
    [InlineData(0.7499f, 0.24)]
    [InlineData(0.75f, 0.15)]
    public void AnAnimatedStrokeMeetsTheBallOnItsWay(float force, double seconds)
    {
        using var table = new PlayedTable(new Vector2(-40, -30), Balls);
        table.Cue.SetSwingForceMultiplier(force);
        Assert.True(table.Cue.Swing(true));
        Assert.False(table.Cue.Swing(true));
        table.Game.Pass(seconds - 0.02);
        Assert.Equal((true, Vector2.Zero), (table.HasShot, TableVariables.Instance.cueBall.Value!.Velocity));
        table.Game.Pass(0.04);
        Assert.NotEqual(Vector2.Zero, TableVariables.Instance.cueBall.Value!.Velocity);
    }

    [Fact]
    public void WithoutForceThereIsNoStroke()
    {
        using var table = new PlayedTable(new Vector2(-40, -30), Balls);
        Assert.False(table.Cue.Swing(false));
        Assert.False(table.HasShot);
    }

    /// <summary>The ball rests before the stroke has ended.</summary>
    [Fact]
    public void AfterTheWeakestShotTheCueStaysForTheNextTurn()
    {
        using var table = new PlayedTable(new Vector2(-40, -30), Balls);
        CueVariables.Instance.currentAimBoost.Value = 50;
        table.Cue.SetSwingForceMultiplier(0.0003f);
        table.Cue.Swing(true);
        table.WaitForTurn();
        table.Game.Pass(1);
        Assert.True(table.Cue.spriteRenderer is { IsActiveAndEnabled: true, Color.A: 1 });
        Assert.Equal(CueVariables.Instance.currentAimBoost.Value > 0, table.Cue.cueBoostAnimation!.IsActive);
    }

    /// <summary>The first turn has the level's aim, later ones the middle of the table, and each starts without spin.</summary>
    [Fact]
    public void EachTurnBeginsWithAnAim()
    {
        using var table = new PlayedTable(new LevelLayout { Table = "standard", CueBall = new(-40, -30), Balls = Balls }, initialCueAngle: 77);
        Assert.Equal(77, table.Cue.CurrentCueAngle, 0.01f);
        table.Controls.cueSpin.Value = new(0.5f, 0);
        Shoot(table);
        Assert.Equal(GetAngle(Vector2.Zero - TableVariables.Instance.cueBall.Value!.Position), table.Cue.CurrentCueAngle, 0.01f);
        Assert.Equal(Vector2.Zero, table.Controls.cueSpin.Value);
        Assert.Equal(TableVariables.Instance.cueBall.Value.Position, table.Cue.Transform.Position.AsVector2());
    }

    [Fact]
    public void ATurnThatIsTakenBackKeepsItsAimButNoLaterAimBoost()
    {
        using var table = new PlayedTable(new Vector2(-40, -30), Balls);
        table.Cue.SetRotation(33, 0);
        Shoot(table);
        CueVariables.Instance.currentAimBoost.Value = 50;
        GameplayService.Instance.RedoTurnSystem!.Redo();
        table.Game.StepUntil(() => !UndoVariables.Instance.isRedoTurnActive.Value);
        table.WaitForTurn();
        Assert.Equal((33, 0), (table.Cue.CurrentCueAngle, CueVariables.Instance.currentAimBoost.Value));
    }

    [Fact]
    public void TheNewControlsBeginNearTheBallToPot()
    {
        using var table = new PlayedTable(new Vector2(-40, -30), Balls);
        table.UseNewControls();
        Shoot(table);
        var ball = GameplayService.Instance.TargetPocket.CachedSelectedBall!;
        var off = MathF.IEEERemainder(table.Cue.CurrentCueAngle - GetAngle(ball.Position - TableVariables.Instance.cueBall.Value!.Position), 360);
        Assert.InRange(MathF.Abs(off), 0.001f, 5);

        // Their guide is the only one.
        Assert.Equal((false, true), (table.Guide.classicGuidelineUI.Node.IsActive, table.Guide.newGuidelineUI!.Node.IsActive));
    }

    [Theory]
    [InlineData(20, 1)]
    [InlineData(1000, 2)]
    public void EarlyLevelsBeginAtTheEasiestBallAndLaterOnesAtAny(int level, int balls)
    {
        using var table = new PlayedTable(new Vector2(-40, -30), Balls);
        LevelVariables.Instance.currentLevel.Value!.LevelNumber = level;
        GameplayService.Instance.DispatchOnMatchPreparedEvent();
        var aims = table.Cue.GetComponent<CueMatchEventsHandler>()!;
        Assert.Equal(balls, Enumerable.Range(0, 30).Select(_ => aims.GetNextAimTarget()).Distinct().Count());
    }

    [Fact]
    public void AnAimBoostLengthensTheGuideForOneShot()
    {
        using var table = new PlayedTable(new Vector2(-40, -30), Balls);
        table.Cue.LookAt(new(40, 36));
        var length = table.Guide.HitBallDirectionGuidelineSize;
        CueVariables.Instance.currentAimBoost.Value = new AimBoostEntityObserver { entityKey = "default" }.Entity.BoostAmount;
        table.Game.Pass(0.4);
        Assert.Equal(0, table.Guide.CueToCueBallGuidelineSize);
        table.Game.Pass(1);
        Assert.InRange(table.Guide.HitBallDirectionGuidelineSize, length * 1.2f, 100);

        Shoot(table);
        Assert.Equal(0, CueVariables.Instance.currentAimBoost.Value);
        table.Cue.LookAt(TableVariables.Instance.currentTargetBalls.Values[0].Position);
        Assert.True(table.Guide.CueToCueBallGuidelineSize > 10);
    }

    /// <summary>Marked balls glow until the shot, where not every ball counts.</summary>
    [Theory]
    [InlineData(RulesDatabase.TargetBallsRuleId.On)]
    [InlineData(RulesDatabase.TargetBallsRuleId.Off)]
    public void BallsThatCountGlowUntilTheShot(RulesDatabase.TargetBallsRuleId targets)
    {
        var layout = new LevelLayout { Table = "standard", CueBall = new(-40, -30), Balls = Balls };
        using var table = new PlayedTable(layout, rules: new() { TargetBallsRule = targets });
        var balls = TableVariables.Instance.currentBalls.Values;
        Assert.Equal([false, targets == RulesDatabase.TargetBallsRuleId.On, false], balls.Select(ball => ball.ballAnimator!.IsInState("Highlight")));
        table.Cue.SetSwingForceMultiplier(0.1f);
        table.Cue.Swing(false);
        table.Game.Step(2);
        Assert.DoesNotContain(balls, ball => ball.ballAnimator!.IsInState("Highlight"));
    }

    [Fact]
    public void CueAndGuideComeBackAfterTheCueBallWasPotted()
    {
        using var table = new PlayedTable(new Vector2(100, 40), Balls);
        table.Cue.LookAt(new(127, 63.5f));
        table.Cue.SetSwingForceMultiplier(0.4f);
        table.Cue.Swing(false);
        table.Game.StepUntil(() => Turns.hasPottedCueBall.Value);
        table.WaitForTurn();
        var circle = ((GuidelineSprites)table.Guide.classicGuidelineUI).aimCircle;
        Assert.True(circle.IsActiveAndEnabled && table.Cue.spriteRenderer.IsActiveAndEnabled);
        Assert.Equal((1, 1), (circle.Color.A, table.Cue.spriteRenderer.Color.A));
    }

    [Fact]
    public void TheyStayAwayOnceTheMatchIsDecided()
    {
        using var table = new PlayedTable(new Vector2(100, 40), Balls);
        table.Cue.LookAt(new(127, 63.5f));
        table.Cue.SetSwingForceMultiplier(0.4f);
        table.Cue.Swing(false);
        table.Game.StepUntil(() => Turns.hasPottedCueBall.Value);
        GameplayService.Instance.SetCurrentMatchState(MatchState.LossOutOfTurns);
        table.Game.StepUntil(() => !Turns.hasPottedCueBall.Value);
        table.Game.Pass(1);
        var circle = ((GuidelineSprites)table.Guide.classicGuidelineUI).aimCircle;
        Assert.False(table.Cue.IsPrepared || circle.IsActiveAndEnabled || table.Cue.spriteRenderer.IsActiveAndEnabled);
    }

    [Fact]
    public void TheyMakeRoomWhileThePlayerPlacesTheCueBall()
    {
        using var table = new PlayedTable(new Vector2(-40, -30), Balls);
        table.Controls.isMovingCueBall.Value = true;
        Assert.False(table.Cue.IsActiveAndEnabled || table.Guide.IsActiveAndEnabled);
        TableVariables.Instance.currentTable.Value!.RespotBall(TableVariables.Instance.cueBall.Value!, new(-20, 10), RespotRule.FindBestFit);
        table.Controls.isMovingCueBall.Value = false;
        Assert.True(table.Cue.IsActiveAndEnabled && table.Guide.IsActiveAndEnabled);
        Assert.Equal(new(-20, 10), table.Cue.Transform.Position.AsVector2());
        Assert.Equal(new(-20, 10), table.Guide.Data.CueStartPosition);
    }

    private static void Shoot(PlayedTable table)
    {
        table.Cue.SetSwingForceMultiplier(0.1f);
        Assert.True(table.Cue.Swing(false));
        table.WaitForTurn();
    }

    private static float GetAngle(Vector2 way) => (float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) + 360) % 360;
}
