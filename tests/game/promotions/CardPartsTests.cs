/*
 * Runs single card components in a headless game and checks what an offer's file can change on
 * them: colour, material, visibility, a template and one text inside another. The tests wire keys
 * to setters through the shared sets, enter a node that holds the components beside
 * sets.Component, and then apply key and value pairs with Fill. Fill steps the game until the
 * processing is over, so the assertions after it see the finished card.
 */
using Korvelin.FetchableAssets;
using Korvelin.PromoSystem;
using Rackmoor;

namespace Tests.Game.Promotions;

/// <summary>The parts of cards that an offer's file can change besides texts and pictures.</summary>
public sealed class CardPartsTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly PromoSets sets = new();

    public CardPartsTests() => new StoreCustomer(game).Start(game.OpenWhole);

    public void Dispose() => game.Dispose();

    [Fact]
    public void AFileChoosesColourMaterialAndWhatIsThere()
    {
        // The image starts half transparent because #FF0000 brings no alpha: with
        // keepOriginalAlpha the expected colour is red that still has 0.5.
        var (image, extra) = (new Image { Color = Color.White.WithAlpha(0.5f) }, new SceneNode("Extra"));
        var (color, material, inactive) = (new ImageColorComponent { keepOriginalAlpha = true }, new ImageMaterialAssetComponent { Materials = new Dictionary<string, Material> { ["plain"] = new("plain", Color.White) } }, new SetInactiveComponent());
        sets.Fill("color", nameof(ImageColorComponent.SetColorValues), color);
        sets.Fill("material", nameof(INamedAsset.SetAssetName), material);
        sets.Fill("isOff", nameof(SetInactiveComponent.SetShouldDeactivate), inactive);
        extra.Add(inactive);
        new SceneNode("Card", Place.Fill()) { image, color, material, sets.Component, extra }.Enter();

        Fill(("color", "#FF0000"), ("material", "plain"), ("isOff", true));
        Assert.Equal((new Color(1, 0, 0, 0.5f), "plain", false), (image.Color, image.Material!.name, extra.IsActive));
        // The component sits on the node that it switches off, so its setter must also work while
        // that node is inactive.
        Fill(("isOff", false));
        Assert.True(extra.IsActive);
    }

    [Fact]
    public void ATemplateThatWasShownBeforeComesBackAsItWas()
    {
        FetchableBlueprints.Instance.Items = [new("A", () => new("A")), new("B", () => new("B"))];
        var template = new BlueprintAssetComponent();
        sets.Fill("part", nameof(INamedAsset.SetAssetName), template);
        var card = new SceneNode("Card", Place.Fill()) { template, sets.Component }.Enter();
        Fill(("part", "A"));
        var first = Assert.Single(card.Children);
        Fill(("part", "B"));
        Assert.Equal([false, true], card.Children.Select(child => child.IsActive));
        Fill(("part", "A"));
        // Showing B only deactivated the node made for A, so asking for A again must wake that
        // node as the one active child.
        Assert.Equal([first], card.Children.Where(child => child.IsActive));
    }

    [Fact]
    public void OneTextStandsInAnotherAndATreeChoosesOne()
    {
        var (label, text) = (new Label(), new CompositeGlyphTextComponent { compositeTag = "({0})", localizeString = false });
        // The tree passes its value to the setter named by the key, here SetBaseTag of the text.
        // The base then stays "for you" while the file swaps the tag around it, from "({0})" to
        // "{0}!".
        var tree = new DataAccessComponent { TargetComponent = text, DataAccessDictionary = new Dictionary<string, DataNode> { ["SetBaseTag"] = new() { Value = "for you" } } };
        sets.Fill("around", nameof(CompositeGlyphTextComponent.SetCompositeTag), text);
        new SceneNode("Card", Place.Fill()) { label, text, tree, sets.Component }.Enter();
        game.Call(tree.ReloadComponentAsync);
        Assert.Equal("(for you)", label.Text);
        Fill(("around", "{0}!"));
        Assert.Equal("for you!", label.Text);
    }

    private void Fill(params (string Key, object? Value)[] file)
    {
        // The call only starts the work. Stepping the game finishes it, and reading Result earlier
        // would block the thread that has to step.
        var filling = game.Call(() => sets.Component.ProcessPromoSet(file.ToDictionary(entry => entry.Key, entry => entry.Value)));
        game.StepUntil(() => filling.IsCompleted);
        Assert.True(filling.Result);
    }
}
