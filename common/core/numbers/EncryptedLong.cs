namespace Korvelin.Core;

public sealed class EncryptedLong : EncryptedValue<long>
{
    public EncryptedLong() : base(0)
    {
    }

    public EncryptedLong(long value, int noiseLevel = 0) : base(noiseLevel) => Value = value;

    public EncryptedLong(byte[]? data, int noiseLevel = 0) : base(noiseLevel) => SetFromBytes(data);
}
