/*
 * Checks the game's real sounds: the table of events and their files, the music switch, the change
 * of songs and the lower volume without focus. The constructor opens the player data, whose
 * options hold the music switch, and starts loading the audio manager. Tests of the music first
 * step until it plays, then change an option, a song or the focus and read the state of the
 * AudioSource objects. Sound goes to a silent output.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using Korvelin.Core;
using Korvelin.Rackmoor.Audio.Events;
using Rackmoor;

namespace Tests.Common.Shell;

/// <summary>The sounds of the game itself.</summary>
public sealed class GameSoundTests : IDisposable
{
    private readonly HeadlessGame game = new(sound: new Silence());

    public GameSoundTests()
    {
        game.Open(new PlayerDataService());
        ResumableSurrogate.StartResumable(DataAsset.Load(new AudioManagerLoadOperation()).LoadEnumerator());
    }

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public void Dispose() => game.Dispose();

    /// <summary>An event out of its place would give another sound to everything behind it.</summary>
    [Trait("Checks", "Content")]
    [Fact]
    public void EveryEventStandsInItsPlaceAndHasItsFiles()
    {
        // Reads the index constants by reflection, so a new event is covered without touching the
        // test. Each public static property needs a constant of its name plus "Index"; without one
        // the lookup below throws.
        var indexes = typeof(AudioEvents).GetFields().ToDictionary(field => field.Name, field => (int)field.GetRawConstantValue()!);
        var samples = AudioManager.Instance!.SampleDictionary.Entries;
        Assert.Equal(indexes.Count, samples.Count);
        foreach (var accessor in typeof(AudioEvents).GetProperties(BindingFlags.Static | BindingFlags.Public))
        {
            var sample = samples[indexes[$"{accessor.Name}Index"]]!;
            Assert.Equal(accessor.Name, sample.Key.name);
            // The accessor must return the very event object that is the sample's key, not merely
            // one with the same name.
            Assert.Same(sample.Key, accessor.GetValue(null));
            Assert.All(sample.clips, clip => Assert.True(Application.Content.Exists($"sounds/{clip}.ogg"), clip));
        }
    }

    [Fact]
    public void TheMusicFollowsItsSwitch()
    {
        game.StepUntil(AudioEvents.Music.IsPlaying);
        game.Pass(1);
        Options.SetMusicEnabled(false);
        Assert.False(AudioEvents.Music.IsPlaying());

        game.Pass(1);
        Options.SetMusicEnabled(true);
        // The music had played for a second before it was switched off, so it goes on from there
        // and does not start anew.
        Assert.Equal(1, Music.Position, 0.05);
        Assert.Equal(0.35f, Music.Volume);
    }

    /// <summary>Three decoded songs would take more than a hundred megabytes.</summary>
    [Fact]
    public void EachPlaceHasItsSongAndOnlyThatIsInMemory()
    {
        game.StepUntil(AudioEvents.Music.IsPlaying);
        var first = Remember();
        SongPlayer.Choose(Song.Match);
        game.StepUntil(() => Application.Scenes.FindAll<AudioSource>().Any(source => source is { IsPlaying: true, Clip.name: "match" }));
        game.Pass(1);
        Assert.Equal(0.35f, Playing("match").Volume, 0.001f);
        // The weak reference does not keep the first clip alive, so after the collection it is
        // empty unless something in the game still holds the clip.
        GC.Collect();
        Assert.False(first.TryGetTarget(out _));

        // The switch brings back the song of the place where the player is by then.
        Options.SetMusicEnabled(false);
        // Choosing a song while music is off must start nothing, yet the choice has to be
        // remembered for the moment the switch goes on.
        SongPlayer.Choose(Song.Evening);
        game.Pass(1);
        Assert.False(AudioEvents.Music.IsPlaying());
        Options.SetMusicEnabled(true);
        game.StepUntil(() => Application.Scenes.FindAll<AudioSource>().Any(source => source is { IsPlaying: true, Clip.name: "evening" }));

        // In a method of its own: here the clip would live as long as the test.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference<AudioClip> Remember() => new(Music.Clip!);
    }

    [Fact]
    public void TheGameIsQuietWhileThePlayerIsElsewhere()
    {
        game.StepUntil(AudioEvents.Music.IsPlaying);
        game.SetFocus(false);
        game.Pass(1);
        AudioEvents.Button.Trigger();
        // Without focus the music falls from 0.35 to 0.07, a fifth. The tap was triggered after
        // the focus was lost, so new sounds have to be lowered too.
        Assert.Equal(0.07f, Music.Volume, 0.001);
        Assert.Equal(0.16f, Playing("tap").Volume, 0.001);

        game.SetFocus(true);
        game.Pass(1);
        Assert.Equal(0.35f, Music.Volume, 0.001);
    }

    private static AudioSource Music => Playing("map");

    /// <summary>
    /// Fails when no source or more than one is playing the clip, so a leftover source of the same
    /// song would be noticed.
    /// </summary>
    private static AudioSource Playing(string clip) => Assert.Single(Application.Scenes.FindAll<AudioSource>(), source => source.IsPlaying && source.Clip!.name == clip);

    /// <summary>
    /// One object serves as the output and as the voice of each clip. Volume and Pitch are
    /// therefore shared and hold whatever was set last, so tests read these values from the
    /// AudioSource instead.
    /// </summary>
    private sealed class Silence : ISoundOutput, ISoundVoice
    {
        public float Volume { get; set; }

        public float Pitch { get; set; }

        public ISoundVoice CreateVoice(AudioClip clip, bool loop) => this;

        public void Play()
        {
        }

        public void Pause()
        {
        }

        public void Seek(double seconds)
        {
        }

        public void Dispose()
        {
        }
    }
}
