using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

public sealed class BallInHandTests : IDisposable
{
    private static readonly Vector2 Start = new(-60, 0);
    private static readonly Vector2 Other = new(20, 10);

    private readonly PlayedTable table = new(Start, new LevelBall { Number = 1, At = Other });

    private Vector2 CueBall => TableVariables.Instance.cueBall.Value!.Position;

    public void Dispose() => table.Dispose();

    [Fact]
    public void TheCueBallGoesWhereThereIsRoomUntilTheShot()
    {
        var sign = Application.Scenes.FindNode("Hand")!.GetComponent<SpriteRenderer>()!;
        Drag(new(-60, 30));
        Assert.Equal((Start, 0), (CueBall, sign.Color.A));

        Boosters.Instance.reposition.Execute();
        table.Game.Step();
        Assert.Equal(1, sign.Color.A);

        // By the sign of the hand.
        var hand = sign.Transform.Position.AsVector2();
        Drag(hand + new Vector2(0.3f, 0), hand);
        Assert.Equal(Start, CueBall);
        Drag(new(-60, 30), hand);
        Assert.Equal(new(-60, 30), CueBall, IsNear);
        table.Game.Step();
        Assert.Equal(0, sign.Color.A);
        var before = TableVariables.Instance.currentBalls.Values[1].Position;
        Drag(Other);
        Assert.InRange(Vector2.Distance(CueBall, Other), 1.99f * Table.StandardBallRadius, 2.2f * Table.StandardBallRadius);
        Assert.Equal(before, TableVariables.Instance.currentBalls.Values[1].Position);
        Assert.True(table.Cue.Node.IsActive);
        Assert.Equal(CueBall, table.Cue.Transform.Position.AsVector2());

        GameplayService.Instance.CurrentMatch!.OnBeforeTakeShot();
        Assert.False(BoosterVariables.Instance.isMoveCueBallActive.Value);
    }

    [Fact]
    public void TheCueIsAwayUntilTheBallIsPutDownOrThePlayerAims()
    {
        Boosters.Instance.aimBoost.Execute();
        Boosters.Instance.reposition.Execute();
        table.Game.Pass(0.5);
        Assert.Equal((0, false, true), Look());

        table.Cue.SetRotation(30, 0);
        table.Game.Pass(0.5);
        Assert.Equal((1, true, false), Look());

        var ball = Player.PixelOf(CueBall);
        table.Press(ball);
        table.MoveTo(ball + new Vector2(0, 60));
        table.Game.Pass(0.5);
        Assert.True(Look().IsTableLit);
        table.Release(ball + new Vector2(0, 60));
        table.Game.Pass(0.5);
        Assert.Equal((1, true, false), Look());

        (float Cue, bool IsBoostSeen, bool IsTableLit) Look() =>
            (table.Cue.Node.GetComponentInChildren<SpriteRenderer>(includeInactive: true)!.Color.A, table.Cue.cueBoostAnimation!.IsActive, Application.Scenes.FindNode("Placing")!.GetComponent<CanvasGroup>()!.Alpha == 1);
    }

    [Theory]
    [InlineData(1600, 900)]
    [InlineData(1366, 705)]
    [InlineData(1280, 987)]
    public void OnlyTheClothOfAnyTableIsLeftOutOfTheShade(int width, int height)
    {
        var scale = Math.Min(width / 1600f, height / 900f);
        var whole = new Vector2(width, height) / scale;
        foreach (var name in Application.Content.List("tables").Select(file => Path.GetFileNameWithoutExtension(file)))
        {
            var shape = TableTemplate.Get(name).Picture.Shape;
            using var cloth = Shapes.Polygon([.. shape.Outline.Select(corner => Vector2.Transform(corner, TableCamera.GetPlacement(whole)))]);
            var parts = PlacingShade.Divide(shape, whole, scale);

            // Between pixels a line would show where they meet.
            Assert.All(parts.SelectMany(part => new[] { part.Left, part.Top, part.Right, part.Bottom }), edge => Assert.Equal(MathF.Round(edge * scale), edge * scale, 0.002f));
            for (var (x, y) = (2.5f, 2.5f); y < whole.Y; (x, y) = x + 5 < whole.X ? (x + 5, y) : (2.5f, y + 5))
            {
                Assert.True(cloth.Contains(x, y) || parts.Any(part => part.Contains(x, y)), $"{name}: light at {x}, {y}");
            }
        }
    }

    /// <summary>The signs reach far around the cue ball, and over balls beside it.</summary>
    [Fact]
    public void WhatLiesUnderTheSignsIsAimedAt()
    {
        table.Options.SetTapToAimEnabled(true);
        Boosters.Instance.reposition.Execute();
        table.Game.Step();
        Drag(Other - new Vector2(0, 2.6f * Table.StandardBallRadius));
        var place = CueBall;

        Drag(Other, Other);
        table.Game.Pass(0.3);
        Assert.Equal((90, place), (table.Cue.CurrentCueAngle, CueBall));
        var beside = place - new Vector2(3 * Table.StandardBallRadius, 0);
        Drag(beside, beside);
        table.Game.Pass(0.3);
        Assert.Equal((180, place), (table.Cue.CurrentCueAngle, CueBall));
        Drag(place, place);
        Assert.Equal((180, place), (table.Cue.CurrentCueAngle, CueBall));
        table.Cue.SetRotation(90, 0);

        var ball = Player.PixelOf(Other);
        table.Press(ball);
        table.MoveTo(ball + new Vector2(80, 0));
        table.MoveTo(ball + new Vector2(120, 0));
        table.Game.Pass(0.3);
        table.Release(ball + new Vector2(120, 0));
        Assert.InRange(table.Cue.CurrentCueAngle, 0, 89);
        Assert.Equal(place, CueBall);
    }

    [Fact]
    public void DevelopersCanDragEveryBall()
    {
        // The tools hear no keys before they are shown, nor while one types into their menu.
        Tap(KeyCode.F2);
        Tap(KeyCode.F2);
        Tap(KeyCode.R);
        Drag(new(40, -30), Other);
        Assert.Equal(new(40, -30), TableVariables.Instance.currentBalls.Values[1].Position, IsNear);

        Application.Input.Feed(new(InputKind.KeyDown, Key: KeyCode.LeftShift));
        Tap(KeyCode.R);
        Drag(Other, new(40, -30));
        Assert.Equal(new(40, -30), TableVariables.Instance.currentBalls.Values[1].Position, IsNear);
    }

    private void Tap(KeyCode key)
    {
        Player.Tap(key);
        table.Game.Step();
    }

    private void Drag(Vector2 to, Vector2? from = null)
    {
        table.Press(Player.PixelOf(from ?? CueBall));
        table.MoveTo(Player.PixelOf(to));
        table.Game.Step();
        table.Release(Player.PixelOf(to));
    }

    private static bool IsNear(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.5f;
}
