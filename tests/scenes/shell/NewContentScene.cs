namespace Rackmoor.Scenes;

/// <summary>What the player sees while new content is put in place: it looks like the start, and goes over into it.</summary>
public sealed class NewContentScene : TestScene
{
    protected override void Build()
    {
        var screen = ContentUpdateScene.Compose().Single().Enter();
        LoadGame();
        Until("the bar has done its part", () => screen.GetComponentInChildren<ProgressBar>()!.Value == ContentUpdateScene.ShareOfBar);
    }
}
