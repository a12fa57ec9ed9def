/*
 * Checks how CameraScaler sizes and moves an orthographic camera. Show puts camera and scaler on
 * one node; after a later change of the window or safe area, a Step is needed before the result is
 * read.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Common.Core;

/// <summary>The view was composed for 9:16 and is 10 units high.</summary>
public sealed class CameraScalerTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly Camera camera = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ANarrowWindowStillShowsTheFullWidth()
    {
        Application.Screen.Resize(1080, 2400);
        Show(new());
        // The window's aspect is 1080 / 2400 = 0.45 against the composed 0.5625, so 0.5625 / 0.45
        // = 1.25 times the height keeps the width.
        Assert.Equal(5 * 1.25f, camera.OrthographicSize, 0.0001f);

        Application.Screen.Resize(1600, 900);
        game.Step();
        Assert.Equal(5, camera.OrthographicSize);
    }

    [Fact]
    public void TheViewLiesInTheMiddleOfTheSafeArea()
    {
        Application.Screen.Resize(1080, 2400);
        Show(new() { useSafeArea = true });
        Assert.Equal(new Vector3(3, 7, 10), camera.Transform.Position);

        // The game goes half way into it: 100 pixels stay free at the top.
        Application.Screen.SetSafeArea(new(0, 0, 1080, 2200));
        game.Step();

        Assert.Equal(5 * 1.25f, camera.OrthographicSize, 0.0001f);
        // The free 100 pixels lower the middle by 50. At 12.5 / 2400 units per pixel the camera
        // rises by about 0.26.
        Assert.Equal(7 + 50 * 2 * camera.OrthographicSize / 2400, camera.Transform.Position.Y, 0.0001f);
    }

    private void Show(CameraScaler scaler)
    {
        scaler.targetResolution = new(9, 16);
        game.Show(new SceneNode("Camera", new() { LocalPosition = new(3, 7, 10) }) { camera, scaler });
    }
}
