namespace Korvelin.Core;

public sealed class EncryptedInt : EncryptedValue<int>
{
    public EncryptedInt() : base(0)
    {
    }

    public EncryptedInt(int value, int noiseLevel = 0) : base(noiseLevel) => Value = value;
}
