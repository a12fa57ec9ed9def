/*
 * Checks how UIMark tells waiting code about tagged objects, through callbacks bound to an owner
 * and through an enumerator that waits for several tags. One test enters marked nodes one after
 * another and finally destroys the owner, so the order of its steps matters.
 */
using Korvelin.Core;
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class UIMarkTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhoWaitsForATagHearsOfEachObjectUntilHeEnds()
    {
        game.Open();
        var owner = SceneNode.Create("Owner").AddComponent<CanvasGroup>();
        var (elements, labels) = (new List<string>(), new List<string>());
        UIMark.WaitForFirstElementWithTag(owner, UITag.CueRoomEntry, element => elements.Add(element.Node.name));
        // Entering First must not call this callback, since it has no Label and the test expects
        // just Second in the list.
        UIMark.WaitForFirstComponentWithTag<Label>(owner, UITag.CueRoomEntry, label => labels.Add(label!.Node.name));
        var both = ResumableSurrogate.StartResumable(UIMark.WaitForElementsEnumerator(UITag.CueRoomEntry, UITag.LivesGui))!;

        var first = new SceneNode("First") { new UIMark(UITag.CueRoomEntry) }.Enter();
        new SceneNode("Second") { new Label(), new UIMark(UITag.CueRoomEntry) }.Enter();
        first.DestroyNow();
        Assert.Equal("Second", UIMark.Find(UITag.CueRoomEntry)!.Node.name);
        game.Step(2);
        Assert.False(both.IsCompleted);
        new SceneNode("Lives") { new UIMark(UITag.LivesGui) }.Enter();
        game.Step(2);
        Assert.True(both.IsCompleted);

        var answers = new List<Label?>();
        // Lives is already there and has no Label, so the answer comes within the call and is
        // null. That differs from the wait above, which passed over First in silence.
        UIMark.WaitForFirstComponentWithTag<Label>(owner, UITag.LivesGui, answers.Add);
        Assert.Equal([null], answers);

        // With its owner gone, neither callback may hear of Third, though it has both the mark and
        // a Label.
        owner.Node.DestroyNow();
        new SceneNode("Third") { new Label(), new UIMark(UITag.CueRoomEntry) }.Enter();
        Assert.Equal(["First", "Second"], elements);
        Assert.Equal(["Second"], labels);
    }
}
