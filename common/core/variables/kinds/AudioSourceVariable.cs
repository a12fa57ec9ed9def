/*
 * Shares an audio source, which the registering component resets on destruction only while its own
 * is still held.
 */
namespace Korvelin.Core;

public class AudioSourceVariable : Variable<AudioSource?>;

public class RegisterAudioSourceVariable : RegisterComponentVariable<AudioSource, AudioSourceVariable>;
