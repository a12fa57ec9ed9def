using Korvelin.AppleSignIn;
using Korvelin.Holdry;
using Korvelin.Persistence;
using MessagePack;

namespace Tests.Common.Data;

/// <summary>The texts and bytes in which copies travel and are kept. Other versions of the game read them too.</summary>
public sealed class EncodingTests
{
    private static readonly DataInfo Info = new("phone", "d1", 5_000_000_000, new() { ["wallet"] = new() { ["coin"] = 5, ["__data_v__"] = 2, ["half"] = 0.5, ["list"] = new List<object?> { "a", null, true } } });

    [Fact]
    public void ACopyComesBackWithoutItsRecords()
    {
        var stored = new SavedData(Info, 7, new(new() { ["wallet"] = new() { ["coin"] = "AQ==" } }), "text");
        var read = Assert.IsType<SavedData>(StoredValue.Read(StoredValue.Write(stored), typeof(SavedData)));
        Assert.Equal(("phone", "d1", 7, "text", 2), (read.DeviceID, read.Digest, read.Timestamp, read.EncodedData, read.GetDataVersion("wallet")));
        Assert.Equivalent(Info.SummarizedState, read.SummarizedState, strict: true);
        Assert.Null(read.GameState);
    }

    [Fact]
    public void OtherVersionsMayKnowMoreOrFewerFields()
    {
        var longer = (SavedData)StoredValue.Read(MessagePackSerializer.Serialize(new object?[] { "phone", "d1", 7, null, null, "text", "more", 1 }), typeof(SavedData))!;
        var shorter = (SavedData)StoredValue.Read(MessagePackSerializer.Serialize(new object?[] { "phone" }), typeof(SavedData))!;
        Assert.Equal(("d1", "text", "phone", null, 0), (longer.Digest, longer.EncodedData, shorter.DeviceID, shorter.Digest, shorter.Timestamp));
        Assert.Null(StoredValue.Read([MessagePackCode.Nil], typeof(SavedData)));
        Assert.Null(StoredValue.Read(StoredValue.Write("no copy"), typeof(SavedData)));
    }

    [Fact]
    public void ALoginComesBack()
    {
        foreach (var login in new[] { new Credential { FirstName = "Ann", AuthorizedScopes = [AuthorizationScope.Email], AuthorizationCode = [1, 2], IsRealUser = true }, new() })
        {
            var read = (CredentialData)StoredValue.Read(StoredValue.Write(new CredentialData(login)), typeof(CredentialData))!;
            Assert.Equivalent(login, read.GetCredential(), strict: true);
        }
    }

    /// <summary>Another text for the same game would look like another game.</summary>
    [Fact]
    public void TheSameGameGivesTheSameTextForEver()
    {
        var text = CopyText.Pack(new() { ["progression"] = new Dictionary<string, object?> { ["player_data"] = string.Concat(Enumerable.Range(0, 500).Select(i => $"{{\"level\":{i * i}}}")) } });
        Assert.Equal("8bbde0e450a16429c5a2f67a084a734c", CopyText.GetDigest(text));
        Assert.StartsWith("{\"level\":0}", ((Dictionary<string, object?>)CopyText.Unpack(text)["progression"]!)["player_data"] as string);
    }

    [Theory]
    [InlineData("no base64!")]
    [InlineData("AAAA")]
    [InlineData("")]
    public void ABrokenTextIsRefused(string text) => Assert.Throws<FormatException>(() => CopyText.Unpack(text));

    [Fact]
    public void ATextThatUnpacksForEverIsRefused()
    {
        var bomb = CopyText.Pack(new() { ["a"] = new string('a', 17 << 20) });
        Assert.InRange(bomb.Length, 1, 1 << 20);
        Assert.Throws<FormatException>(() => CopyText.Unpack(bomb));
    }
}
