using Rackmoor.Scenes;

namespace Tests.Engine;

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

        // The runtime may make some once, when it compiles a method anew.
        Assert.Equal(0, Enumerable.Range(0, 3).Select(_ => MeasureGarbage(game)).Min());
    }

    private static long MeasureGarbage(HeadlessGame game)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        game.Step(100);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
