/*
 * Checks the safe area at three levels: the rectangle that SafeArea computes, the scale a canvas
 * gets from it, and the nodes that follow it. Each test fixes the window size and then narrows the
 * area through Application.Screen. The test of the nodes steps the game after each change, while
 * the others read their results at once.
 */
using System.Numerics;
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class SafeAreaTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheGameGoesHalfWayIntoTheInsetsAboveAndBelow()
    {
        Application.Screen.Resize(1080, 2400);
        Assert.False(SafeArea.HasDifferentSafeArea());

        Application.Screen.SetSafeArea(new(0, 60, float.NaN, 2250));

        // The lower inset of 60 becomes 30 and the upper one of 90 becomes 45, which leaves 2400 -
        // 75 = 2325. The NaN width counts as the full 1080.
        Assert.Equal(new(0, 30, 1080, 2325), SafeArea.GetSafeArea());
        Assert.Equal((true, false, true), (SafeArea.HasDifferentSafeHeight(), SafeArea.HasDifferentSafeWidth(), SafeArea.HasDifferentSafeArea()));
    }

    [Theory]
    [InlineData(ScreenMatchMode.MatchWidthOrHeight, 1.1004f)]
    [InlineData(ScreenMatchMode.Expand, 1)]
    [InlineData(ScreenMatchMode.Shrink, 1.2109f)]
    public void TheInterfaceIsScaledByTheSafeArea(ScreenMatchMode mode, float scale)
    {
        Application.Screen.Resize(1080, 2400);
        var canvas = new Canvas();
        game.Show(new SceneNode("Interface", Place.Fill())
        {
            canvas,
            new KVCanvasScaler { ReferenceResolution = new(1080, 1920), MatchMode = mode, Match = 0.5f },
        });

        Application.Screen.SetSafeArea(new(0, 60, 1080, 2250));

        // The width ratio is 1080 / 1080 = 1 and the height ratio 2325 / 1920 = 1.2109. Expand
        // takes the smaller, Shrink the larger, and an even match gives the square root of their
        // product, 1.1004.
        Assert.Equal(scale, canvas.ScaleFactor, 0.0001f);
    }

    [Fact]
    public void ThePanelFollowsTheSafeAreaAndWhatHangsOnItComesBack()
    {
        Application.Screen.Resize(1024, 512);
        var sprite = new Sprite(null!, Vector2.One);
        var image = new Image();
        var stage = game.Show(new SceneNode("Interface", Place.Fill())
        {
            new Canvas(),
            new SceneNode("Panel", Place.Fill()) { new SafeArea { conformY = false } },
            new SceneNode("Notch", Place.Fill())
            {
                image,
                new KVSafeAreaAdapter { changeActive = true, activateOnSafeArea = true, changeSprite = true, safeAreaSprite = sprite },
            },
        });
        game.Step();
        var panel = stage.FindChild("Panel")!.Rect;
        Assert.Equal(new Vector2(1024, 512), panel.Rect.Size);
        Assert.Equal((false, null), (image.Node.IsActive, image.Sprite));

        Application.Screen.SetSafeArea(new(128, 50, 768, 450));
        game.Step();

        // The height stays at 512 because conformY is off.
        Assert.Equal(new Vector2(768, 512), panel.Rect.Size);
        // The adapter sits on the node that it switched off, so the change must reach it while
        // inactive.
        Assert.Equal((true, sprite), (image.Node.IsActive, image.Sprite));
    }
}
