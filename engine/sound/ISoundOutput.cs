namespace Runa;

/// <summary>The loudspeakers. A host without a sound device gives none, and the game is silent.</summary>
public interface ISoundOutput
{
    /// <summary>A voice that can play this clip, again and again.</summary>
    ISoundVoice CreateVoice(AudioClip clip, bool loop);
}

public interface ISoundVoice : IDisposable
{
    float Volume { set; }

    /// <summary>1 is the recorded pitch, 2 an octave above.</summary>
    float Pitch { set; }

    void Play();

    void Pause();

    /// <summary>Goes on from this second of the clip.</summary>
    void Seek(double seconds);
}
