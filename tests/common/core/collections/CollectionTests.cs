/*
 * Loads a small collection of fruits into a headless game and checks how items are found, missed
 * and referred to. Loading makes the collection available as Fruit.Values, which the references
 * and the waking items rely on, so each test loads it first.
 */
using Rackmoor;

namespace Tests.Common.Core;

public sealed class CollectionTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ItemsAreFoundByTheirIdentifierOrElseByTheirName()
    {
        game.Open();
        var fruits = DataAsset.Load(new Fruits());
        Assert.Same(fruits, Fruit.Values);
        Assert.Equal(["apple", "pear", "plum"], fruits.Items.Select(fruit => fruit.name));
        Assert.Same(fruits.Items[0], fruits["a1"]);
        Assert.Same(fruits.Items[2], fruits.Find("plum"));
        Assert.Equal([fruits.Items[1]], Fruit.GetValues<Pear>());
        // A new fruit named "apple" is not the one in the collection: IndexOf does not go by the
        // name.
        Assert.Equal((1, -1), (fruits.IndexOf(fruits["p1"]), fruits.IndexOf(new() { name = "apple" })));
    }

    /// <summary>A save may name what is gone, or nothing at all.</summary>
    [Fact]
    public void WhatIsNotThereIsMissedOnlyByWhoeverMustHaveIt()
    {
        game.Open();
        var fruits = DataAsset.Load(new Fruits());
        // "apple" is not found because that item has an identifier, a1, which takes the place of
        // its name. "plum" has none and is found by name.
        Assert.All(["apple", "gone", "", null], identifier => Assert.Null(fruits.Find(identifier)));
        Assert.Contains("gone", Assert.Throws<KeyNotFoundException>(() => fruits["gone"]).Message);
        Assert.Null(new FruitReference("gone").Ref);
        Assert.Equal(new FruitReference(fruits["p1"].Identifier), new FruitReference("p1"));
        Assert.Same(fruits["p1"], new FruitReference("p1").Ref);
    }

    [Fact]
    public void AnItemMayLookForAnotherWhileItWakes()
    {
        game.Open();
        var fruits = DataAsset.Load(new Fruits());
        Assert.All(fruits.Items, fruit => Assert.Same(fruits["plum"], fruit.neighbour));
    }

    private class Fruit : CollectionItem<Fruit>
    {
        public Fruit? neighbour;

        /// <summary>
        /// The first item asks for the last one here, so all items must be in the collection before
        /// the first of them wakes.
        /// </summary>
        protected override void OnWake() => neighbour = Values["plum"];
    }

    private sealed class Pear : Fruit;

    private sealed class Fruits : AssetCollection<Fruit>
    {
        protected override IEnumerable<Fruit> CreateItems() =>
            [new() { name = "apple", Identifier = "a1" }, new Pear { name = "pear", Identifier = "p1" }, new() { name = "plum" }];
    }

    private sealed record FruitReference(string Identifier) : IndirectReference<Fruit>(Identifier);
}
