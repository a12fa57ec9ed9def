/*
 * Turns the values of a save into the bytes of its file and back. Write packs them as a map,
 * appends a SHA-256 checksum, encrypts both with AES and puts mark, version and salt in front
 * unencrypted. Read goes the other way and reports damage as a FormatException, upon which
 * SaveFile tries the older copy. Both get key and start vector from CreateCipher, so they must
 * agree on password, lengths and rounds.
 */
using System.Buffers;
using System.Buffers.Binary;
using System.Collections.Immutable;
using System.Security.Cryptography;
using MessagePack;

namespace Korvelin.Persistence;

/// <summary>
/// The bytes of a save file: a mark, the form's version, a salt, and encrypted the values with their checksum. The path is
/// the password, so that the file can't be put in another one's place; it keeps no secret.
/// </summary>
internal static class SaveBytes
{
    private const ushort Version = 1;
    private const int SaltLength = 16;
    private const int KeyLength = 16;
    /// <summary>
    /// Neither this nor the lengths are stored in the file: with another number, existing saves
    /// can't be decrypted.
    /// </summary>
    private const int Rounds = 1000;

    private static ReadOnlySpan<byte> Mark => [0x22, 0x02, 0x20, 0x19];

    private static int HeadLength => Mark.Length + sizeof(ushort);

    public static byte[] Write(ImmutableSortedDictionary<string, byte[]> values, string password)
    {
        var text = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(text);
        writer.WriteMapHeader(values.Count);
        foreach (var (key, value) in values)
        {
            writer.Write(key);
            writer.Write(value);
        }

        // Until the flush the last bytes may still be in the writer, and the checksum would miss
        // them.
        writer.Flush();
        var checksum = SHA256.HashData(text.WrittenSpan);
        text.Write(checksum);

        var salt = RandomNumberGenerator.GetBytes(SaltLength);
        var head = new byte[HeadLength];
        Mark.CopyTo(head);
        BinaryPrimitives.WriteUInt16LittleEndian(head.AsSpan(Mark.Length), Version);
        using var cipher = CreateCipher(password, salt, out var start);
        // An empty map takes 1 byte, with its checksum 33, padded to 48. With 6 bytes of head and
        // 16 of salt the file has 70.
        return [.. head, .. salt, .. cipher.EncryptCbc(text.WrittenSpan, start)];
    }

    /// <exception cref="FormatException">They are no save, or not the one that was written.</exception>
    public static ImmutableSortedDictionary<string, byte[]> Read(byte[] bytes, string password)
    {
        if (bytes.Length < HeadLength + SaltLength)
        {
            throw new FormatException($"The file ends after {bytes.Length} bytes.");
        }

        if (!bytes.AsSpan().StartsWith(Mark))
        {
            throw new FormatException($"Invalid format version prefix: \"{BitConverter.ToString(bytes, 0, Mark.Length)}\"");
        }

        if (BinaryPrimitives.ReadUInt16LittleEndian(bytes.AsSpan(Mark.Length)) != Version)
        {
            Debug.LogError("Data version does not match current kvpersistence version!");
        }

        try
        {
            using var cipher = CreateCipher(password, bytes.AsSpan(HeadLength, SaltLength), out var start);
            var text = cipher.DecryptCbc(bytes.AsSpan(HeadLength + SaltLength), start);
            // The checksum is the last 32 bytes of the decrypted text. Less than that gives a
            // negative length, which must be ruled out before slicing.
            var length = text.Length - SHA256.HashSizeInBytes;
            if (length < 0 || !SHA256.HashData(text.AsSpan(0, length)).AsSpan().SequenceEqual(text.AsSpan(length)))
            {
                throw new FormatException("The checksum is wrong.");
            }

            return ReadValues(new(text.AsMemory(0, length)));
        }
        catch (Exception e) when (e is CryptographicException or MessagePackSerializationException or EndOfStreamException)
        {
            throw new FormatException("Failed to decrypt " + password, e);
        }
    }

    private static ImmutableSortedDictionary<string, byte[]> ReadValues(MessagePackReader reader)
    {
        // Ordinal order doesn't depend on the machine's language, and SaveFile uses it for an
        // empty save too.
        var values = ImmutableSortedDictionary.CreateBuilder<string, byte[]>(StringComparer.Ordinal);
        for (var count = reader.ReadMapHeader(); count > 0; count--)
        {
            values[reader.ReadString()!] = reader.ReadBytes()?.ToArray() ?? [];
        }

        return values.ToImmutable();
    }

    private static Aes CreateCipher(string password, ReadOnlySpan<byte> salt, out byte[] start)
    {
        // One derivation gives 32 bytes: the first 16 are the key, the rest the start vector.
        // Write draws a new salt each time, so equal values give different files. The caller
        // disposes the cipher.
        var derived = Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA1, 2 * KeyLength);
        start = derived[KeyLength..];
        var cipher = Aes.Create();
        cipher.Key = derived[..KeyLength];
        return cipher;
    }
}
