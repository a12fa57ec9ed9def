/*
 * Covers the encrypted number holders and the Encryptor. A value must survive repeated reads and a
 * round trip through GetBytes, bad bytes must leave the old value in place, and an altered mask
 * must read as zero.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class EncryptedValueTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    [InlineData(long.MaxValue)]
    [InlineData(long.MinValue)]
    public void ANumberComesBackFromMemoryAndFromASave(long value)
    {
        var number = new EncryptedLong(value, noiseLevel: 2);
        for (var reads = 0; reads < 5; reads++)
        {
            Assert.Equal(value, number.Value);
        }

        Assert.Equal(value, new EncryptedLong(number.GetBytes()).Value);
        // In the default unchecked context the cast keeps the low 32 bits, so long.MaxValue tests
        // the int holder with -1.
        Assert.Equal((int)value, new EncryptedInt((int)value).Value);
    }

    [Fact]
    public void ForeignBytesChangeNothingAndAnEmptyHolderIsZero()
    {
        var number = new EncryptedInt(7);
        var damaged = number.GetBytes();
        // Flipping one bit keeps the length right, so these bytes are refused for their content,
        // not their size.
        damaged[3] ^= 1;
        foreach (var bytes in new[] { null, [], [1, 2, 3], damaged })
        {
            number.SetFromBytes(bytes);
            Assert.Equal(7, number.Value);
        }

        number.Reset();
        Assert.Equal("0", number.ToString());
    }

    [Fact]
    public void AMaskChangesWithEachWriteAndAnAlteredNumberIsZero()
    {
        var encryptor = Encryptor.GetEncryptor();
        var masked = encryptor.Mask(1000);

        Assert.NotEqual(masked, encryptor.Mask(1000));
        Assert.Equal(1000, encryptor.Unmask(masked));
        Assert.Equal(0, encryptor.Unmask(masked with { Masked = masked.Masked + 1 }));
        Assert.Equal(0, encryptor.Unmask(default));
    }
}
