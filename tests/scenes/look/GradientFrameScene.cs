/*
 * Shows two frames in the same gold skin and gives the right one a grey skin by a click. The left
 * frame has no button and stays as it was, for comparison.
 */
namespace Rackmoor.Scenes;

/// <summary>Frames in two colours; a click gives one another skin.</summary>
public sealed class GradientFrameScene : TestScene
{
    private static readonly KVGradientSlicedImageColors Gold = new(Color.Hex("#FFE37A"), Color.Hex("#F58A12"));

    private static readonly KVGradientSlicedImageColors Grey = new(Color.Hex("#C6CEDF"), Color.Hex("#76829E")) { BottomBorderIntensity = 0 };

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        Add(new SceneNode("Frame", Place.Centre(360, 240, -230)) { new KVGradientSlicedImage(CardFace.White, Gold) });
        var frame = new KVGradientSlicedImage(CardFace.White, Gold);
        var button = new Button();
        button.Clicked += () => frame.Skin = Grey;
        var card = Add(new SceneNode("Frame", Place.Centre(360, 240, 230)) { frame, button });
        Do("click the right frame", () => Player.Click(card));
        // Compares with a newly made GradientFrame, so it relies on equality by value and on the
        // picture following the skin.
        Check("it is grey", () => frame.Picture == new GradientFrame(CardFace.White, Grey));
    }
}
