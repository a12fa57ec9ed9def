/*
 * Decodes a whole Ogg Vorbis stream into 16-bit samples in memory. Failures leave as a
 * ContentException, the type callers catch to go on with silence. The stream stays open for the
 * caller to close.
 */
using NVorbis;

namespace Runa;

internal static class OggReader
{
    public static AudioClip Read(Stream stream, string address)
    {
        try
        {
            using var reader = new VorbisReader(stream, closeOnDispose: false);
            // The total counts samples per channel: one second of stereo at 44100 needs 88200
            // places.
            var samples = new short[reader.TotalSamples * reader.Channels];
            var piece = new float[reader.SampleRate * reader.Channels];
            for (var filled = 0; filled < samples.Length;)
            {
                var read = reader.ReadSamples(piece, 0, Math.Min(piece.Length, samples.Length - filled));
                if (read == 0)
                {
                    // Without this, a stream shorter than announced would keep the loop running
                    // for ever.
                    throw new ContentException(address, "it ends too early");
                }

                foreach (var sample in piece.AsSpan(0, read))
                {
                    // Decoded sound can overshoot 1, which would not fit into a short.
                    samples[filled++] = (short)MathF.Round(Math.Clamp(sample, -1, 1) * short.MaxValue);
                }
            }

            return new(reader.SampleRate, reader.Channels, samples) { name = Path.GetFileNameWithoutExtension(address) };
        }
        catch (Exception e) when (e is not ContentException)
        {
            // The decoder stumbles over a damaged file in any way there is.
            throw new ContentException(address, "it is no OGG Vorbis sound", e);
        }
    }
}
