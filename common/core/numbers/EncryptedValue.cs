using System.Numerics;

namespace Korvelin.Core;

/// <summary>Holds one whole number that never lies in memory as itself. Reading costs a little: hot paths keep a copy.</summary>
public abstract class EncryptedValue<T>(int noiseLevel) where T : struct, IBinaryInteger<T>
{
    private MaskedNumber number;
    private int reads;

    /// <summary>Above zero, the mask also changes after so many reads; the value stays.</summary>
    public int NoiseLevel { get; set; } = noiseLevel;

    /// <summary>Zero while the holder is empty.</summary>
    public virtual T Value
    {
        get
        {
            var value = Encryptor.GetEncryptor().Unmask(number);
            if (NoiseLevel > 0 && ++reads >= NoiseLevel)
            {
                reads = 0;
                number = Encryptor.GetEncryptor().Mask(value);
            }

            return T.CreateTruncating(value);
        }
        set => number = Encryptor.GetEncryptor().Mask(long.CreateTruncating(value));
    }

    public override string ToString() => $"{Value}";

    public void Reset() => number = default;

    /// <summary>For saves; only <see cref="SetFromBytes"/> reads it.</summary>
    public byte[] GetBytes() => Encryptor.GetEncryptor().Store(long.CreateTruncating(Value));

    /// <summary>Bytes that are none of ours change nothing.</summary>
    public void SetFromBytes(byte[]? bytes)
    {
        if (Encryptor.GetEncryptor().TryRestore(bytes, out var value))
        {
            Value = T.CreateTruncating(value);
        }
    }
}
