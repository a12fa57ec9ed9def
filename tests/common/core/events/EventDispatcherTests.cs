/*
 * Checks how EventDispatcher delivers an event to callbacks that are registered under an event key
 * and a subscriber key. The callbacks write into the shared heard list, so its order shows who was
 * called and when. The tests go from replacing and removing subscribers through failures and
 * nested publishing to threads. The last one uses the global dispatchers, whose subscribers must
 * not outlive the game.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class EventDispatcherTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly EventDispatcher<string, int> dispatcher = new();
    private readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void ASubscriberHasOneCallbackForAnEventAndKeepsItsPlace()
    {
        game.Open();
        dispatcher.AddSubscriber("pot", (_, balls) => heard.Add($"old {balls}"), "score");
        dispatcher.AddSubscriber("pot", (_, balls) => heard.Add($"sound {balls}"), "sound");
        // The same event and subscriber replace the callback but keep its first place, so "score
        // 2" comes before "sound 2".
        dispatcher.AddSubscriber("pot", (_, balls) => heard.Add($"score {balls}"), "score");
        dispatcher.AddSubscriber("miss", (evt, _) => heard.Add(evt), "score");

        dispatcher.Publish("pot", 2);
        Assert.Equal(["score 2", "sound 2"], heard);

        heard.Clear();
        // Given an event, this removes the subscriber from that event only; "miss" is still heard
        // until the removal without an event further down.
        dispatcher.RemoveSubscriber("pot", "score");
        dispatcher.AddSubscriber("pot", (_, balls) => heard.Add($"late {balls}"), "late");
        dispatcher.Publish("pot", 1);
        dispatcher.Publish("miss", 0);
        Assert.Equal(["sound 1", "late 1", "miss"], heard);

        heard.Clear();
        dispatcher.RemoveSubscriber("score");
        dispatcher.Publish("miss", 0);
        Assert.Empty(heard);
    }

    [Fact]
    public void AFailingSubscriberIsReportedAndOneThatPublishesAgainDisturbsNobody()
    {
        game.Open();
        dispatcher.AddSubscriber("pot", (_, _) => throw new InvalidOperationException("deaf"), "first");
        dispatcher.AddSubscriber(
            "pot",
            (evt, balls) =>
            {
                // Removing itself in the middle of a publish must not make the loop skip "third".
                // The nested publish runs at once, hence "miss 3" before "third 3".
                dispatcher.RemoveSubscriber("second");
                dispatcher.Publish("miss", balls);
            },
            "second");
        dispatcher.AddSubscriber("pot", (_, balls) => heard.Add($"third {balls}"), "third");
        dispatcher.AddSubscriber("miss", (_, balls) => heard.Add($"miss {balls}"), "fourth");

        dispatcher.Publish("pot", 3);

        game.ExpectError("deaf");
        Assert.Equal(["miss 3", "third 3"], heard);
    }

    [Fact]
    public void FromAnotherThreadOnlyWhoAsksForItIsCalledThere()
    {
        game.Open();
        dispatcher.AddSubscriber("save", (_, _) => heard.Add($"main thread {RunaThreadDispatcher.IsMainThread}"), "game");
        dispatcher.AddSubscriber("save", (_, _) => heard.Add($"main thread {RunaThreadDispatcher.IsMainThread}"), "disk", ThreadPreference.CurrentThread);

        // "disk" asked for the current thread and is called on the worker. "game" waits for the
        // main thread, so it comes second although it subscribed first.
        Application.Workers.Run(() => dispatcher.Publish("save", 0));
        game.Step();

        Assert.Equal(["main thread False", "main thread True"], heard);
    }

    [Fact]
    public void TheGlobalOnesEndWithTheGame()
    {
        game.Open();
        EventDispatcher.GlobalInstance.AddSubscriber("analytics_event", (_, args) => heard.Add($"{args.Length} {args[0] ?? "null"}"));
        GlobalEventDispatcher.dispatcher.AddSubscriber(typeof(string), (type, text) => heard.Add($"{type.Name} {text}"));
        // A null argument arrives as an array holding one null, not as a null array.
        EventDispatcher.GlobalInstance.Publish("analytics_event", null);
        // The subscriber is found by the runtime type String, although the type argument is
        // object.
        GlobalEventDispatcher.Publish<object>("hello");
        Assert.Equal(["1 null", "String hello"], heard);

        game.Restart();
        EventDispatcher.GlobalInstance.Publish("analytics_event", 5);
        // The count stays at 2 because the restart dropped the subscriber.
        Assert.Equal(2, heard.Count);
    }
}
