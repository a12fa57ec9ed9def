/*
 * Checks AudioManager with a small sample dictionary of its own: a click with three clips and a
 * looping, crossfading song. The constructor swaps the dictionary and the pool size in before
 * Initialize. The tests then start sounds through events or through the manager, let game time
 * pass, and look at which AudioSource objects are playing and at what volume, pitch and position.
 */
using Korvelin.Core;

namespace Tests.Common.Shell;

public sealed class AudioManagerTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly AudioEvent click = new() { name = "Click" };
    private readonly AudioEvent song = new() { name = "Song" };
    private readonly AudioSample clicks;
    private readonly AudioSample songs;

    public AudioManagerTests()
    {
        game.Open();
        clicks = new() { audioEvent = click, clips = ["ball_1", "ball_2", "ball_3"], volume = 0.5f, pitchSpread = 0.04f };
        songs = new() { audioEvent = song, clips = ["match"], poolType = AudioSourcePoolType.Music, loop = true, crossfade = true, volume = 1 };
        var samples = Manager.SampleDictionary;
        samples.Destroy();
        Manager.sampleDictionary = DataAsset.Load(new AudioEventAudioSampleDictionary { entries = [clicks, songs] });
        // Two sources are few enough for ANewSoundEndsTheOldestButNoLoop to run out of them with
        // its third sound.
        Manager.soundEffectSources.tally = 2;
        Manager.Initialize();
        game.Step();
    }

    private static AudioManager Manager => AudioManager.Instance!;

    private static AudioSource[] Playing => [.. Application.Scenes.FindAll<AudioSource>().Where(source => source.IsPlaying)];

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachPlayIsALittleDifferent()
    {
        var clips = new List<AudioClip>();
        var pitches = new HashSet<float>();
        for (var i = 0; i < 30; i++)
        {
            click.Trigger(3);
            // The second trigger falls in the same frame as the first and must not start a second
            // source, which Assert.Single checks.
            click.Trigger(3);
            var source = Assert.Single(Playing);
            // The trigger's factor multiplies the sample's volume: 3 times 0.5 is 1.5, so the
            // result is not cut off at 1.
            Assert.Equal(1.5f, source.Volume);
            Assert.InRange(source.Pitch, 0.96f, 1.04f);
            pitches.Add(source.Pitch);
            clips.Add(source.Clip!);
            click.Stop();
            game.Step();
        }

        Assert.Equal(3, clips.Distinct().Count());
        // Pairs each clip with the one played after it, so the same clip twice in a row fails.
        Assert.DoesNotContain(clips.Zip(clips.Skip(1)), pair => pair.First == pair.Second);
        Assert.True(pitches.Count > 20);
    }

    [Fact]
    public void ANewSoundEndsTheOldestButNoLoop()
    {
        clicks.clips = ["win", "lose"];
        clicks.CurrentClipIndex = 0;
        songs.poolType = AudioSourcePoolType.SoundEffect;
        var first = Start(click);
        var second = Start(click);
        Assert.NotSame(first, second);
        // Both sources are taken by clicks, so the song gets the older one. It loops and may not
        // be ended, which is why the next two clicks both land on the second source.
        Assert.Same(first, Start(song));
        Assert.Same(second, Start(click));
        Assert.Same(second, Start(click));
    }

    [Fact]
    public void ASwitchRefusesOnlyWhatIsNew()
    {
        song.Trigger();
        Manager.SetMusicEnabled(false);
        game.Step();
        Assert.True(song.IsPlaying());
        Assert.Null(Manager.Play(song));
        Assert.NotNull(Manager.Play(click));

        Manager.SetSoundFXEnabled(false);
        game.Step();
        Assert.Null(Manager.Play(click));
    }

    [Fact]
    public void OneRoundOfALoopFadesIntoTheNext()
    {
        song.Trigger();
        var old = Assert.Single(Playing);
        // Just after the end of the clip a second source has begun at volume 0, while the old one
        // still sounds.
        game.Pass(old.Clip!.Length + 0.3);
        var next = Assert.Single(Playing, source => source != old);
        Assert.Equal(0, next.Volume);

        game.Pass(1);
        Assert.InRange(old.Volume, 0.6f, 0.9f);
        // Resuming in the middle of the crossfade must not disturb it: the new round is still
        // partway up 3 seconds later and reaches full volume after that.
        Manager.Resume(song);
        game.Pass(3);
        Assert.InRange(next.Volume, 0.4f, 0.7f);
        game.Pass(2.5);
        Assert.Equal(1, Assert.Single(Playing).Volume, 0.01);

        // The source that faded out still holds the song, silently.
        song.Pause();
        Manager.Resume(song);
        // Two sources now hold the song, and Resume has to pick the audible one at volume 1.
        Assert.Equal((next, 1f), (Assert.Single(Playing), next.Volume));
    }

    /// <summary>Without a new round the music must not die.</summary>
    [Fact]
    public void ALoopGoesOnWhenItsNextRoundIsRefused()
    {
        song.Trigger();
        var source = Assert.Single(Playing);
        Manager.SetMusicEnabled(false);
        game.Pass(source.Clip!.Length + 5);
        // Well past the end of the clip the same source plays on at full volume, so the fade may
        // not begin until a next round has really started.
        Assert.Equal((source, 1f), (Assert.Single(Playing), source.Volume));

        Manager.SetMusicEnabled(true);
        game.Pass(1);
        // Once music is allowed again, the delayed round starts within a second and both sources
        // sound during the fade.
        Assert.Equal(2, Playing.Length);
    }

    [Fact]
    public void APausedSoundGoesOnWhereItWas()
    {
        song.Trigger();
        game.Pass(1);
        song.Pause();
        game.Pass(1);
        Assert.False(song.IsPlaying());

        Manager.Resume(song);
        // One second was played and one was spent paused, so a position near 1 and not 2 shows
        // that the pause did not count.
        Assert.Equal(1, Assert.Single(Playing).Position, 0.05);
    }

    [Fact]
    public void AnUnknownSoundIsReported()
    {
        new AudioEvent { name = "Nothing" }.Trigger();
        game.ExpectError("Cannot find Nothing (AudioEvent) on the Sample Directory");
    }

    private AudioSourceWrapper Start(AudioEvent sound)
    {
        // Puts each start in a frame of its own, because two triggers of one event in a single
        // frame leave just one source playing.
        game.Step();
        return Manager.Play(sound)!;
    }
}
