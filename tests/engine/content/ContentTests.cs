namespace Tests.Engine;

public sealed class ContentTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("tables/none.json", "it is not in")]
    [InlineData("../secrets", "points out of the content folder")]
    [InlineData("../content-of-others/secrets", "points out of the content folder")]
    public void AFileThatCannotBeReadIsNamedWithTheReason(string address, string reason)
    {
        var error = Assert.Throws<ContentException>(() => Application.Content.ReadText(address));
        Assert.Contains(address, error.Message);
        Assert.Contains(reason, error.Message);
    }
}
