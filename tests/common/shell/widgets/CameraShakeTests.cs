/*
 * Checks the sizes that CameraShake gives an orthographic camera on the same node, frame by frame
 * and after the shake has ended.
 */
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class CameraShakeTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly Camera camera = new();
    private readonly CameraShake shake = new();

    public CameraShakeTests() => game.Show(new SceneNode("Camera") { camera, shake });

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheViewJumpsCloserAndBackLessEachTime()
    {
        shake.Shake();
        var sizes = new List<float> { camera.OrthographicSize };
        for (var i = 0; i < 60; i++)
        {
            game.Step();
            // Only changes are kept, so the list shows the jumps and not their duration: 0.1
            // closer, then 0.06, then 0.02, with a return to 5 after each.
            if (camera.OrthographicSize != sizes[^1])
            {
                sizes.Add(camera.OrthographicSize);
            }
        }

        Assert.Equal([4.9f, 5, 4.94f, 5, 4.98f, 5], sizes.Select(size => MathF.Round(size, 4)));
    }

    [Fact]
    public void AViewThatIsFittedToAnotherWindowMeanwhileStaysSo()
    {
        shake.Shake();
        game.Step(3);
        // Set in the middle of a shake, which must not bring back the size it began with. The
        // second shake has to start from 8 and end there.
        camera.OrthographicSize = 8;
        game.Pass(0.5);
        Assert.Equal(8, camera.OrthographicSize);
        shake.Shake();
        game.Pass(0.5);
        Assert.Equal(8, camera.OrthographicSize);
    }
}
