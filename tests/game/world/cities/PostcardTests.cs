namespace Tests.Game.World;

/// <summary>A city's picture takes longer to paint than a start may last, so the game shows it from a file.</summary>
public sealed class PostcardTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public static TheoryData<string> Cities => [.. Postcard.ByName.Keys];

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Cities))]
    public void TheFileShowsWhatThePainterPaints(string name) =>
        BakedPicture.Check($"cities/{name}.webp", (int)Postcard.Width, (int)Postcard.Height, canvas => Postcard.Paint(name, canvas));
}
