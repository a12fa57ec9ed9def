/*
 * Gives catalogue texts to ContentCatalogData.Read and packed bytes to
 * CompressedCatalog.Decompress, and checks that unfit input ends in an exception instead of a
 * result. Both work on memory alone, so no game is opened.
 */
using System.IO.Compression;
using System.Text;
using Korvelin.FetchableAssets;

namespace Tests.Common.Config;

/// <summary>A catalogue comes from outside, and decides what the game reads.</summary>
public sealed class ContentCatalogTests
{
    private const string Hash = "257c1be96ae69f4b01c2c69bdb6d78605f59175819fb007d0bf245bf48444c4a";

    /// <summary>
    /// A null fault marks the text that must be accepted; there, two addresses share one hash.
    /// Addresses that differ only in case, a and A, count as the same. A path in place of a hash is
    /// refused.
    /// </summary>
    [Theory]
    [InlineData($$"""{"version":12,"files":[{"address":"a","size":3,"sha256":"{{Hash}}"},{"address":"b","size":3,"sha256":"{{Hash}}"}]}""", null)]
    [InlineData("""{"version":13,"files":[]}""", "version 13")]
    [InlineData("""{"version":12}""", "no catalogue")]
    [InlineData("[]", "no catalogue")]
    [InlineData($$"""{"version":12,"files":[{"address":"a","size":3,"sha256":"{{Hash}}"},{"address":"A","size":3,"sha256":"{{Hash}}"}]}""", "names A twice")]
    [InlineData($$"""{"version":12,"files":[{"address":"a","size":-1,"sha256":"{{Hash}}"}]}""", "a size or a hash")]
    [InlineData("""{"version":12,"files":[{"address":"a","size":3,"sha256":"../../../../../../../../../../../../../../../../../../home/x/save"}]}""", "a size or a hash")]
    [InlineData($$"""{"version":12,"files":[{"address":"a","size":200000000,"sha256":"{{Hash}}"},{"address":"b","size":200000000,"sha256":"{{Hash}}"}]}""", "too large")]
    public void WhatCantBeTrustedIsRefused(string text, string? fault)
    {
        if (fault is null)
        {
            Assert.Equal(["a", "b"], ContentCatalogData.Read(text, 12).Files.Keys);
        }
        else
        {
            Assert.Contains(fault, Assert.Throws<FormatException>(() => ContentCatalogData.Read(text, 12)).Message);
        }
    }

    [Fact]
    public void APackedCatalogueCantFillTheMemory()
    {
        Assert.Equal("{}", CompressedCatalog.Decompress(Pack("{}")));
        // So many equal characters pack into few bytes, so the limit has to apply to the unpacked
        // text, here one character over it.
        Assert.Throws<InvalidDataException>(() => CompressedCatalog.Decompress(Pack(new(' ', ContentCatalogData.LargestText + 1))));
    }

    private static byte[] Pack(string text)
    {
        var packed = new MemoryStream();
        // The packer must be closed before the bytes are taken, because it writes the end of the
        // data only then. ToArray still works on the closed stream.
        using (var packer = new GZipStream(packed, CompressionLevel.Optimal))
        {
            packer.Write(Encoding.UTF8.GetBytes(text));
        }

        return packed.ToArray();
    }
}
