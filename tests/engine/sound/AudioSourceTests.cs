/*
 * Checks that a source keeps time by the game's clock even without a sound output, and that a
 * second Play passes on a changed Loop.
 */
namespace Tests.Engine.Sound;

public sealed class AudioSourceTests
{
    [Fact]
    public void ASoundPassesItsTimeWithoutALoudspeaker()
    {
        using var game = new HeadlessGame();
        var source = new AudioSource { Clip = Application.Content.LoadClip("sounds/cue.ogg") };
        game.Show(new SceneNode("sound") { source });
        source.Play();
        Assert.True(source.IsPlaying);

        game.Pass(source.Clip.Length + 0.1);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        // Two and a half lengths take the loop past its end twice, so the position must have been
        // wrapped back into the clip.
        game.Pass(source.Clip.Length * 2.5);
        Assert.InRange(source.Position, 0, source.Clip.Length);
        Assert.True(source.IsPlaying);
    }

    [Fact]
    public void ASoundThatHasEndedCanBePlayedAgainAsALoop()
    {
        var speaker = new Speaker();
        using var game = new HeadlessGame(sound: speaker);
        var source = new AudioSource { Clip = new(100, 1, new short[50]) };
        game.Show(new SceneNode("sound") { source });
        source.Play();
        game.Pass(1);
        source.Loop = true;
        source.Play();
        // There is one entry for each voice created. Reusing the first voice would leave a single
        // false, and the sound would not loop.
        Assert.Equal([false, true], speaker.Loops);
    }

    /// <summary>Remembers which of the sounds it got were loops.</summary>
    private sealed class Speaker : ISoundOutput, ISoundVoice
    {
        public List<bool> Loops { get; } = [];

        public float Volume { get; set; }

        public float Pitch { get; set; }

        /// <summary>
        /// Serves as its own voice, whose methods do nothing, since only the loop flag matters
        /// here.
        /// </summary>
        public ISoundVoice CreateVoice(AudioClip clip, bool loop)
        {
            Loops.Add(loop);
            return this;
        }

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
