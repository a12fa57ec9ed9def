/*
 * Drives SimplePool inside a headless game, from the first spawn to the end of the pool. Tests
 * build blueprints, often with Coin, spawn and despawn copies, and then compare identity, counts
 * or the pool node's name. Listener components write the pool's callbacks into the shared calls
 * list. The constructor opens the game before each test, and Step or Pass has to run before the
 * effects of destruction or timers are checked.
 */
using Korvelin.Framework.Pooling;
using Rackmoor;

namespace Tests.Common.Core;

public sealed class PoolTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> calls = [];

    public PoolTests() => game.Open();

    public void Dispose() => game.Dispose();

    [Fact]
    public void APoolStartsWithThreeGrowsWhenItRunsDryAndReusesInTheOrderOfReturn()
    {
        var coin = Coin();
        var pool = SimplePool.GetOrCreatePool(coin);
        // The size in the name is one above TotalObjectCount: three ready copies read as 4, and
        // the four copies after the next spawns read as 5. The second number in the brackets rises
        // from 0 to 1 for the copy made on demand.
        Assert.Equal("Coin Pool - Size: 4 - [3 -> 0]", pool.Node.name);

        var spawned = Spawn(coin, 4);
        Assert.Equal(["Coin (1)", "Coin (2)", "Coin (3)", "Coin (4)"], spawned.Select(node => node.name));
        Assert.Equal("Coin Pool - Size: 5 - [3 -> 1]", pool.Node.name);

        SimplePool.Despawn(spawned[2]);
        SimplePool.Despawn(spawned[0]);
        // Copy 3 went back before copy 1, so it must come out first: free copies form a queue, not
        // a stack.
        Assert.Equal([spawned[2], spawned[0]], Spawn(coin, 2));
        Assert.Equal(4, pool.TotalObjectCount);
    }

    [Fact]
    public void AtItsLimitAPoolTakesBackWhatHasBeenOutLongest()
    {
        var coin = Coin(new PoolSettings { poolSize = 2, maxPoolSize = 2 });
        var spawned = Spawn(coin, 3);
        // Both copies are out when the third spawn asks, so the one spawned first is taken back
        // and handed out again.
        Assert.Same(spawned[0], spawned[2]);
        Assert.NotSame(spawned[0], spawned[1]);
        Assert.Equal(2, SimplePool.GetOrCreatePool(coin).TotalObjectCount);
    }

    [Fact]
    public void ListenersHearOfEachStepAlsoOnObjectsThatAreOff()
    {
        var coin = Coin();
        // The new pool gets the one copy asked for, not the usual three, so a single pool callback
        // is heard.
        SimplePool.Preload(coin, 1);
        Assert.Equal(["pool"], calls);

        var node = SimplePool.Spawn(coin);
        Assert.True(node.IsActiveInScene);
        SimplePool.Despawn(node);

        Assert.Equal(["pool", "spawn", "despawn"], calls);
        Assert.False(node.IsActive);
    }

    [Fact]
    public void ASecondDespawnOfTheSameSpawnIsIgnored()
    {
        var coin = Coin();
        var node = SimplePool.Spawn(coin);
        SimplePool.Despawn(node);
        SimplePool.Despawn(node);

        // Four spawns go one past the three copies in the pool. Had the second despawn queued the
        // node again, only three of the four would be distinct.
        Assert.Equal(4, Spawn(coin, 4).Distinct().Count());
        Assert.Equal(1, calls.Count(call => call == "despawn"));
    }

    [Fact]
    public void AnObjectThatSendsItselfBackWhenItIsEnabledIsInThePoolOnce()
    {
        var shy = new Blueprint("Shy", () => new("") { new Shy(), new Listener(calls) });
        SimplePool.Preload(shy, 2);
        calls.Clear();

        SimplePool.Spawn(shy);

        // OnEnable runs within Spawn and sends the node back before OnSpawn is raised, so a spawn
        // callback must not follow.
        Assert.Equal(["despawn"], calls);
        game.Step();
        Assert.Equal(2, SimplePool.GetOrCreatePool(shy).TotalObjectCount);
        Assert.Equal(2, Spawn(shy, 2).Distinct().Count());
    }

    [Fact]
    public void ATimedDespawnTakesBackOnlyTheSpawnItWasMadeFor()
    {
        var coin = Coin(new PoolSettings { poolSize = 1, maxPoolSize = 1 });
        var node = SimplePool.Spawn(coin).DespawnAfterSeconds(1);
        game.Pass(0.5);
        SimplePool.Despawn(node);
        // The pool holds one copy, so this is the same node again. The first timer would fall due
        // at 1.0 and this one at 1.5, and the checks at 1.3 and 1.8 tell them apart.
        SimplePool.Spawn(coin).DespawnAfterSeconds(1);

        game.Pass(0.8);
        Assert.True(node.IsActive);
        game.Pass(0.5);
        Assert.False(node.IsActive);
    }

    [Fact]
    public void ATimerThatStartsWhileACopyIsMadeTakesNothingBack()
    {
        var spark = new Blueprint("Spark", () => new("") { new Spark() });
        SimplePool.Preload(spark, 1);
        game.Pass(0.5);
        // A timer begun while the copy was made at 0 would fall due at 1.0. The one begun by this
        // spawn at 0.5 falls due at 1.5, between the two checks.
        var node = SimplePool.Spawn(spark);

        game.Pass(0.8);
        Assert.True(node.IsActive);
        game.Pass(0.5);
        Assert.False(node.IsActive);
    }

    [Fact]
    public void WhatNoPoolKnowsIsDestroyed()
    {
        var node = SceneNode.Create("loose");
        SimplePool.Despawn(node);
        game.Step();
        Assert.False(node.Exists());
    }

    [Fact]
    public void DestroyingACopyOfAPoolThatStaysIsAnErrorAndThePoolForgetsIt()
    {
        var coin = Coin();
        var pool = SimplePool.GetOrCreatePool(coin);
        SimplePool.Spawn(coin).Destroy();
        // Coin (1) still holds index 0 before the step, so index 1 is Coin (2). One doomed copy is
        // out and the other is waiting, and the pool must forget both.
        pool.Node.Children[1].Destroy();
        game.Step();

        game.ExpectError("Object Coin (1) been destroyed while is still in the pool");
        game.ExpectError("Object Coin (2) been destroyed while is still in the pool");
        Assert.Equal(1, pool.TotalObjectCount);
        Assert.Equal("Coin (3)", SimplePool.Spawn(coin).name);
    }

    [Fact]
    public void APoolOfASceneGoesWithIt()
    {
        var coin = Coin();
        // Passing a scene ties the pool to it, so loading another scene must also remove the pool
        // from the lookup.
        SimplePool.Preload(coin, 5, Application.Scenes.Active);
        SimplePool.Spawn(coin);
        Application.Scenes.Register(new("Next", () => []));
        Application.Scenes.Load("Next");
        game.Step();
        Assert.False(SimplePool.HasPoolForItem(coin));
    }

    [Fact]
    public void ANewPoolOutlivesTheOneThatWasDestroyedBefore()
    {
        var coin = Coin();
        var old = SimplePool.Spawn(coin);
        SimplePool.DestroyPool(coin);
        // This makes a second pool before the step that finishes off the first, whose cleanup must
        // not take the new entry along.
        var node = SimplePool.Spawn(coin);
        game.Step();

        Assert.Equal((false, true, true), (old.Exists(), node.Exists(), SimplePool.HasPoolForItem(coin)));
    }

    [Fact]
    public void ATemplateHasOnePoolAlsoWhenItsFirstCopyAsksForAnother()
    {
        Blueprint? twin = null;
        var asked = false;
        twin = new("Twin", () => new("") { new Asker(() =>
        {
            // The flag limits the nested spawn to the first copy; without it each new copy would
            // ask for another without end.
            if (!asked)
            {
                asked = true;
                SimplePool.Spawn(twin!);
            }
        }) });
        SimplePool.Spawn(twin);

        SimplePool.DestroyPool(twin);
        game.Step();
        // One DestroyPool call must remove both copies. An Asker left over would belong to a
        // second pool that the lookup had lost.
        Assert.Empty(Application.Scenes.FindAll<Asker>(includeInactive: true));
    }

    [Fact]
    public void PreloadingFillsUpToANumber()
    {
        var coin = Coin();
        var pool = SimplePool.GetOrCreatePool(coin);
        SimplePool.Preload(coin, 5);
        Assert.Equal(5, pool.TotalObjectCount);
        // The number is a target and not an amount to add: 5 tops up the three existing copies by
        // two, and 2 changes nothing.
        SimplePool.Preload(coin, 2);
        Assert.Equal(5, pool.TotalObjectCount);

        Spawn(coin, 3);
        pool.DespawnAll();
        Assert.Equal(5, pool.Node.Children.Count(child => !child.IsActive));
    }

    /// <summary>
    /// The collection expression runs the query at once. A lazy query would spawn new copies each
    /// time it was enumerated.
    /// </summary>
    private static SceneNode[] Spawn(Blueprint blueprint, int count) => [.. Enumerable.Range(0, count).Select(_ => SimplePool.Spawn(blueprint))];

    /// <summary>
    /// Each call builds a new blueprint, so a test must keep the one it got to reach the same pool.
    /// The Listener sits on a child node, which shows that callbacks reach below the root.
    /// </summary>
    private Blueprint Coin(params object[] settings) => new("Coin", () => new("")
    {
        new SceneNode("Glitter") { new Listener(calls) },
    })
    {
        Settings = settings,
    };

    private sealed class Listener(List<string> calls) : SceneComponent, IOnPool, IOnSpawn, IOnDespawn
    {
        public void OnPool() => calls.Add("pool");

        public void OnSpawn() => calls.Add("spawn");

        public void OnDespawn() => calls.Add("despawn");
    }

    private sealed class Spark : SceneComponent
    {
        protected override void OnEnable() => Node.DespawnAfterSeconds(1);
    }

    private sealed class Asker(Action ask) : SceneComponent
    {
        protected override void OnWake() => ask();
    }

    private sealed class Shy : SceneComponent
    {
        protected override void OnEnable() => SimplePool.Despawn(Node);
    }
}
