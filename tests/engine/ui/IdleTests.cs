/*
 * Opens each listed scene with the pointer resting in the middle, and lets 200 frames pass before
 * measuring, so that what opening allocates is not counted.
 */
using Rackmoor.Scenes;

namespace Tests.Engine.Ui;

public sealed class IdleTests
{
    [Theory]
    [InlineData("LayoutsScene")]
    [InlineData("RecyclingListScene")]
    [InlineData("ScrollListScene")]
    [InlineData("TextFieldScene")]
    [InlineData("NestedCanvasScene")]
    public void AnInterfaceAtRestMakesNoGarbage(string name)
    {
        using var game = new HeadlessGame();
        game.Open();
        AllScenes.Create(name).Open();
        Player.Move(Application.Screen.Size / 2);
        game.Step(200);
        Assert.Equal(0, game.MeasureGarbage());
    }
}
