/*
 * Checks extensions for line renderers and tweens. SetAlpha must overwrite the alpha values but
 * leave their times and the colour keys alone, and IsTweeningTo must compare the target and also
 * ask whether the tween is playing.
 */
using System.Numerics;
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class SceneExtensionTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void FadingALineKeepsItsColoursAndWhereTheyChange()
    {
        var line = new LineRenderer { Colors = new([new(Color.Black, 0), new(Color.White, 1)], [new(1, 0), new(0, 0.5f)]) };
        line.SetAlpha(0.25f);
        Assert.Equal([new(0.25f, 0), new(0.25f, 0.5f)], line.Colors.AlphaKeys);
        Assert.Equal([new(Color.Black, 0), new(Color.White, 1)], line.Colors.ColorKeys);
    }

    [Fact]
    public void ATweenGoesSomewhereOnlyWhileItPlays()
    {
        game.Open();
        Vector2 place = default;
        var tween = Tween.To(() => place, value => place = value, new(1, 2), 1);
        Assert.True(tween.IsTweeningTo(new(1, 2.0000001f)));
        Assert.False(tween.IsTweeningTo(new(1, 3)));

        // Once paused, even the right target gives false; a null tween gives false instead of
        // throwing.
        tween.Pause();
        Assert.False(tween.IsTweeningTo(new(1, 2)));
        Assert.False(((Tween<float>?)null).IsTweeningTo(1));
    }
}
