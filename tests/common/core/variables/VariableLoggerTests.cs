/*
 * Checks a component that shows a variable's value in a label, and a command that sets a cloud
 * variable and then asks for a sync. Show loads the shared variable, places label and logger on
 * one node and runs a frame, so the first text is there when a test begins. Logger and Session
 * record calls that the result alone wouldn't reveal.
 */
using Korvelin.Core;
using Rackmoor;

namespace Tests.Common.Core;

public sealed class VariableLoggerTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly IntVariable turns = new() { initialValue = 3 };

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheTextFollowsTheVariableWhileTheObjectIsOn()
    {
        var logger = Show(new() { label = new(), variable = turns, prefix = "Turns: ", suffix = "!" });
        Assert.Equal("Turns: 3!", logger.label.Text);

        turns.Value = 2;
        Assert.Equal("Turns: 2!", logger.label.Text);

        logger.Node.IsActive = false;
        turns.Value = 1;
        Assert.Equal("Turns: 2!", logger.label.Text);

        // The change to 1 was missed while the object was off; switching it on writes the current
        // value without a new assignment.
        logger.Node.IsActive = true;
        Assert.Equal("Turns: 1!", logger.label.Text);

        turns.Value = 0;
        // The four calls are for 3, 2, 1 and 0. The 1 counts once, when the object came on again.
        Assert.Equal((4, "Turns: 0!"), (logger.changes, logger.label.Text));
    }

    [Fact]
    public void ATextThatIsWrittenOnceStays()
    {
        var logger = Show(new() { label = new(), variable = turns, updateOnce = true });
        turns.Value = 2;
        // The one write was the 3 during Show, so the later 2 doesn't reach the label.
        Assert.Equal("3", logger.label.Text);
    }

    [Fact]
    public void ACloudCommandChangesTheVariableBeforeItAsksForASync()
    {
        game.Open();
        var flag = DataAsset.Load(new BoolVariable());
        var session = new Session(flag);

        new ChangeCloudBoolCommand { variable = flag, intendedValue = true, gameSession = session }.Execute();

        Assert.Equal([(SyncReason.ChangeCloudVariableCommand, true, true)], session.asked);
    }

    private Logger Show(Logger logger)
    {
        DataAsset.Load(turns);
        game.Show(new SceneNode("Turns", Place.Centre(200, 50)) { logger.label, logger });
        game.Step();
        return logger;
    }

    private sealed class Logger : UIVariableLogger<IntVariable, int>
    {
        public int changes;

        protected override void OnChange(int value)
        {
            changes++;
            base.OnChange(value);
        }
    }

    private sealed class Session(BoolVariable flag) : GameSession(new())
    {
        public readonly List<(SyncReason Reason, bool Force, bool Value)> asked = [];

        /// <summary>
        /// Notes the flag's value at the moment of the call. Had the command synced first, the last
        /// entry would be false.
        /// </summary>
        public override void Sync(SyncReason reason, bool forceSync) => asked.Add((reason, forceSync, flag.Value));
    }
}
