/*
 * Triggers sound events in a headless game and inspects the audio sources that are playing, to
 * check how many may sound together and which one has to go. Playing searches the scenes afresh on
 * each call, so every assertion sees the present state.
 */
using Rackmoor;

namespace Tests;

public sealed class AudioEventTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ManySoundsPlayAtOnceAndANewOneEndsTheOldest()
    {
        game.Open();
        var click = new AudioEvent { clips = ["ball_1", "ball_2"], volume = 0.5f, pitchSpread = 0.04f };
        new AudioEvent { clips = ["win"] }.Trigger();
        game.Step();
        Assert.Equal("win", Assert.Single(Playing()).Clip!.name);

        // Twenty triggers must leave 8 to 16 sources, so some have been ended.
        for (var i = 0; i < 20; i++)
        {
            click.Trigger(3);
        }

        Assert.InRange(Playing().Length, 8, 16);
        // The volume 0.5 times the trigger's 3 gives 1.5, which is not cut to 1.
        Assert.All(Playing(), source => Assert.Equal(1.5f, source.Volume));
        Assert.All(Playing(), source => Assert.InRange(source.Pitch, 0.96f, 1.04f));
        Assert.True(Playing().Select(source => source.Pitch).Distinct().Count() > 4);
        // Here "win", the first sound started, must be missing.
        Assert.Equal(["ball_1", "ball_2"], Playing().Select(source => source.Clip!.name).Distinct().Order());
    }

    private static AudioSource[] Playing() => [.. Application.Scenes.FindAll<AudioSource>().Where(source => source.IsPlaying)];
}
