/*
 * Checks the lookup of scene components by tag: it finds objects that are switched off, follows a
 * tag that changes, and drops a destroyed object once a frame has passed.
 */
using Korvelin.Rackmoor.Tests;

namespace Tests.Common.Core;

public sealed class TagTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TaggedObjectsAreFoundWhileTheyLiveUnderTheTagTheyHaveNow()
    {
        var first = new TagComponent { automationTag = Tag.AdButton };
        var second = new TagComponent { automationTag = Tag.AdButton };
        var third = new TagComponent { automationTag = Tag.ShopBanner };
        game.Show(new SceneNode("screen") { new SceneNode("a") { first }, new SceneNode("b") { second }, new SceneNode("c") { third } });
        second.Node.IsActive = false;
        Assert.Equal([first, second], TagComponent.FindAll(Tag.AdButton));
        Assert.Empty(TagComponent.FindAll(Tag.CityPolaroid));

        // Retagging puts first behind third, so the order is that of taking the tag, not that of
        // the scene tree.
        first.Tag = Tag.ShopBanner;
        second.Node.Destroy();
        game.Step();

        Assert.Equal(0, TagComponent.Count(Tag.AdButton));
        Assert.Equal([third, first], TagComponent.FindAll(Tag.ShopBanner));
    }
}
