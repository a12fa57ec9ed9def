namespace Rackmoor.Scenes;

/// <summary>The clouds at a tour's end close over all that can be seen, and open again, to and fro.</summary>
public sealed class TourCloudsScene : TestScene
{
    protected override void Build()
    {
        var isClosed = false;
        LoadGame();
        var ground = new CanvasGroup();
        Add(new SceneNode("Sea", Place.Fill()) { ground, new Image { Picture = DiamondCarpet.Blue } });
        TourClouds? clouds = null;
        Do("stand at the end", () =>
        {
            var node = TourClouds.Create(1, () => new(0, -Stage.Rect.Rect.Height / 2, Stage.Rect.Rect.Width, Stage.Rect.Rect.Height), ground);
            clouds = node.GetComponent<TourClouds>()!;
            clouds.NewLevelsComingSoonEnabled = true;
            Add(node).Rect.AnchoredPosition = new(Stage.Rect.Rect.Width, 0);
        });
        Do("close them", () => clouds!.PlaySlideToMiddleAnim(() => isClosed = true, 1));
        Until("nothing else can be seen", () => isClosed);
        Do("open them", () => clouds!.PlaySlideToPositionAnim(() => isClosed = false));
        Until("the sea is back", () => !isClosed);
        Do("go on", Close);

        void Close() => clouds!.PlaySlideToMiddleAnim(() => clouds.PlaySlideToPositionAnim(Close), 1);
    }
}
