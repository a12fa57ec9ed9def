/*
 * Covers a map with the loading clouds, hides them again and clears the black screen they leave.
 * The steps share the LoadingScreen that the first one creates, so that one must run before the
 * others.
 */
namespace Rackmoor.Scenes;

/// <summary>Clouds close over the map, "Loading" stands in them, and they open again.</summary>
public sealed class CloudScreenScene : TestScene
{
    protected override void Build()
    {
        var (isCovered, isGone) = (false, false);
        LoadingScreen? clouds = null;
        LoadGame();
        Add(new SceneNode("Sea", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        Add(Panel.Create("PARIS", null, Place.Centre(700, 460)));

        Do("close the clouds", () =>
        {
            clouds = LoadingScreen.Create();
            clouds.Show(() => isCovered = true);
        });
        Until("nothing else can be seen", () => isCovered && clouds!.clouds.Color.A == 1);
        Until("the text is there", () => clouds!.loadingText.loadingText.Color.A == 1);
        Do("open them", () => clouds!.Hide());
        // Assigns as well as tests: the last step reads isGone, which stays false while the clouds
        // still exist.
        Until("they are gone, and the screen is black", () => isGone = !clouds.Exists());
        Do("let it clear", () => BlackOverlayService.Instance.FadeOut());
        Until("the map is back", () => isGone && !BlackOverlayService.Instance.IsBlockingInput);
    }
}
