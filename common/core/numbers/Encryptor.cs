using System.Numerics;
using System.Security.Cryptography;

namespace Korvelin.Core;

/// <summary>
/// Masks numbers in memory, so that a player's memory editor finds neither a known amount nor a way to change it unnoticed.
/// </summary>
public sealed class Encryptor
{
    private const byte StoredVersion = 1;
    private const ulong StoredMask = 0x9D3F_51C6_A2B7_E84D;

    private static readonly Encryptor Shared = new();

    private Encryptor()
    {
    }

    public static Encryptor GetEncryptor() => Shared;

    /// <summary>Another mask each time, also for the same value.</summary>
    public MaskedNumber Mask(long value)
    {
        Span<byte> noise = stackalloc byte[sizeof(ulong)];
        RandomNumberGenerator.Fill(noise);
        var mask = BitConverter.ToUInt64(noise);
        var masked = (ulong)value ^ mask;
        return new(masked, mask, Check(masked, mask));
    }

    /// <summary>Zero for an empty one and for one that something else has written to.</summary>
    public long Unmask(MaskedNumber number) =>
        number.Check == Check(number.Masked, number.Mask) ? (long)(number.Masked ^ number.Mask) : 0;

    /// <summary>The same value gives the same bytes: saves of equal states are equal.</summary>
    public byte[] Store(long value)
    {
        var masked = (ulong)value ^ StoredMask;
        return [StoredVersion, .. BitConverter.GetBytes(masked), .. BitConverter.GetBytes((uint)Check(masked, StoredMask))];
    }

    public bool TryRestore(byte[]? stored, out long value)
    {
        value = 0;
        if (stored is not [StoredVersion, ..] || stored.Length != 1 + sizeof(ulong) + sizeof(uint))
        {
            return false;
        }

        var masked = BitConverter.ToUInt64(stored, 1);
        value = (long)(masked ^ StoredMask);
        return BitConverter.ToUInt32(stored, 1 + sizeof(ulong)) == (uint)Check(masked, StoredMask);
    }

    /// <summary>Never zero, so that an empty number fails the check.</summary>
    private static ulong Check(ulong masked, ulong mask)
    {
        var mixed = (masked ^ BitOperations.RotateLeft(mask, 23)) * 0xBF58_476D_1CE4_E5B9;
        return (mixed ^ (mixed >> 31)) | 1;
    }
}

/// <summary>A number as it lies in memory.</summary>
public readonly record struct MaskedNumber(ulong Masked, ulong Mask, ulong Check);
