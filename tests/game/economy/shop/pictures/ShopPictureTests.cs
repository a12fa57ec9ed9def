namespace Tests.Game.Economy;

/// <summary>Heaps of lit coins take long to paint, so the shop shows them from files. These must be what the painters paint.</summary>
public sealed class ShopPictureTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public static TheoryData<string> Pictures => [.. ShopPictures.ByName.Keys];

    public static TheoryData<string> Cities => [.. ShopSkyline.ByName.Keys];

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Pictures))]
    public void ACardsFileShowsWhatThePainterPaints(string name)
    {
        var picture = ShopPictures.ByName[name];
        BakedPicture.Check($"shops/cards/{name}.webp", picture.Width, picture.Height, picture.Paint);
    }

    [Theory]
    [MemberData(nameof(Cities))]
    public void ASkylinesFileShowsWhatThePainterPaints(string name) =>
        BakedPicture.Check($"shops/skylines/{name}.webp", ShopSkyline.Width, ShopSkyline.Height, canvas => ShopSkyline.Paint(name, canvas));
}
