/*
 * Checks that a small world, drawn by its own camera into a picture of the interface, fills that
 * picture and follows the window's size. A node anchored to the picture's corner must keep its
 * distance in window pixels after a resize.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Game.Controls;

public sealed class SceneRendererTests
{
    [Fact]
    public void ASceneInTheInterfaceFillsItAndKeepsItsPlacesWhenTheWindowChanges()
    {
        using var game = new HeadlessGame();
        var (canvas, picture, camera) = (new Canvas(), new RawImage(), new Camera());
        // The anchor is the upper right corner, with the node 40 pixels in and 20 down.
        var corner = new SceneNode("Corner") { new SceneRendererAnchor { canvas = canvas, anchor = Vector2.One, anchoredPosition = new(-40, -20) } };
        // Far from the origin: what else is in the world lies there.
        var scene = new SceneNode("Small world", new() { LocalPosition = new(5000, 0, 0) }) { new SceneNode("Camera") { camera }, corner };
        game.Show(scene);
        new SceneNode("Interface", Place.Fill())
        {
            canvas,
            new SceneNode("Picture", Place.Centre(1, 1)) { picture, new SceneRenderer { scene = scene, quality = 0.5f } },
        }.Enter();

        // A quality of 0.5 halves the texture. The odd size shows the rounding: 540.5 becomes 540
        // and 451.5 becomes 452, halves going to the even number.
        foreach (var (window, texture) in new[] { (new Vector2(1080, 1920), (540, 960)), (new Vector2(1081, 903), (540, 452)) })
        {
            Application.Screen.Resize((int)window.X, (int)window.Y);
            game.Step(3);

            Assert.Same(camera.Target, picture.Texture);
            Assert.Equal(texture, (camera.Target!.Width, camera.Target.Height));
            Assert.Equal(window, picture.Node.Rect.Rect.Size);
            var share = camera.WorldToViewport(corner.Transform.Position);
            // Measured in window pixels, not texture pixels: at a height of 1920 the share is 1 -
            // 20 / 1920, about 0.99.
            Assert.Equal(1 - 20 / window.Y, share.Y, 0.001);
            Assert.Equal(1 - 40 / window.X, share.X, 0.001);
        }
    }
}
